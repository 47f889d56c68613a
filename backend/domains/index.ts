import type { Call } from '../route';
import type { World } from '../world';
import { accountCalls, applyHeldEmails } from './account';
import { applicationCalls, applicationDeskCalls } from './applications';
import { authCalls } from './auth';
import { bookingRequestCalls } from './booking-requests';
import { bookingCalls, bookingDeskCalls, expireRequests } from './bookings';
import { cvCalls } from './cv';
import { dashboardCalls } from './dashboards';
import { jobCalls } from './jobs';
import { localJobCalls, localJobDeskCalls } from './local-jobs';
import { messageCalls } from './messages';
import { notificationCalls } from './notifications';
import { professionalProfileCalls } from './professional-profile';
import { proposalCalls, proposalDeskCalls } from './proposals';
import { socketDeskCalls } from './socket';
import { talentCalls } from './talent';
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
  ...localJobCalls,
  ...proposalCalls,
  ...bookingRequestCalls,
  ...bookingCalls,
  ...jobCalls,
  ...applicationCalls,
  ...talentCalls,
  ...dashboardCalls,
  ...messageCalls,
  ...notificationCalls,
];

/** What only the desk can do, next to the domain that it changes. */
export const deskCalls: Call[] = [
  ...workerProfileDeskCalls,
  ...localJobDeskCalls,
  ...proposalDeskCalls,
  ...bookingDeskCalls,
  ...applicationDeskCalls,
  ...socketDeskCalls,
];

/** What the clock has made due is done before anybody looks. */
export function applyWhatIsDue(world: World) {
  applyHeldEmails(world);
  expireRequests(world);
}

export { openSocket } from './socket';
