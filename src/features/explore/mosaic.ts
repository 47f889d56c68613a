const MOSAIC_COLUMNS = 3;
/** Fewer would leave a hole in a tall screen. */
const MOSAIC_MIN_PER_COLUMN = 6;

/** The same items in another order. */
export function shuffle<Item>(items: readonly Item[], random: () => number = Math.random): Item[] {
  const shuffled = [...items];
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!];
  }
  return shuffled;
}

/** Deals the items out row by row, and from the first one again while there are too few. */
export function toColumns<Item>(
  items: readonly Item[],
  columns = MOSAIC_COLUMNS,
  perColumn = MOSAIC_MIN_PER_COLUMN,
): Item[][] {
  if (!items.length) return [];
  const total = Math.max(items.length, columns * perColumn);
  const slots = Array.from({ length: total }, (_, slot) => items[slot % items.length]!);
  return Array.from({ length: columns }, (_, column) => slots.filter((_, slot) => slot % columns === column));
}
