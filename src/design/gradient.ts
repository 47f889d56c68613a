import { Platform, type ViewStyle } from 'react-native';

/** A view's background from a CSS gradient. The phone silently drops repeating ones: see `Stripes`. */
export const gradient = (css: string) =>
  (Platform.OS === 'web' ? { backgroundImage: css } : { experimental_backgroundImage: css }) as ViewStyle;

const thousandths = (value: number) => Math.round(value * 1000) / 1000;

// Smootherstep from opaque to clear, every 5 %.
const fade = Array.from({ length: 21 }, (_, index) => {
  const t = index / 20;
  return thousandths(1 - t ** 3 * (t * (6 * t - 15) + 10));
});

/** A gradient from `peak` opacity to clear without a visible edge. `rgb` is written "69,106,99". */
export function easedFade(rgb: string, angle: number, peak = 1) {
  const stops = fade.map((alpha, index) => `rgba(${rgb},${thousandths(alpha * peak)}) ${index * 5}%`);
  return `linear-gradient(${angle}deg, ${stops.join(', ')})`;
}
