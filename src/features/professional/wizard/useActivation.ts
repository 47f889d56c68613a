import { useState } from 'react';

import { getApiErrorMessage } from '@/core/api/error-message';
import { finishWizard } from '@/core/links/links';
import { useOldSubmit } from '@/core/query/useOldSubmit';
import { useActivateProfileMutation } from '@/data/professional-profile/queries';
import type { ActivateProfileInput } from '@/data/professional-profile/service';
import { useTranslate } from '@/i18n/LocaleProvider';

const WIZARD = '/(auth)/onboarding/professional';

/** Makes the profile once nothing is missing, and leads on to the wizard's end. */
export function useActivation() {
  const t = useTranslate();
  const { mutateAsync, isPending, error } = useActivateProfileMutation();
  const submit = useOldSubmit(mutateAsync);
  const [errors, setErrors] = useState<string[]>([]);
  const activate = (profile: ActivateProfileInput, missing: string[]) => {
    setErrors(missing);
    if (missing.length) return;
    submit(profile, { onSuccess: () => finishWizard(`${WIZARD}/start`, `${WIZARD}/success`) });
  };
  return { activate, isPending, problems: { errors, message: error && getApiErrorMessage(error, t) } };
}
