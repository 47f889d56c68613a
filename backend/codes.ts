import { randomInt } from 'node:crypto';
import { refuse } from './refuse';
import { secret } from './sessions';
import type { Account, Challenge, Contact, Purpose, Ticket } from './tables/accounts';
import { type Locale, sentence } from './texts';
import { instant, MINUTE, SECOND, type World } from './world';

const VALID = 5 * MINUTE;
const MAX_TRIES = 5;
const MAX_RESENDS = 3;
const MAX_PER_CONTACT = 20;
const PER_CONTACT = 10 * MINUTE;

interface Order {
  purpose: Purpose;
  userId: number | null;
  contact: Contact;
  to: string;
  alsoProves?: Contact[];
}

/** Sends a code, or refuses when it can't go out. */
export function startChallenge(world: World, order: Order) {
  const challenge = prepareChallenge(world, order);
  if (challenge.hasFailedToGoOut) refuse(409, 'CHALLENGE_DELIVERY_FAILED');
  return challenge;
}

/** The same, for a reply that has more to say than that the code failed to go out. */
export function prepareChallenge(world: World, { alsoProves = [], ...order }: Order): Challenge {
  const challenge = {
    ...order,
    alsoProves,
    id: secret(),
    code: null,
    expiresAt: 0,
    isUsed: false,
    wrongTries: 0,
    resends: 0,
    hasFailedToGoOut: false,
  };
  world.challenges.set(challenge.id, challenge);
  sendCode(world, challenge);
  return challenge;
}

/** A new code under the same id. */
export function resendCode(world: World, id: string) {
  const challenge = world.challenges.get(id) ?? refuse(409, 'CHALLENGE_EXPIRED');
  if (challenge.isUsed) refuse(409, 'CHALLENGE_ALREADY_USED');
  if (challenge.resends === MAX_RESENDS) refuse(409, 'CHALLENGE_SEND_LIMIT');
  sendCode(world, challenge);
  challenge.resends++;
  if (challenge.hasFailedToGoOut) refuse(409, 'CHALLENGE_DELIVERY_FAILED');
}

function sendCode(world: World, challenge: Challenge) {
  const { contact, to, userId } = challenge;
  limitCodes(world, to);
  challenge.expiresAt = world.now() + VALID;
  challenge.wrongTries = 0;
  challenge.hasFailedToGoOut = contact === 'phone' && world.switches.smsDown;
  challenge.code = null;
  if (challenge.hasFailedToGoOut) return;
  if (userId === null) return tell(world, contact, to, 'Nothing was sent: no account has this contact.');
  challenge.code = String(randomInt(1_000_000)).padStart(6, '0');
  const text = sentence('codeMessage', languageOf(world.accounts.get(userId)), { code: challenge.code });
  tell(world, contact, to, text, challenge.code);
}

function limitCodes(world: World, to: string) {
  const recent = (world.codesSent.get(to) ?? []).filter((time) => time > world.now() - PER_CONTACT);
  if (recent.length >= MAX_PER_CONTACT) {
    refuse(429, 'AUTH_RATE_LIMITED', { retryAfter: (recent[0]! + PER_CONTACT - world.now()) / SECOND });
  }
  world.codesSent.set(to, [...recent, world.now()]);
}

/** Puts a message on the desk, which is where everything ends that would go out. */
export function tell(world: World, contact: Contact, to: string, text: string, code?: string) {
  world.sent.push({ at: instant(world), channel: contact === 'phone' ? 'SMS' : 'EMAIL', to, text, code });
}

/** Uses up a code that is right, for one of these purposes only. */
export function spendCode(world: World, id: string, code: string, purposes: Purpose[]) {
  const challenge = world.challenges.get(id);
  if (!challenge || !purposes.includes(challenge.purpose)) refuse(409, 'CHALLENGE_EXPIRED');
  if (challenge.isUsed) refuse(409, 'CHALLENGE_ALREADY_USED');
  if (challenge.wrongTries >= MAX_TRIES) refuse(409, 'CHALLENGE_ATTEMPTS_EXCEEDED');
  if (challenge.expiresAt <= world.now()) refuse(409, 'CHALLENGE_EXPIRED');
  if (challenge.code !== code) {
    challenge.wrongTries++;
    if (challenge.wrongTries === MAX_TRIES) refuse(409, 'CHALLENGE_ATTEMPTS_EXCEEDED');
    refuse(422, 'CHALLENGE_INVALID_CODE');
  }
  challenge.isUsed = true;
  return challenge;
}

/** The same for a code of the caller's own. */
export function spendOwnCode(world: World, user: Account, id: string, code: string, purpose: Purpose) {
  if (world.challenges.get(id)?.userId !== user.id) refuse(409, 'CHALLENGE_EXPIRED');
  return spendCode(world, id, code, [purpose]);
}

/** Codes that went to a contact that the account no longer has. */
export function dropCodes(world: World, userId: number) {
  for (const [id, challenge] of world.challenges)
    if (challenge.userId === userId) world.challenges.delete(id);
}

export function issueTicket(world: World, ticket: Omit<Ticket, 'expiresAt'>) {
  const token = secret();
  world.tickets.set(token, { ...ticket, expiresAt: world.now() + 10 * MINUTE });
  return token;
}

export function ticketOf(world: World, kind: Ticket['kind'], token: string) {
  const ticket = world.tickets.get(token);
  if (!ticket || ticket.kind !== kind || ticket.expiresAt <= world.now()) refuse(409, 'CHALLENGE_EXPIRED');
  return ticket;
}

/** The language in which an account is written to. */
export const languageOf = (user: { preferredLocale: Locale | null } | undefined) =>
  user?.preferredLocale ?? 'en';
