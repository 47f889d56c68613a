import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseStepRail, type RailStep } from '@/design/base/BaseStepRail';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';

export type { RailStep };
export type StepState = RailStep['state'];

interface StepRailProps {
  /** Labels are unique within one rail. */
  steps: RailStep[];
  marker: (state: StepState) => ReactNode;
}

/** How far a booking has come. */
export const StepRail = (rail: StepRailProps) => (
  <BaseStepRail {...rail} connector={(state) => [styles.connector, state === 'done' && styles.passed]}>
    {({ label, caption, state }, isLast) => (
      <View style={[styles.texts, !isLast && styles.apart]}>
        <Text
          variant={state === 'current' ? 'h6' : 'titleXs'}
          tone={state === 'upcoming' ? 'faint' : 'default'}
          accessibilityRole="none" // the current one is no heading over the others
        >
          {label}
        </Text>
        {caption && (
          <Text variant="micro" tone="subtle">
            {caption}
          </Text>
        )}
      </View>
    )}
  </BaseStepRail>
);

const styles = StyleSheet.create({
  connector: { minHeight: 18, backgroundColor: colors.borderMarker },
  passed: { backgroundColor: colors.ink },
  texts: { flex: 1, paddingTop: 3 },
  apart: { paddingBottom: spacing.md },
});
