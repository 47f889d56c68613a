import { StyleSheet, View } from 'react-native';

import { LoadingRegion } from '@/design/LoadingRegion';
import { Skeleton } from '@/design/Skeleton';
import { controlHeight, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import type { WizardStep } from './steps';
import { WizardStepShell } from './WizardStepShell';

interface WizardLoadingStateProps {
  step?: WizardStep;
  label?: string;
}

/** A step whose profile is still on its way. */
export function WizardLoadingState({ step = 'basics', label }: WizardLoadingStateProps) {
  const t = useTranslate();
  const title = label ?? t('localOnboarding.preparing');
  return (
    <WizardStepShell step={step} canGoBack={false} heading={title}>
      <LoadingRegion label={title} style={styles.fields}>
        {[62, 62, 112, 62].map((height, index) => (
          <Skeleton key={index} height={height} radius={radius.card} />
        ))}
      </LoadingRegion>
      <View style={styles.spacer} />
      <Skeleton height={controlHeight.cta} radius={radius.pill} />
    </WizardStepShell>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 10 },
  spacer: { flexGrow: 1, minHeight: spacing.lg },
});
