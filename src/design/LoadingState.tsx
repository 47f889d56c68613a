import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingRegion } from './LoadingRegion';
import { Skeleton } from './Skeleton';
import { colors, radius, spacing } from './tokens';

interface LoadingStateProps {
  label?: string;
  rows?: number;
  style?: StyleProp<ViewStyle>;
}

/** A list of placeholder cards for a first load. */
export const LoadingState = ({ label, rows = 3, style }: LoadingStateProps) => (
  <LoadingRegion label={label} style={[styles.list, style]}>
    {Array.from({ length: rows }, (_, index) => (
      <View key={index} style={styles.card}>
        <Skeleton width={46} height={46} radius={radius.md} />
        <View style={styles.texts}>
          <Skeleton width="62%" height={14} />
          <Skeleton width="40%" height={12} />
        </View>
      </View>
    ))}
  </LoadingRegion>
);

const styles = StyleSheet.create({
  list: { gap: spacing.sm + 3 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 13,
    padding: spacing.md,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.card,
  },
  texts: { flex: 1, gap: spacing.sm },
});
