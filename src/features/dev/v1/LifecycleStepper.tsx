import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseStepRail, type RailStep } from '@/design/base/BaseStepRail';
import { Icon } from '@/design/Icon';
import * as designV1 from '@/design/v1';

const { colors, spacing } = designV1;

interface LifecycleStepperProps {
  /** Labels are unique within one list. */
  steps: readonly RailStep[];
  style?: StyleProp<ViewStyle>;
}

/** The steps of something that goes on for a while. */
export const LifecycleStepper = (rail: LifecycleStepperProps) => (
  <BaseStepRail
    {...rail}
    marker={(state) => (
      <View style={[styles.dot, state !== 'upcoming' && styles.reached]}>
        {state === 'done' && <Icon name="check-circle-bold" size={16} color={colors.white} />}
        {state === 'current' && <View style={styles.pulse} />}
      </View>
    )}
    connector={(state) => [styles.connector, state !== 'upcoming' && styles.reached]}
  >
    {({ label, caption, state }) => (
      <View style={styles.texts}>
        <designV1.Text variant="bodyStrong" tone={state === 'upcoming' ? 'faint' : 'default'}>
          {label}
        </designV1.Text>
        {caption && (
          <designV1.Text variant="micro" tone="subtle">
            {caption}
          </designV1.Text>
        )}
      </View>
    )}
  </BaseStepRail>
);

const styles = StyleSheet.create({
  dot: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral200,
  },
  pulse: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
  connector: { minHeight: 16, backgroundColor: colors.neutral200 },
  reached: { backgroundColor: colors.success },
  texts: { flex: 1, paddingBottom: spacing.md },
});
