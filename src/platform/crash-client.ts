import * as Sentry from '@sentry/react-native';

/** The error-tracking service's client: heavy, and loaded only when its endpoint is set. */
export const { init, captureException, setTag } = Sentry;
export type { ErrorEvent } from '@sentry/react-native';
