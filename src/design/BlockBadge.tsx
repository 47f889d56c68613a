import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, radius } from './tokens';

interface BlockBadgeProps {
  label: string;
  icon: IconName;
  iconColor?: string | null;
  tone?: 'lime' | 'white';
}

/** A small filled label with its glyph, in place of a block's eyebrow. */
export const BlockBadge = ({ label, icon, iconColor, tone = 'lime' }: BlockBadgeProps) => (
  <View style={[styles.pill, { backgroundColor: colors[tone] }]}>
    <Icon name={icon} size={15} color={iconColor ?? colors.ink} />
    <Text variant="nano" style={styles.label}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: radius.pill,
    paddingStart: 8,
    paddingEnd: 12,
    paddingVertical: 6,
  },
  label: { flexShrink: 1 },
});
