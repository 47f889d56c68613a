import { LoadFailed } from '@/components/LoadFailed';
import { SignOutButton } from '@/components/SignOutButton';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { useWorkerProfileQuery } from '@/core/worker/queries';
import { useTitleOptionsQuery } from '@/data/taxonomy/queries';
import { Screen } from '@/design/Screen';

import { BasicsForm } from './BasicsForm';
import { useWizardDraft } from './wizard-draft';
import { WizardLoadingState } from './WizardLoadingState';

/** The first step: who the worker is. There may be no profile yet; saving it makes one. */
export function BasicsScreen() {
  const { loaded } = useWizardDraft();
  const profile = useWorkerProfileQuery();
  const titles = useTitleOptionsQuery();
  useJourneyStep('local_activation');

  if (loaded && profile.data !== undefined && titles.data) {
    return <BasicsForm profile={profile.data} titles={titles.data} />;
  }
  if (!loaded || profile.isPending || titles.isPending) return <WizardLoadingState />;
  const retry = () => Promise.all([profile.refetch(), titles.refetch()]);
  return (
    <Screen>
      <LoadFailed error={profile.error ?? titles.error} onRetry={retry} />
      <SignOutButton />
    </Screen>
  );
}
