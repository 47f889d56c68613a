import type { World } from '../world';
import { seedAccounts } from './accounts';
import { tellBookings } from './bookings';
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

  const past = new Past(world);
  tellLocalJobs(world, past);
  tellBookings(world, past);
  past.live();
}
