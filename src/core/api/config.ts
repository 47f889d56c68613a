import { Platform } from 'react-native';

/** How long one attempt of a request, and one token refresh, may take. */
export const REQUEST_TIMEOUT_MS = 20_000;

/** A photo needs longer on a weak line. */
export const UPLOAD_TIMEOUT_MS = 180_000;

/** The address by which the Android emulator reaches the machine that it runs on. */
const ANDROID_HOST_ALIAS = process.env.EXPO_PUBLIC_ANDROID_HOST_ALIAS || '10.0.2.2';

export const API_URL = resolveApiUrl(process.env.EXPO_PUBLIC_API_URL, Platform.OS);

/** The message socket lives at the root of the same server. */
export const SOCKET_URL = API_URL.replace(/\/api\/v1\/?$/, '');

/** Where the product's pages are when the build does not say. */
export const DEFAULT_WEB_APP_URL = 'https://norvelith.example';

/** Null in a build without a web app: what leads there then stays out. */
export const WEB_APP_URL = process.env.EXPO_PUBLIC_WEB_APP_URL?.trim().replace(/\/+$/, '') || null;

const webPages = WEB_APP_URL ?? DEFAULT_WEB_APP_URL;
export const LEGAL_URLS = { terms: `${webPages}/terms`, privacy: `${webPages}/privacy` };

export function resolveApiUrl(setting: string | undefined, platform: string = 'android'): string {
  const url = (setting?.trim() || 'http://localhost:4007/api/v1').replace(/\/+$/, '');
  if (platform !== 'android') return url;
  return url.replace(/^(https?:\/\/)(?:localhost|127\.0\.0\.1)(?=[:/]|$)/, `$1${ANDROID_HOST_ALIAS}`);
}
