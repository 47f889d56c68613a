import { createDraft } from '@/core/drafts/createDraft';
import type { SignupGoal } from '@/core/session/records';

/** What somebody has chosen and typed on the way through the sign-up. */
interface SignupDraft {
  goal: SignupGoal | null;
  name: string;
  /** E.164. */
  phone: string;
  email: string;
  /** Whether job-match e-mails are welcome. Whoever said no means it for any goal. */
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
