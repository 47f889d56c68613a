// A sign-in that needs an e-mail address first goes on with this token. It passes from the screen that took the
// phone's code to the one that asks for the address, and is never written down.
let waiting: string | null = null;

export const saveEmailEnrollmentToken = (token: string) => void (waiting = token);

/** Hands the token out once. */
export function takeEmailEnrollmentToken(): string | null {
  const token = waiting;
  waiting = null;
  return token;
}
