import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { Touchable } from '@/design/Touchable';
import { radius } from '@/design/tokens';

/** "soft" on a light card, "onDark" on the coloured one that leads the list. */
export type BannerTone = 'soft' | 'onDark';

interface PressableBannerProps {
  icon: IconName;
  look: { background: string; glyph: string };
  label: string;
  hint: string;
  onPress: () => void;
  children: ReactNode;
}

/** What an application has come to, and the way there. */
export const PressableBanner = ({ icon, look, label, hint, onPress, children }: PressableBannerProps) => (
  <Touchable
    label={label}
    accessibilityHint={hint}
    onPress={onPress}
    style={[styles.row, { backgroundColor: look.background }]}
  >
    <Icon name={icon} size={20} color={look.glyph} />
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    minHeight: 48,
    paddingHorizontal: 13,
    paddingVertical: 10,
    borderRadius: radius.md,
  },
});
