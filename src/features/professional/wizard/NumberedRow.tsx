import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { colors } from '@/design/tokens';

interface NumberedRowProps {
  number: 1 | 2 | 3;
  done: boolean;
  /** The field. */
  children: ReactNode;
}

export const NumberedRow = ({ number, done, children }: NumberedRowProps) => (
  <View style={styles.row}>
    <View style={[styles.disc, done && styles.done]}>
      <Text variant="numericSm" tone={done ? 'inverse' : 'subtle'}>
        {number}
      </Text>
    </View>
    <View style={styles.field}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    marginTop: 16,
    borderRadius: 15,
    backgroundColor: colors.surfaceMuted,
  },
  done: { backgroundColor: colors.ink },
  field: { flex: 1 },
});
