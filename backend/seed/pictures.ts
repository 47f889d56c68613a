import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { storeFile } from '../domains/files';
import type { Account } from '../tables/accounts';
import type { World } from '../world';

const read = (file: string) => readFileSync(join(__dirname, '..', file));

/** A picture of `assets/` as a stored file: `picture(world, 'jean')`. */
export function picture(world: World, name: string) {
  const path = `/files/${name}.jpg`;
  if (!world.files.has(path)) {
    world.files.set(path, { userId: null, type: 'image/jpeg', content: read(`assets/${name}.jpg`) });
  }
  return path;
}

/** The same as somebody's upload, for what they send to others. */
export const upload = (world: World, user: Account, name: string) =>
  storeFile(world, user, { type: 'image/jpeg', ending: 'jpg', content: read(`assets/${name}.jpg`) });

/** What the identity checks on the desk show. */
export const identityCard = () => ({ type: 'image/jpeg', content: read('assets/identity.jpg') });

/** A sample CV as the upload of its owner. */
export function cvOf(world: World, userId: number, name: string) {
  const path = `/files/${name}.pdf`;
  world.files.set(path, { userId, type: 'application/pdf', content: read(`samples/${name}.pdf`) });
  return path;
}
