import { Text as NativeText } from 'react-native';

import { textLook, type TextBaseProps } from './text-style';
import { colors } from './tokens';
import { typography, type TypeVariant } from './typography';

export interface AppTextProps extends TextBaseProps {
  variant?: TypeVariant;
  tone?: TextTone;
}

/** Every text of the current kit. */
export function Text({ variant = 'body', tone = 'default', align, uppercase, style, ...text }: AppTextProps) {
  const look = textLook(variant, typography[variant], tones[tone], { align, uppercase, style });
  return <NativeText {...look} {...text} />;
}

export type TextTone = keyof typeof tones;

const tones = {
  default: colors.ink,
  muted: colors.textMuted,
  subtle: colors.textSubtle,
  faint: colors.textFaint,
  disabled: colors.textDisabled,
  example: colors.textExample,
  quiet: colors.textQuiet,
  primary: colors.primary,
  accent: colors.accentSoftInk,
  inverse: colors.textInverse,
  lime: colors.limeInk,
  leaf: colors.leafInk,
  success: colors.successInk,
  warning: colors.warningInk,
  error: colors.errorInk,
  info: colors.infoInk,
};
