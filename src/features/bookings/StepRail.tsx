import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import type { LifecycleStep } from '@/features/jobs/status';

export type StepState = LifecycleStep['state'];

export interface RailStep extends LifecycleStep {
  caption?: string;
}

interface StepRailProps {
  /** Labels are unique within one rail. */
  steps: RailStep[];
  marker: (state: StepState) => ReactNode;
}

/** How far something has come, from the top down. */
export const StepRail = ({ steps, marker }: StepRailProps) => (
  <View>
    {steps.map(({ label, caption, state }, index) => (
      <View key={label} style={styles.step}>
        <View style={styles.rail}>
          {marker(state)}
          {index < steps.length - 1 && <View style={[styles.connector, state === 'done' && styles.passed]} />}
        </View>
        <View style={[styles.texts, index < steps.length - 1 && styles.apart]}>
          <Text
            variant={state === 'current' ? 'h6' : 'titleXs'}
            tone={state === 'upcoming' ? 'faint' : 'default'}
          >
            {label}
          </Text>
          {caption && (
            <Text variant="micro" tone="subtle">
              {caption}
            </Text>
          )}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: spacing.sm + 4 },
  rail: { alignItems: 'center' },
  connector: { flexGrow: 1, width: 2, minHeight: 18, backgroundColor: colors.borderMarker },
  passed: { backgroundColor: colors.ink },
  texts: { flex: 1, paddingTop: 3 },
  apart: { paddingBottom: spacing.md },
});
