import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';

/** Shows what a press on its row does; the row itself takes the press. */
export function ActionChip({ label }: { label: string }) {
  return (
    <View style={styles.chip}>
      <Text variant="buttonSm" style={styles.label}>
        {label}
      </Text>
      <Icon name="alt-arrow-right-linear" size={13} color={colors.lime} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    gap: 3,
    paddingStart: 12,
    paddingEnd: 9,
    paddingVertical: 7,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
  label: { fontSize: 12, lineHeight: 15, color: colors.lime },
});
