import type { StyleProp, ViewStyle } from 'react-native';

import { Chip, type ChipTone } from './Chip';

/** How the status of a record stands, in both kits. */
export type StatusTone = 'neutral' | 'info' | 'warning' | 'success' | 'progress' | 'error';

/** How a status is shown. One that this version of the app doesn't know has no tone, and its key as the label. */
export interface StatusDisplay {
  label: string;
  tone?: StatusTone;
}

interface StatusChipProps extends StatusDisplay {
  style?: StyleProp<ViewStyle>;
}

export const StatusChip = ({ label, tone = 'neutral', style }: StatusChipProps) => (
  <Chip label={label} tone={chipTones[tone]} style={style} />
);

const chipTones = {
  neutral: 'neutral',
  info: 'info',
  warning: 'warning',
  success: 'success',
  progress: 'primary',
  error: 'error',
} satisfies Record<StatusTone, ChipTone>;
