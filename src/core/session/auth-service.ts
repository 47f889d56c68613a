import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';
import { sessionFromTokens, type Session } from '@/core/api/token-record';
import type { AuthChallenge, AuthTokens, ServerSession, SignupGoal, User } from './records';

export interface RegisterInput {
  name: string;
  phone_number: string;
  goal: SignupGoal;
  email?: string;
  /** Only when the code is to go by e-mail. */
  verificationChannel?: 'EMAIL';
  /** The same again when an answer was lost: the account is made once. */
  idempotencyKey?: string;
}

/** With `user` and `session` the person is signed in; with `nextAction` something must happen first, or next. */
export interface AuthResult extends AuthChallenge {
  session?: Session;
  /** The account stands before its contact is verified. */
  provisionalSession?: true;
}

type ChallengeReply = Envelope<AuthChallenge>;

const anonymous = { anonymous: true };

export const authService = {
  register: async ({ idempotencyKey, ...input }: RegisterInput): Promise<AuthResult> => {
    const reply = await api.post<ChallengeReply>(
      'auth/register',
      { ...input, authFlowVersion: 2 },
      { anonymous: true, idempotencyKey },
    );
    if (!signsIn(reply.data)) return reply.data;
    return { ...reply.data, provisionalSession: true, session: sessionFromTokens(reply.data) };
  },

  startOnboardingVerification: () => api.post<ChallengeReply>('auth/onboarding/verification').then(dataOf),

  startEmailFallbackVerification: () =>
    api.post<ChallengeReply>('auth/onboarding/verification/email').then(dataOf),

  startPhoneVerification: () => api.post<ChallengeReply>('auth/phone-verification').then(dataOf),

  verifyPhone: (challengeId: string, code: string, idempotencyKey?: string) =>
    api.post(
      `auth/phone-verification/${encodeURIComponent(challengeId)}/verify`,
      { code },
      { idempotencyKey },
    ),

  /** `identifier` is a phone number or an e-mail address. */
  startChallenge: (identifier: string, purpose = 'SIGN_IN', deliveryChannel?: 'SMS' | 'EMAIL') =>
    api
      .post<ChallengeReply>(
        'auth/challenges',
        { identifier, purpose, passkeyCapable: false, deliveryChannel },
        anonymous,
      )
      .then(dataOf),

  requestAccountHint: (identifier: string) => api.post('auth/account-hint', { identifier }, anonymous),

  /** A code serves once: when its answer was lost, only the same key gets it again. */
  verifyChallenge: (challengeId: string, code: string, idempotencyKey?: string) =>
    api
      .post<ChallengeReply>(
        `auth/challenges/${encodeURIComponent(challengeId)}/verify`,
        { code, supportsResumeConfirmation: true },
        { ...anonymous, idempotencyKey },
      )
      .then(signInResult),

  /** Its token serves once, too. */
  confirmResume: (resumeToken: string, idempotencyKey?: string) =>
    api
      .post<ChallengeReply>('auth/resume/confirm', { resumeToken }, { ...anonymous, idempotencyKey })
      .then(signInResult),

  declineResume: (resumeToken: string, idempotencyKey?: string) =>
    api.post('auth/resume/decline', { resumeToken }, { ...anonymous, idempotencyKey }),

  changeOnboardingContact: (contact: { phone_number: string } | { email: string }) =>
    api.patch('auth/onboarding/contact', contact),

  enrollEmail: (continuationToken: string, email: string) =>
    api
      .post<ChallengeReply>(
        'auth/email-enrollment',
        { continuationToken, email: email.trim().toLowerCase() },
        anonymous,
      )
      .then(dataOf),

  resendChallenge: (challengeId: string) =>
    api.post(`auth/challenges/${encodeURIComponent(challengeId)}/resend`, undefined, anonymous),

  logout: () => api.post('auth/logout'),

  listSessions: (signal?: AbortSignal) =>
    api.get<Envelope<ServerSession[]>>('auth/sessions', { signal }).then(dataOf),

  fetchMe: (signal?: AbortSignal) => api.get<Envelope<User>>('users/me', { signal }).then(dataOf),
};

const signsIn = (data: AuthChallenge): data is AuthChallenge & AuthTokens & { user: User } =>
  !!(data.user && data.access_token && data.refresh_token && data.access_token_expires_in);

const actionsAfterCode = ['VERIFY_EMAIL', 'VERIFY_PHONE', 'COLLECT_EMAIL', 'CONFIRM_RESUME'];

function signInResult({ data }: ChallengeReply): AuthResult {
  const signedIn = signsIn(data) && { user: data.user, session: sessionFromTokens(data) };
  if (!data.nextAction && signedIn) return signedIn;
  if (!data.nextAction || !actionsAfterCode.includes(data.nextAction)) {
    throw new Error('Invalid authentication response');
  }
  return { ...data, ...signedIn };
}
