import { getRandomBytes } from 'expo-crypto';

/** From the device's cryptographic source, or from the ordinary generator where there is none. */
export function randomBytes(count: number): Uint8Array {
  try {
    return getRandomBytes(count);
  } catch {
    return Uint8Array.from({ length: count }, () => Math.floor(Math.random() * 256));
  }
}
