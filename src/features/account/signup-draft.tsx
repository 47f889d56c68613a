import { createContext, useContext, useState, type ReactNode } from 'react';

import type { SignupGoal } from '@/core/session/records';

/** What somebody has chosen and typed on the way through the sign-up. It lives in memory only. */
export interface SignupDraft {
  goal: SignupGoal | null;
  name: string;
  /** E.164. */
  phone: string;
  email: string;
  /** Whether job-match e-mails are welcome. */
  emailOptIn: boolean;
}

const emptyDraft: SignupDraft = { goal: null, name: '', phone: '', email: '', emailOptIn: true };

interface SignupDraftStore {
  draft: SignupDraft;
  update: (changes: Partial<SignupDraft>) => void;
  reset: () => void;
}

const SignupDraftContext = createContext<SignupDraftStore | null>(null);

interface SignupDraftProviderProps {
  initial?: Partial<SignupDraft>;
  children: ReactNode;
}

export function SignupDraftProvider({ initial, children }: SignupDraftProviderProps) {
  const [draft, setDraft] = useState<SignupDraft>({ ...emptyDraft, ...initial });
  const [{ update, reset }] = useState(() => ({
    update: (changes: Partial<SignupDraft>) => setDraft((now) => ({ ...now, ...changes })),
    reset: () => setDraft(emptyDraft),
  }));
  return <SignupDraftContext value={{ draft, update, reset }}>{children}</SignupDraftContext>;
}

export function useSignupDraft(): SignupDraftStore {
  const store = useContext(SignupDraftContext);
  if (!store) throw new Error('useSignupDraft must be used inside SignupDraftProvider');
  return store;
}
