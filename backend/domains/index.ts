import type { Server } from 'node:http';
import type { Call } from '../route';
import type { World } from '../world';
import { accountCalls, applyHeldEmails } from './account';
import { authCalls } from './auth';
import { cvCalls } from './cv';
import { professionalProfileCalls } from './professional-profile';
import { taxonomyCalls } from './taxonomy';
import { workerProfileCalls, workerProfileDeskCalls } from './worker-profile';

/** Every call that the app makes, a domain a file. */
export const apiCalls: Call[] = [
  ...authCalls,
  ...accountCalls,
  ...workerProfileCalls,
  ...professionalProfileCalls,
  ...cvCalls,
  ...taxonomyCalls,
];

/** What only the desk can do, next to the domain that it changes. */
export const deskCalls: Call[] = [...workerProfileDeskCalls];

/** What the clock has made due is done before anybody looks. */
export function applyWhatIsDue(world: World) {
  applyHeldEmails(world);
}

/** Opens the message socket; what it returns closes it. */
export function openSocket(_server: Server, _world: World) {
  return () => {};
}
