import { RequireJobSeeker } from '@/components/RequireJobSeeker';
import { StackLayout } from '@/components/StackLayout';

import { AreaDraftProvider } from './area';
import { WizardDraftProvider } from './wizard-draft';

/** The wizard that makes a job seeker a local worker with a profile that clients find. */
export const LocalOnboardingLayout = () => (
  <RequireJobSeeker>
    <WizardDraftProvider>
      <AreaDraftProvider>
        <StackLayout />
      </AreaDraftProvider>
    </WizardDraftProvider>
  </RequireJobSeeker>
);
