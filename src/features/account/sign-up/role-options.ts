import type { SignupGoal } from '@/core/session/records';
import type { IconName } from '@/design/Icon';
import type { PillTone } from '@/design/PillButton';
import { colors } from '@/design/tokens';

export interface RoleOption {
  goal: SignupGoal;
  /** Part of its texts' keys. */
  key: 'local' | 'professional' | 'employer';
  icon: IconName;
  lane: keyof typeof LANES;
  popular?: true;
}

/** What people come for. */
export const ROLE_OPTIONS: readonly [RoleOption, RoleOption, RoleOption] = [
  { goal: 'FIND_LOCAL_WORK', key: 'local', icon: 'wrench-bold', lane: 'lime', popular: true },
  { goal: 'FIND_PROFESSIONAL_JOBS', key: 'professional', icon: 'case-round-bold', lane: 'sky' },
  { goal: 'HIRE_FOR_TASK', key: 'employer', icon: 'buildings-2-bold', lane: 'accent' },
];

/** Each lane keeps its colours from the first choice on. */
export const LANES = {
  lime: { full: colors.lime, soft: colors.limeSoft, body: colors.leafInk, pill: 'inkLime' },
  sky: { full: colors.sky, soft: colors.skySoft, body: colors.skyInk, pill: 'inkSky' },
  accent: { full: colors.accent, soft: colors.accentSoft, body: colors.accentInk, pill: 'inkAccent' },
} satisfies Record<string, { full: string; soft: string; body: string; pill: PillTone }>;
