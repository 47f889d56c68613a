import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { IconTile, type IconTileTone } from '@/design/IconTile';
import { PressableBox } from '@/design/PressableBox';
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
  return (
    <PressableBox
      label={title}
      accessibilityHint={caption}
      onPress={onPress}
      pressedOpacity={0.7}
      style={styles.row}
    >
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
    </PressableBox>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  text: { flex: 1 },
});
