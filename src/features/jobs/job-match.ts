import { colors, tints } from '@/design/tokens';
import type { PlainKey, Translate } from '@/i18n/keys';

/** How well a job suits somebody, from 0 to 1, as a percentage. */
export const matchPercent = (score: number): number => Math.round(score * 100);

export const matchLabel = (score: number, t: Translate): string => t(bandOf(score).labelKey);

export const matchSurface = (score: number): MatchSurface => bandOf(score).surface;

interface MatchSurface {
  backgroundColor: string;
  badge: string;
  /** On the badge. */
  badgeInk: string;
  ink: string;
}

interface Band {
  from: number;
  labelKey: PlainKey;
  surface: MatchSurface;
}

const sure = { badge: colors.primary, badgeInk: colors.textInverse };
const doubtful = {
  backgroundColor: colors.warningSoft,
  badge: colors.warning,
  badgeInk: colors.ink, // white can't be read on yellow
  ink: colors.warningInk,
};

const weak: Band = { from: 0, labelKey: 'jobs.match.weak', surface: doubtful };
const bands: Band[] = [
  {
    from: 0.85,
    labelKey: 'jobs.match.strong',
    surface: { ...sure, backgroundColor: colors.leaf, ink: colors.successInk },
  },
  {
    from: 0.6,
    labelKey: 'jobs.match.good',
    surface: { ...sure, backgroundColor: tints.primary08, ink: colors.primary },
  },
  { from: 0.4, labelKey: 'jobs.match.partial', surface: doubtful },
];

const bandOf = (score: number): Band => bands.find(({ from }) => score >= from) ?? weak;
