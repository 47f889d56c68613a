import { refuse } from './refuse';
import type { Account, Contact } from './tables/accounts';
import type { World } from './world';

/** Addresses are kept and compared in lower case. */
export const plainEmail = (email: string) => email.trim().toLowerCase();

const E164 = /^\+[1-9]\d{7,14}$/;
const RWANDAN = /^\+250/;
const RWANDAN_MOBILE = /^\+2507[2389]\d{7}$/;

export const isPhone = (text: string) =>
  E164.test(text) && (!RWANDAN.test(text) || RWANDAN_MOBILE.test(text));

/** SMS goes to Rwandan numbers only. */
export const getsSms = (phone: string | null) => phone !== null && RWANDAN_MOBILE.test(phone);

export const ownerOf = (world: World, contact: Contact, value: string) =>
  [...world.accounts.values()].find((account) => account[contact] === value);

/** A contact belongs to one account, also to one that was never finished. */
export function mustBeFree(world: World, contact: Contact, value: string) {
  if (ownerOf(world, contact, value))
    refuse(409, 'ACCOUNT_ALREADY_EXISTS', { data: { contactField: contact } });
}

export const isProved = (user: Account, contact: Contact) =>
  contact === 'phone' ? user.phoneProved : user.emailProved;

export function setProved(user: Account, contact: Contact) {
  if (contact === 'phone') user.phoneProved = true;
  else user.emailProved = true;
}

export const maskedEmail = (email: string) => email.replace(/^(.{1,2}).*@/, '$1•••@');
export const maskedPhone = (phone: string) => `${phone.slice(0, 4)} ••• ••• ${phone.slice(-3)}`;
