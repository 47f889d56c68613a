/** "light" glyphs stand on a dark colour. */
export type StatusBarTone = 'light' | 'dark';

/** Judges a "#RRGGBB" by its WCAG luminance; anything else counts as light and gets dark glyphs. */
export function statusBarStyleFor(color: unknown): StatusBarTone {
  const channels = typeof color === 'string' && /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(color);
  if (!channels) return 'dark';
  const [red = 0, green = 0, blue = 0] = channels
    .slice(1)
    .map((channel) => linear(parseInt(channel, 16) / 255));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue < 0.42 ? 'light' : 'dark';
}

const linear = (c: number) => (c <= 0.04045 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4);
