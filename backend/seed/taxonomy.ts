import type { World } from '../world';

export function seedTaxonomy(_world: World) {}
