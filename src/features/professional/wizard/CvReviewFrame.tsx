import type { ReactNode } from 'react';

import { useTranslate } from '@/i18n/LocaleProvider';

import { ProfessionalStepShell } from './ProfessionalStepShell';

export function CvReviewFrame(page: { footer: ReactNode; children: ReactNode }) {
  const t = useTranslate();
  return (
    <ProfessionalStepShell
      {...page}
      badge={{ icon: 'magic-stick-3-bold', tone: 'primary', label: t('proOnboarding.review.badge') }}
      heading={t('proOnboarding.review.heading')}
      subheading={t('proOnboarding.review.subheading')}
      fallbackBack="/(auth)/onboarding/professional/start"
    />
  );
}
