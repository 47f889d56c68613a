import type { World } from '../world';
import { seedAccounts } from './accounts';
import { seedProfiles } from './profiles';
import { seedTaxonomy } from './taxonomy';

/** Fills an empty world, in this order: what comes later refers to what came before. */
export function seed(world: World) {
  seedTaxonomy(world);
  seedAccounts(world);
  seedProfiles(world);
}
