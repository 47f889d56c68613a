import { SOCKET_URL } from '@/core/api/config';
import type { UserSummary } from '@/core/session/records';

import { withParams } from './links';

interface Contact extends Pick<UserSummary, 'id' | 'name'> {
  image?: string | null;
  /** The name may be another text, until the inbox has it. */
  isGuessed?: boolean;
}

/** Whom the app itself has shown. Any page can make a link with a name and a picture in it. */
const met = new Map<number, Contact>();

/** For who is pressed elsewhere than in the inbox, which may not have loaded, or know them yet. */
export const meet = ({ id, name, image, isGuessed }: Contact) =>
  void met.set(id, { id, name, image: image?.startsWith(`${SOCKET_URL}/`) ? image : null, isGuessed });

export function chatWith(contact: Contact, bookingId?: number) {
  meet(contact);
  return withParams(`/messages/${contact.id}`, { bookingId });
}

export const metContact = (id: number): Contact | undefined => met.get(id);
