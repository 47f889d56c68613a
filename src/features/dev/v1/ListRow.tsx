import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import * as designV1 from '@/design/v1';

import { glyphTones } from './glyph-tones';

interface ListRowProps {
  title: string;
  caption?: string;
  icon?: IconName;
  iconTone?: 'primary' | 'accent' | 'success' | 'info';
  /** Takes the glyph's place. */
  leading?: ReactNode;
  trailing?: ReactNode;
  chevron?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ListRow({
  title,
  caption,
  leading,
  trailing,
  chevron,
  onPress,
  style,
  ...glyph
}: ListRowProps) {
  return (
    <PressableBox label={null} onPress={onPress} pressedOpacity={0.7} style={[styles.row, style]}>
      {leading ?? <GlyphWell {...glyph} />}
      <View style={styles.texts}>
        <designV1.Text variant="bodyStrong">{title}</designV1.Text>
        {caption ? (
          <designV1.Text variant="caption" tone="subtle">
            {caption}
          </designV1.Text>
        ) : null}
      </View>
      {trailing}
      {chevron && <Icon name="alt-arrow-right-linear" size={18} color={designV1.colors.neutral300} />}
    </PressableBox>
  );
}

const GlyphWell = ({ icon, iconTone = 'primary' }: Pick<ListRowProps, 'icon' | 'iconTone'>) =>
  icon ? (
    <View style={[styles.well, { backgroundColor: glyphTones[iconTone].well }]}>
      <Icon name={icon} size={22} color={glyphTones[iconTone].glyph} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: designV1.spacing.sm + 2 },
  well: {
    width: 44,
    height: 44,
    borderRadius: designV1.radius.sm + 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
});
