import { API_URL } from './config';

/** One short request; whatever the server says, it is there. */
export const isServerReachable = (): Promise<boolean> =>
  fetch(API_URL, { method: 'HEAD', mode: 'no-cors', signal: AbortSignal.timeout(PATIENCE_MS) }).then(
    () => true,
    () => false,
  );

const PATIENCE_MS = 5000;
