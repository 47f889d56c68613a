/** "2019 — 2022"; what is not known is left out. */
export function periodText(start: string | undefined, end: string | undefined): string {
  return [start, end]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' — ');
}
