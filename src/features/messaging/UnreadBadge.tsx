import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';

interface UnreadBadgeProps {
  count: number;
  tone?: 'accent' | 'lime';
}

export const UnreadBadge = ({ count, tone = 'accent' }: UnreadBadgeProps) => (
  <View style={[styles.pill, { backgroundColor: colors[tone] }]}>
    <Text variant="nano" style={{ color: tone === 'lime' ? colors.limeInk : colors.accentInk }}>
      {count > 99 ? '99+' : count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    minWidth: 22,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: radius.pill,
  },
});
