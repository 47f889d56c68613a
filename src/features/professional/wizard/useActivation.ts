import { router } from '@/core/links/links';
import { useSubmit } from '@/core/query/useSubmit';
import { useActivateProfileMutation } from '@/data/professional-profile/queries';
import type { ActivateProfileInput } from '@/data/professional-profile/service';

/** Makes the profile, and leads on to the wizard's end. */
export function useActivation() {
  const { mutateAsync, isPending, error } = useActivateProfileMutation();
  const submit = useSubmit(mutateAsync);
  const activate = (profile: ActivateProfileInput) =>
    submit(profile, { onSuccess: () => router.replace('/(auth)/onboarding/professional/success') });
  return { activate, isPending, error };
}
