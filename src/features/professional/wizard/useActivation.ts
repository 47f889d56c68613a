import { useState } from 'react';

import type { ActivateProfileInput } from '@/data/professional-profile/service';
import type { ErrorSummaryProps } from '@/design/base/ErrorSummary';
import { useTranslate } from '@/i18n/LocaleProvider';

import { useActivationSending } from './ActivationSending';

/** What keeps a profile back. */
export interface Problems extends Pick<ErrorSummaryProps, 'errors' | 'message'> {
  /** Of the entries of a CV; it stands where they do. */
  incomplete?: string;
}

/** Makes the profile once nothing is missing. */
export function useActivation() {
  const t = useTranslate();
  const { submit, isPending, message } = useActivationSending();
  const [problems, setProblems] = useState<Problems>({ errors: [] });
  const activate = (profile: ActivateProfileInput, errors: string[], incomplete?: string) => {
    const count = errors.length + (incomplete ? 1 : 0);
    setProblems({ errors, incomplete, message: count ? t('common.errors.fixFields', { count }) : null });
    if (!count) void submit(profile);
  };
  return { activate, isPending, problems: { ...problems, message: message ?? problems.message } };
}
