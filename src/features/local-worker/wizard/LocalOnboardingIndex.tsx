import { LoadFailed } from '@/components/LoadFailed';
import { SignOutButton } from '@/components/SignOutButton';
import { Redirect } from '@/core/links/links';
import { useWorkerProfileQuery } from '@/core/worker/queries';
import { Screen } from '@/design/Screen';

import { resolveStep } from './steps';
import { WizardLoadingState } from './WizardLoadingState';

/** Where every road into the wizard leads: on to the first step that is still to do. */
export function LocalOnboardingIndex() {
  const { data: profile, isPending, error, refetch } = useWorkerProfileQuery();
  if (profile !== undefined) {
    return <Redirect href={`/(auth)/onboarding/local/${resolveStep(undefined, profile)}`} />;
  }
  if (isPending) return <WizardLoadingState />;
  return (
    <Screen>
      <LoadFailed error={error} onRetry={refetch} />
      <SignOutButton />
    </Screen>
  );
}
