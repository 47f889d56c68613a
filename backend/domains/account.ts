import { z } from 'zod';
import type { AuthChallenge } from '@/core/session/records';
import { userRecord } from '../accounts';
import { issueTicket, spendOwnCode, startChallenge, ticketOf } from '../codes';
import { getsSms, isFree, mustBeFree, plainEmail, setProved } from '../contacts';
import { refuse } from '../refuse';
import { call } from '../route';
import type { Account } from '../tables/accounts';
import { LOCALES } from '../texts';
import { HOUR, instant, type World } from '../world';

const code = z.object({ code: z.string() });
const emailChange = z.object({ channel: z.literal('email'), stepUpToken: z.string() });

export const accountCalls = [
  call('GET users/me', 'signed in', ({ world, user }) => userRecord(world, user)),

  call(
    'PUT settings/update-user-settings',
    'signed in',
    z.object({
      name: z.string().min(1).max(120).optional(),
      preferredLocale: z.enum(LOCALES).optional(),
      activeJobSeekerMode: z.enum(['INFORMAL', 'PROFESSIONAL']).optional(),
      isInformalWorker: z.literal(true).optional(),
      isProfessionalWorker: z.literal(true).optional(),
    }),
    ({ user, body }) => {
      const {
        name,
        preferredLocale,
        activeJobSeekerMode: mode,
        isInformalWorker,
        isProfessionalWorker,
      } = body;
      if (mode || isInformalWorker || isProfessionalWorker) {
        if (user.accountType !== 'JOB_SEEKER') refuse(403, 'notAllowed');
        if (isProfessionalWorker && !user.isProfessional && !user.email) refuse(409, 'EMAIL_REQUIRED');
        const isLocalWorker = user.isLocalWorker || isInformalWorker === true;
        const isProfessional = user.isProfessional || isProfessionalWorker === true;
        if (mode && !(mode === 'INFORMAL' ? isLocalWorker : isProfessional)) refuse(409, 'notAllowed');
        Object.assign(user, { isLocalWorker, isProfessional });
        if (mode) Object.assign(user, { mode, modeSelected: true });
      }
      if (name) user.name = name;
      if (preferredLocale) user.preferredLocale = preferredLocale;
    },
  ),

  call('POST auth/phone-verification', 'signed in', ({ world, user }): AuthChallenge => {
    if (!userRecord(world, user).phone_verification_pending) refuse(409, 'PHONE_VERIFICATION_NOT_PENDING');
    const { id } = startChallenge(world, {
      purpose: 'PHONE',
      userId: user.id,
      contact: 'phone',
      to: user.phone!,
    });
    return { challengeId: id, resendAfter: 30 };
  }),

  call(
    'POST auth/phone-verification/{challengeId}/verify',
    'signed in',
    code,
    ({ world, user, params, body }) => {
      spendOwnCode(world, user, params.challengeId, body.code, 'PHONE');
      setProved(world, user, 'phone');
    },
  ),

  call('POST auth/step-up/challenges', 'signed in', ({ world, user }): AuthChallenge => {
    if (!user.phoneProved || !getsSms(user.phone)) refuse(409, 'verifyFirst');
    const { id } = startChallenge(world, {
      purpose: 'STEP_UP',
      userId: user.id,
      contact: 'phone',
      to: user.phone!,
    });
    return { challengeId: id };
  }),

  call(
    'POST auth/step-up/challenges/{challengeId}/verify',
    'signed in',
    code,
    ({ world, user, params, body }) => {
      spendOwnCode(world, user, params.challengeId, body.code, 'STEP_UP');
      return { stepUpToken: issueTicket(world, { kind: 'stepUp', userId: user.id, contact: 'phone' }) };
    },
  ),

  call(
    'POST settings/contact-change/request',
    'signed in',
    emailChange.extend({ value: z.string().transform(plainEmail).pipe(z.email()) }),
    ({ world, user, body }) => {
      mustHaveSteppedUp(world, user, body.stepUpToken);
      mustBeFree(world, 'email', body.value);
      const order = { purpose: 'CHANGE_EMAIL', userId: user.id, contact: 'email', to: body.value } as const;
      return { challengeId: startChallenge(world, order).id };
    },
  ),

  call(
    'POST settings/contact-change/verify',
    'signed in',
    emailChange.extend({ challengeId: z.string(), code: z.string() }),
    ({ world, user, body }) => {
      mustHaveSteppedUp(world, user, body.stepUpToken);
      const { to } = spendOwnCode(world, user, body.challengeId, body.code, 'CHANGE_EMAIL');
      mustBeFree(world, 'email', to);
      const activateAt = instant(world, world.switches.holdEmailChange ? 48 * HOUR : 0);
      world.heldEmails.push({ userId: user.id, email: to, activateAt });
      applyHeldEmails(world);
      if (world.switches.holdEmailChange) return { pendingChange: { activateAt } };
    },
  ),

  call(
    'POST experience/events',
    'anyone',
    z.object({
      events: z
        .array(z.looseObject({ eventId: z.string().min(1) }))
        .min(1)
        .max(20),
    }),
    ({ world, body }) => {
      for (const event of body.events)
        if (!world.events.has(event.eventId)) world.events.set(event.eventId, event);
    },
  ),
];

/** Changing a contact needs a fresh code to the phone that is proved. */
function mustHaveSteppedUp(world: World, user: Account, token: string) {
  if (ticketOf(world, 'stepUp', token).userId !== user.id) refuse(409, 'CHALLENGE_EXPIRED');
}

/** New addresses whose time has come; one that somebody else took meanwhile is dropped. */
export function applyHeldEmails(world: World) {
  const isDue = ({ activateAt }: { activateAt: string }) => Date.parse(activateAt) <= world.now();
  for (const { userId, email } of world.heldEmails.filter(isDue)) {
    const user = world.accounts.get(userId);
    if (!user || !isFree(world, 'email', email)) continue;
    user.email = email;
    setProved(world, user, 'email');
  }
  world.heldEmails = world.heldEmails.filter((held) => !isDue(held));
}
