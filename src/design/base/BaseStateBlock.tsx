import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon, type IconName } from '../Icon';

interface Block {
  title: string;
  icon?: IconName;
  message?: string;
  actionLabel?: string;
  onAction?: () => void;
  secondaryLabel?: string;
  onSecondary?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface StateBlockProps<Tone extends string> extends Block {
  tone?: Tone;
}

export interface StateLook {
  block: ViewStyle;
  /** The box around the glyph. */
  well: ViewStyle;
  texts: (title: string, message?: string) => ReactNode;
  action: (label: string, onPress: () => void) => ReactNode;
  secondary: (label: string, onPress: () => void) => ReactNode;
}

interface BaseStateBlockProps extends Block {
  tone: { well: string; glyph: string };
  look: StateLook;
}

/** Stands in the middle of a screen or section that has nothing normal to show, in both kits. */
export function BaseStateBlock({ title, icon, message, style, tone, look, ...actions }: BaseStateBlockProps) {
  const { actionLabel, onAction, secondaryLabel, onSecondary } = actions;
  return (
    <View style={[styles.block, look.block, style]}>
      {icon && (
        <View style={[styles.well, look.well, { backgroundColor: tone.well }]}>
          <Icon name={icon} size={28} color={tone.glyph} />
        </View>
      )}
      {look.texts(title, message)}
      {actionLabel && onAction ? look.action(actionLabel, onAction) : null}
      {secondaryLabel && onSecondary ? look.secondary(secondaryLabel, onSecondary) : null}
    </View>
  );
}

export interface LoadFailure {
  message?: string;
  /** What "Try again" does; no button without it. */
  retry?: () => void;
}

/** What a state block says of something that could not be loaded. */
export function useLoadFailure({ message, retry }: LoadFailure) {
  const t = useTranslate();
  return {
    tone: 'error',
    icon: 'danger-triangle-linear',
    title: t('common.loadFailed'),
    message,
    actionLabel: t('common.retry'),
    onAction: retry,
  } as const;
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  well: { alignItems: 'center', justifyContent: 'center' },
});
