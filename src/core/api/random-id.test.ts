import * as source from '@/platform/random-bytes';

import { randomId } from './random-id';

test.each([
  [0x00, '00000000-0000-4000-8000-000000000000'],
  [0xff, 'ffffffff-ffff-4fff-bfff-ffffffffffff'],
])('bytes of %i make a UUID of version 4', (byte, id) => {
  jest.spyOn(source, 'randomBytes').mockReturnValue(new Uint8Array(16).fill(byte));
  expect(randomId()).toBe(id);
});
