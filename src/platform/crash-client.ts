import { Platform } from 'react-native';
import * as Sentry from '@sentry/react-native';

export const { captureException, setTag } = Sentry;
export type { ErrorEvent } from '@sentry/react-native';

/**
 * The error-tracking service's client: heavy, and loaded only when its endpoint is set. On the phone it starts with
 * what catches errors and says where they arose; by itself it would also gather what no report may hold.
 */
export const init = (options: Sentry.ReactNativeOptions) =>
  Sentry.init({ ...options, defaultIntegrations: Platform.OS === 'web' ? undefined : catching() });

const catching = () => [
  Sentry.reactNativeErrorHandlersIntegration(),
  Sentry.nativeLinkedErrorsIntegration(),
  Sentry.dedupeIntegration(),
  Sentry.createReactNativeRewriteFrames(),
  Sentry.nativeReleaseIntegration(),
  Sentry.sdkInfoIntegration(),
];
