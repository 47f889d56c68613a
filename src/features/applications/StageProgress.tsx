import { StyleSheet, View } from 'react-native';

import type { ApplicationStatus, HiringStageType } from '@/data/applications/records';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { applicationSteps } from './pipeline';

interface StageProgressProps {
  status: ApplicationStatus;
  currentStageType?: HiringStageType;
}

/** How far an application has come, from "Applied" to "Hired". */
export function StageProgress({ status, currentStageType }: StageProgressProps) {
  const t = useTranslate();
  const steps = applicationSteps(status, currentStageType, t);
  const current = steps.find(({ state }) => state === 'current');
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={
        current ? t('applications.stage', { stage: current.label }) : t('applications.notInPipeline')
      }
      aria-valuemin={0}
      aria-valuemax={steps.length}
      aria-valuenow={steps.filter(({ state }) => state !== 'upcoming').length}
      style={styles.row}
    >
      {steps.map(({ stage, label, state }) => (
        <View key={stage} style={styles.step}>
          <View style={styles.dots}>
            <View style={[styles.dot, styles[state]]}>
              {state === 'done' && <Icon name="check-circle-bold" size={14} color={colors.white} />}
            </View>
          </View>
          <Text
            variant={state === 'current' ? 'microStrong' : 'micro'}
            tone={state === 'current' ? 'primary' : 'subtle'}
            align="center"
            numberOfLines={1}
            maxFontSizeMultiplier={1.1}
            style={styles.label}
          >
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Each as wide as its word needs: six equal columns would cut the longer ones.
  step: { flexGrow: 1, flexShrink: 1, gap: 6 },
  label: { fontSize: 9.5 },
  dots: { height: 28, alignItems: 'center', justifyContent: 'center' },
  dot: { alignItems: 'center', justifyContent: 'center', width: 22, height: 22, borderRadius: 14 },
  done: { backgroundColor: colors.success },
  current: {
    width: 28,
    height: 28,
    borderWidth: 3,
    borderColor: colors.borderControl,
    backgroundColor: colors.primary,
  },
  upcoming: { backgroundColor: colors.border },
});
