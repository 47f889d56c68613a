import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { SignOutButton } from '@/components/SignOutButton';
import { goBackOr } from '@/core/links/links';
import { BlockScreen } from '@/design/BlockScreen';
import { WhileSending } from '@/design/WhileSending';
import { useTranslate } from '@/i18n/LocaleProvider';

import { previousWizardStep, stepNumber, WIZARD_STEPS, WIZARD_TONES, type WizardStep } from './steps';

interface WizardStepShellProps {
  step: WizardStep;
  eyebrow?: string;
  heading?: string;
  subheading?: ReactNode;
  footer?: ReactNode;
  canGoBack?: boolean;
  /** What is shown is on its way: it takes no changes until the answer is there. */
  isSaving?: boolean;
  /** Beside the title. */
  aside?: ReactNode;
  /** In the coloured block, under the subtitle. */
  hero?: ReactNode;
  /** Deepens the coloured block. */
  lap?: number;
  sheetStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a step. */
export function WizardStepShell({
  step,
  heading,
  subheading,
  footer,
  canGoBack = true,
  isSaving = false,
  aside,
  children,
  ...page
}: WizardStepShellProps) {
  const t = useTranslate();
  const previous = previousWizardStep(step);
  return (
    <BlockScreen
      {...page}
      aside={aside && <WhileSending isPending={isSaving}>{aside}</WhileSending>}
      tone={WIZARD_TONES[step]}
      progress={{ current: stepNumber(step), total: WIZARD_STEPS.length }}
      title={heading}
      subtitle={subheading}
      footer={
        <>
          {footer}
          {step !== 'review' && <SignOutButton />}
        </>
      }
      backLabel={t('common.back')}
      onBack={canGoBack && previous ? () => goBackOr(`/(auth)/onboarding/local/${previous}`) : undefined}
    >
      <WhileSending isPending={isSaving}>{children}</WhileSending>
    </BlockScreen>
  );
}
