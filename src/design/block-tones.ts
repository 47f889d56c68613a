import type { PillTone } from './PillButton';
import type { StatusBarTone } from './status-bar-style';
import { colors, tints } from './tokens';

export type BlockTone = 'primary' | 'ink' | 'lime' | 'accent' | 'sky';

interface BlockColors {
  background: string;
  title: string;
  body: string;
  /** The back control and its glyph. */
  control: string;
  controlInk: string;
  outline: string;
  /** Steps done, and steps to go. */
  fill: string;
  track: string;
  squiggle: string;
  squiggleOpacity: number;
  /** The call to action that suits the block. */
  pill: PillTone;
  statusBar: StatusBarTone;
}

/** Every colour of a block screen. */
export const BLOCK_TONES: Record<BlockTone, BlockColors> = {
  primary: {
    background: colors.primary,
    title: colors.textInverse,
    body: tints.onDark85,
    control: tints.onDark14,
    controlInk: colors.textInverse,
    outline: tints.onDark40,
    fill: colors.lime,
    track: tints.onDark20,
    squiggle: colors.squiggle,
    squiggleOpacity: 0.5,
    pill: 'inkLime',
    statusBar: 'light',
  },
  ink: {
    background: colors.ink,
    title: colors.textInverse,
    body: tints.onDark80,
    control: tints.onDark12,
    controlInk: colors.textInverse,
    outline: tints.onDark30,
    fill: colors.lime,
    track: tints.onDark20,
    squiggle: colors.lime,
    squiggleOpacity: 0.35,
    pill: 'inkLime',
    statusBar: 'light',
  },
  lime: {
    background: colors.lime,
    title: colors.ink,
    body: colors.leafInk,
    control: tints.ink08,
    controlInk: colors.ink,
    outline: tints.ink30,
    fill: colors.ink,
    track: tints.ink16,
    squiggle: colors.white,
    squiggleOpacity: 0.8,
    pill: 'inkLime',
    statusBar: 'dark',
  },
  accent: {
    background: colors.accent,
    title: colors.ink,
    body: colors.accentInk,
    control: tints.ink10,
    controlInk: colors.ink,
    outline: tints.ink30,
    fill: colors.ink,
    track: tints.ink18,
    squiggle: colors.accentSquiggle,
    squiggleOpacity: 0.55,
    pill: 'inkAccent',
    statusBar: 'dark',
  },
  sky: {
    background: colors.sky,
    title: colors.ink,
    body: colors.skyInk,
    control: tints.ink10,
    controlInk: colors.ink,
    outline: tints.ink30,
    fill: colors.ink,
    track: tints.ink18,
    squiggle: colors.white,
    squiggleOpacity: 0.7,
    pill: 'inkSky',
    statusBar: 'dark',
  },
};

export const blockPillTone = (tone: BlockTone) => BLOCK_TONES[tone].pill;
