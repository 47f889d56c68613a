import { useState } from 'react';

import { getApiErrorMessage } from '@/core/api/error-message';
import { finishWizard } from '@/core/links/links';
import { useOldSubmit } from '@/core/query/useOldSubmit';
import { useActivateProfileMutation } from '@/data/professional-profile/queries';
import type { ActivateProfileInput } from '@/data/professional-profile/service';
import type { ErrorSummaryProps } from '@/design/base/ErrorSummary';
import { useTranslate } from '@/i18n/LocaleProvider';

const WIZARD = '/(auth)/onboarding/professional';

/** What keeps a profile back. */
export interface Problems extends Pick<ErrorSummaryProps, 'errors' | 'message'> {
  /** Of the entries of a CV; it stands where they do. */
  incomplete?: string;
}

/** Makes the profile once nothing is missing, and leads on to the wizard's end. */
export function useActivation() {
  const t = useTranslate();
  const { mutateAsync, isPending, error } = useActivateProfileMutation();
  const submit = useOldSubmit(mutateAsync);
  const [problems, setProblems] = useState<Problems>({ errors: [] });
  const activate = (profile: ActivateProfileInput, errors: string[], incomplete?: string) => {
    const count = errors.length + (incomplete ? 1 : 0);
    setProblems({ errors, incomplete, message: count ? t('common.errors.fixFields', { count }) : null });
    if (count) return;
    submit(profile, { onSuccess: () => finishWizard(`${WIZARD}/start`, `${WIZARD}/success`) });
  };
  const message = error ? getApiErrorMessage(error, t) : problems.message;
  return { activate, isPending, problems: { ...problems, message } };
}
