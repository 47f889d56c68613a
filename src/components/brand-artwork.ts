import type { Artwork, ArtworkNode } from '@/design/artwork';
import { colors } from '@/design/tokens';

export type LogoVariant = 'lockupOnLight' | 'lockupOnDark' | 'mark';

/** An N whose last stroke stands up as a person: somebody found for the work, or work found for somebody. */
const symbol = (tile: string, ink: string): ArtworkNode[] => [
  { tag: 'Rect', props: { width: 128, height: 128, rx: 38, fill: tile } },
  { tag: 'Path', props: { ...pen(20, ink), d: 'M39 94V42L89 90V69' } },
  { tag: 'Circle', props: { cx: 89, cy: 38, r: 12, fill: colors.accent } },
];

/** Drawn along the letters' middle lines, 428 wide on a baseline of 0. */
const wordMark = (ink: string): ArtworkNode[] => [
  { tag: 'Path', props: { ...pen(13, ink), d: letters } },
  { tag: 'Circle', props: { cx: 323, cy: -65, r: 7.5, fill: colors.accent } },
];
const letters = [
  'M0 0V-64L44 0V-64', // N
  'M68-22a22 22 0 1 1 44 0a22 22 0 1 1-44 0', // o
  'M138-44V0M138-24A20 20 0 0 1 158-44', // r
  'M173-44L192 0L211-44', // v
  'M228-22H271A22 22 0 1 0 264.5-6.5', // e
  'M296-68V0', // l
  'M323-44V0', // i
  'M352-62V-14Q352 0 366 0M342-44H366', // t
  'M390-68V0M390-24A19 20 0 0 1 428-24V0', // h
].join('');

const pen = (strokeWidth: number, stroke: string) =>
  ({ fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;

const placed = (transform: string, children: ArtworkNode[]): ArtworkNode => ({
  tag: 'G',
  props: { transform },
  children,
});

type Box = [minX: number, minY: number, width: number, height: number];

export const brandArtwork: Record<LogoVariant, Artwork & { viewBox: Box }> = {
  lockupOnLight: {
    viewBox: [0, 0, 277, 57],
    nodes: [
      placed('scale(0.4453)', symbol(colors.primary, colors.lime)),
      placed('translate(74 43.8) scale(0.4648)', wordMark(colors.ink)),
    ],
  },
  lockupOnDark: {
    viewBox: [0, 0, 1261.21, 225.96],
    nodes: [
      placed('scale(1.7653)', symbol(colors.lime, colors.ink)),
      placed('translate(294.4 186.1) scale(2.2159)', wordMark(colors.white)),
    ],
  },
  mark: { viewBox: [0, 0, 128, 128], nodes: symbol(colors.primary, colors.lime) },
};
