import { createDraft } from '@/core/drafts/createDraft';
import type { SignupGoal } from '@/core/session/records';

import { goalNeedsEmail } from './signup-goals';

/** What somebody has chosen and typed on the way through the sign-up. */
interface SignupDraft {
  goal: SignupGoal | null;
  name: string;
  /** E.164. */
  phone: string;
  email: string;
  /** Whether job-match e-mails are welcome. */
  emailOptIn: boolean;
}

export const {
  Provider: SignupDraftProvider,
  useDraft: useSignupDraft,
  clear: clearSignup,
} = createDraft<SignupDraft>({
  name: 'Signup',
  empty: { goal: null, name: '', phone: '', email: '', emailOptIn: true },
  lasts: 'guest',
});

/** Only who was asked can have said no: the answer stays when somebody chooses another goal. */
export const refusesEmails = ({ goal, emailOptIn }: SignupDraft) => goalNeedsEmail(goal) && !emailOptIn;
