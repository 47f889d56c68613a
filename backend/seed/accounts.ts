import { addAccount } from '../accounts';
import type { Account } from '../tables/accounts';
import { DAY, instant, type World } from '../world';

type Person = Partial<Account> & Pick<Account, 'name'>;

/** Whom everybody who tries the app signs in as. The number is also the end of the phone number. */
export const people: Record<number, { shows: string; account: Person }> = {
  1: {
    shows:
      'Employer with jobs, bookings and messages in every state. By e-mail she needs the phone’s code too.',
    account: {
      name: 'Alice Ingabire',
      goal: 'HIRE_FOR_TASK',
      email: 'alice@example.com',
      ...proved('phone'),
    },
  },
  2: {
    shows: 'Plumber with a full profile, bookings and proposals in every state.',
    account: { name: 'Jean Habimana', goal: 'FIND_LOCAL_WORK', ...proved('phone') },
  },
  3: {
    shows: 'Accountant with an application in each status, interviews and an offer.',
    account: {
      name: 'Claudine Uwimana',
      goal: 'FIND_PROFESSIONAL_JOBS',
      email: 'claudine@example.com',
      ...proved('both'),
    },
  },
  4: {
    shows: 'Cleaner and customer service agent: switches between both kinds of work.',
    account: {
      name: 'Diane Mutesi',
      goal: 'FIND_LOCAL_WORK',
      isProfessional: true,
      email: 'diane@example.com',
      ...proved('both'),
    },
  },
  5: {
    shows: 'Hires for Kivu Builders, with professional and local jobs.',
    account: {
      name: 'Olivier Nsengimana',
      goal: 'HIRE_FOR_COMPANY',
      profileMinimumCompleted: true,
      email: 'olivier@example.com',
      ...proved('both'),
    },
  },
  6: {
    shows: 'Employer who has just begun: nothing in any list.',
    account: { name: 'Patrick Mugisha', goal: 'HIRE_FOR_TASK', ...proved('phone') },
  },
  7: {
    shows: 'Painter, published, without services and without work yet.',
    account: { name: 'Grace Umutoni', goal: 'FIND_LOCAL_WORK', ...proved('phone') },
  },
  8: {
    shows: 'Software developer who signs in by e-mail; the phone still waits for its code.',
    account: {
      name: 'Yves Nshuti',
      goal: 'FIND_PROFESSIONAL_JOBS',
      email: 'yves@example.com',
      ...proved('email'),
    },
  },
  9: {
    shows: 'Sales representative without an e-mail address: adds one at sign-in.',
    account: { name: 'Emmanuel Bizimana', goal: 'FIND_PROFESSIONAL_JOBS', ...proved('phone') },
  },
  10: {
    shows: 'Began to sign up three days ago: “Did you start this signup?”, then her services.',
    account: { name: 'Chantal Mukamana', goal: 'FIND_LOCAL_WORK' },
  },
  11: {
    shows: 'Carpenter with a complete profile, one press from publishing.',
    account: { name: 'Eric Niyonzima', goal: 'FIND_LOCAL_WORK', ...proved('phone') },
  },
  12: {
    shows: 'Job seeker without a profile: CV import or the form.',
    account: {
      name: 'Solange Iradukunda',
      goal: 'FIND_PROFESSIONAL_JOBS',
      email: 'solange@example.com',
      ...proved('both'),
    },
  },
  13: {
    shows: 'Wants both kinds of work: “Where would you like to start?”',
    account: { name: 'Innocent Ndayisaba', goal: 'EXPLORE_BOTH', ...proved('phone') },
  },
  14: {
    shows: 'Never chose a kind of account: “Finish setting up your account”.',
    account: { name: 'Vestine Uwera', ...proved('phone') },
  },
  15: {
    shows: 'Hires for a new company whose profile is not done: “Account created”.',
    account: { name: 'Joseph Kamanzi', goal: 'HIRE_FOR_COMPANY', ...proved('phone') },
  },
  16: {
    shows: 'Electrician: work paused, identity document refused.',
    account: { name: 'Fabrice Mugabo', goal: 'FIND_LOCAL_WORK', ...proved('phone') },
  },
  17: {
    shows: 'Cleaner by the day, busy until this evening; identity document in review.',
    account: { name: 'Esther Uwera', goal: 'FIND_LOCAL_WORK', ...proved('phone') },
  },
};

function proved(contacts: 'phone' | 'email' | 'both'): Partial<Account> {
  return { phoneProved: contacts !== 'email', emailProved: contacts !== 'phone', contactVerified: true };
}

export const phoneOf = (number: number) => `+2507880000${String(number).padStart(2, '0')}`;

export function seedAccounts(world: World) {
  for (const [number, { account }] of Object.entries(people)) {
    const id = Number(number);
    const createdAt = instant(world, -(account.contactVerified ? 90 + id : 3) * DAY);
    addAccount(world, { id, phone: phoneOf(id), createdAt, ...account });
  }
}
