import { SOCKET_URL } from '@/core/api/config';
import type { UserSummary } from '@/core/session/records';

import { withParams } from './links';

type Contact = Pick<UserSummary, 'id' | 'name' | 'image'>;

/** Whom the app itself has opened a chat with. Any page can make a link with a name and a picture in it. */
const opened = new Map<number, Contact>();

/** The chat with a person. Name and photo are kept: the inbox knows nobody before there is something to talk of. */
export function chatWith({ id, name, image }: Contact, bookingId?: number) {
  opened.set(id, { id, name, image: image?.startsWith(`${SOCKET_URL}/`) ? image : null });
  return withParams(`/messages/${id}`, { bookingId });
}

export const openedContact = (id: number): Contact | undefined => opened.get(id);
