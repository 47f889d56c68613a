import type { World } from '../world';

export function seedAccounts(_world: World) {}
