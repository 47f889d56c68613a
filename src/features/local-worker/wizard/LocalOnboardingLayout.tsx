import { RequireAccount } from '@/components/RequireAccount';
import { StackLayout } from '@/components/StackLayout';

import { WizardDraftProvider } from './wizard-draft';

/** The wizard that makes a job seeker a local worker with a profile that clients find. */
export const LocalOnboardingLayout = () => (
  <RequireAccount>
    <WizardDraftProvider>
      <StackLayout />
    </WizardDraftProvider>
  </RequireAccount>
);
