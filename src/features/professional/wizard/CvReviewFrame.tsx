import { useState, type ReactNode } from 'react';

import { useTranslate } from '@/i18n/LocaleProvider';

import { isPartlyRead } from './activation';
import { parseFailureNotice } from './cv-stages';
import { useProfessionalDraft } from './professional-draft';
import { ProfessionalStepShell } from './ProfessionalStepShell';

export function CvReviewFrame(page: { footer: ReactNode; children: ReactNode }) {
  const t = useTranslate();
  const { draft } = useProfessionalDraft();
  const [isPartial] = useState(isPartlyRead(draft)); // as it came, whatever its owner has mended since
  return (
    <ProfessionalStepShell
      {...page}
      badge={{ icon: 'magic-stick-3-bold', tone: 'primary', label: t('proOnboarding.review.badge') }}
      heading={t('proOnboarding.review.heading')}
      subheading={
        isPartial
          ? t('proOnboarding.manual.failure', parseFailureNotice('partial', true, t))
          : t('proOnboarding.review.subheading')
      }
      fallbackBack="/(auth)/onboarding/professional/start"
    />
  );
}
