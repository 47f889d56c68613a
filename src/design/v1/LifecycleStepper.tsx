import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '../Icon';
import { Text } from './Text';
import { colors, spacing } from './tokens';

interface LifecycleStepperProps {
  /** Labels are unique within one list. */
  steps: readonly { label: string; caption?: string; state: 'done' | 'current' | 'upcoming' }[];
  style?: StyleProp<ViewStyle>;
}

/** The steps of something that goes on for a while, from the top down. */
export const LifecycleStepper = ({ steps, style }: LifecycleStepperProps) => (
  <View style={style}>
    {steps.map(({ label, caption, state }, index) => {
      const reached = state !== 'upcoming' && styles.reached;
      return (
        <View key={label} style={styles.step}>
          <View style={styles.rail}>
            <View style={[styles.dot, reached]}>
              {state === 'done' && <Icon name="check-circle-bold" size={16} color={colors.white} />}
              {state === 'current' && <View style={styles.pulse} />}
            </View>
            {index < steps.length - 1 && <View style={[styles.connector, reached]} />}
          </View>
          <View style={styles.body}>
            <Text variant="bodyStrong" tone={reached ? 'default' : 'faint'}>
              {label}
            </Text>
            {caption && (
              <Text variant="micro" tone="subtle">
                {caption}
              </Text>
            )}
          </View>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  rail: { width: 24, alignItems: 'center' },
  dot: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral200,
  },
  reached: { backgroundColor: colors.success },
  pulse: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
  connector: { flex: 1, width: 2, minHeight: 16, backgroundColor: colors.neutral200 },
  body: { flex: 1, paddingBottom: spacing.md },
});
