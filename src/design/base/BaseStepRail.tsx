import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export interface RailStep {
  label: string;
  caption?: string;
  state: 'done' | 'current' | 'upcoming';
}

interface BaseStepRailProps {
  /** Labels are unique within one rail. */
  steps: readonly RailStep[];
  marker: (state: RailStep['state']) => ReactNode;
  /** The line from a step's marker to the next. */
  connector: (state: RailStep['state']) => StyleProp<ViewStyle>;
  /** A step's texts, as the kit writes them. */
  children: (step: RailStep, isLast: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** How far something has come, from the top down, in both kits. */
export const BaseStepRail = ({ steps, marker, connector, children, style }: BaseStepRailProps) => (
  <View style={style}>
    {steps.map((step, index) => {
      const isLast = index === steps.length - 1;
      return (
        <View key={step.label} style={styles.step}>
          <View style={styles.rail}>
            {marker(step.state)}
            {!isLast && <View style={[styles.connector, connector(step.state)]} />}
          </View>
          {children(step, isLast)}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  connector: { flexGrow: 1, width: 2 },
});
