import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { IconTile, type IconTileTone } from '@/design/IconTile';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';

export interface SettingsRowProps {
  title: string;
  caption?: string;
  icon: IconName;
  tone?: IconTileTone;
  /** In place of the arrow. */
  trailing?: ReactNode;
  /** Makes the row a button. */
  onPress?: () => void;
}

export function SettingsRow({ title, caption, icon, tone = 'sky', trailing, onPress }: SettingsRowProps) {
  const arrow = onPress && <Icon name="alt-arrow-right-linear" size={18} color={colors.textSubtle} />;
  const content = (
    <>
      <IconTile icon={icon} size={42} tone={tone} />
      <View style={styles.text}>
        <Text variant="bodyStrong">{title}</Text>
        {!!caption && (
          <Text variant="caption" tone="subtle">
            {caption}
          </Text>
        )}
      </View>
      {trailing ?? arrow}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={caption}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  pressed: { opacity: 0.7 },
  text: { flex: 1 },
});
