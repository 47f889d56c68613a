interface Count {
  isPending: boolean;
  data?: number | null;
}

/** The figures of a card on the welcome screen: its total, and one for each of its lines. */
export function cardFigures(counts: Count[], approximate: (count: number) => string | null) {
  const settled = counts.every(({ isPending }) => !isPending);
  const known = counts.flatMap(({ data }) => (typeof data === 'number' ? [data] : []));
  const sum = known.reduce((total, count) => total + count, 0);
  return {
    total: settled && known.length ? approximate(sum) : null,
    lines: counts.map(({ data }) => (settled && typeof data === 'number' ? (approximate(data) ?? '0') : '—')),
  };
}
