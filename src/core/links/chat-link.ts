import type { UserSummary } from '@/core/session/records';

import { withParams } from './links';

/** The chat with a person. Name and photo go along: the inbox knows nobody before there is something to talk of. */
export const chatWith = (
  { id, name, image }: Pick<UserSummary, 'id' | 'name' | 'image'>,
  bookingId?: number,
) => withParams(`/messages/${id}`, { contactName: name, photo: image, bookingId });
