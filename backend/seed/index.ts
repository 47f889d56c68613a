import { notify } from '../domains/notifications';
import { byNewest } from '../page';
import { HOUR, instant, type World } from '../world';
import { seedAccounts } from './accounts';
import { tellBookings } from './bookings';
import { tellConversations } from './conversations';
import { seedHiring, tellHiring } from './hiring';
import { tellLocalJobs } from './local-jobs';
import { seedNeighbours } from './neighbours';
import { Past } from './past';
import { seedProfiles } from './profiles';
import { seedTaxonomy } from './taxonomy';

/** Fills an empty world, in this order: what comes later refers to what came before. */
export function seed(world: World) {
  seedTaxonomy(world);
  seedAccounts(world);
  seedProfiles(world);
  seedNeighbours(world);
  seedHiring(world);

  const past = new Past(world);
  tellLocalJobs(world, past);
  tellBookings(world, past);
  tellHiring(world, past);
  tellConversations(world, past);
  past.at('-3d 11:00', () => tellIdentityChecks(world));
  past.live();
  forgetTheOld(world);
}

function tellIdentityChecks(world: World) {
  for (const { userId, identityVerification: check } of world.workers.values()) {
    if (!check || check.status === 'PENDING') continue;
    notify(world, userId, `identity${check.status}`, undefined, { reason: check.rejectionReason ?? '' });
  }
}

/** People have seen what is older than a few hours, and keep two pages of notifications, one for each contact. */
function forgetTheOld(world: World) {
  const lastLook = instant(world, -8 * HOUR);
  const kept = new Map<number, Set<string>>();
  for (const notification of [...world.notifications.values()].sort(byNewest)) {
    const { id, userId, type, target, createdAt } = notification;
    const mine = kept.get(userId) ?? new Set();
    const what = type === 'MESSAGE' ? `contact ${target?.id}` : String(id);
    if (mine.size === 26 || mine.has(what)) world.notifications.delete(id);
    else kept.set(userId, mine.add(what));
    notification.isRead ||= createdAt < lastLook;
  }
  for (const proposal of world.proposals.values()) proposal.seenByEmployer = proposal.createdAt < lastLook;
}
