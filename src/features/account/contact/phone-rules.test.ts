import { COUNTRIES } from './countries';
import { isEmail, maskEmail } from './email-rules';
import {
  fitNationalLength,
  formatAsYouType,
  formatInternational,
  isRwandanPhone,
  loadPhoneRules,
  normaliseIdentifier,
  parseE164,
  parseInternational,
  phoneProblem,
  stripDialCode,
  toE164,
} from './phone-rules';

beforeAll(loadPhoneRules);

test.each([
  ['RW', '788 123 456', '+250788123456'],
  ['RW', '0788123456', '+250788123456'],
  ['RW', '0788123456789', '+250788123456789'], // too long, and kept so that it can be said
  ['RW', '000', ''],
  ['RW', 'abc', ''],
  ['KE', '0712 345678', '+254712345678'],
  ['IT', '06 1234 5678', '+390612345678'], // the 0 belongs to the number
  ['ZZ', '788123456', '+250788123456'],
])('in %s "%s" is %s', (iso2, typed, phone) => expect(toE164(iso2, typed)).toBe(phone));

test.each([
  ['+250788123456', null],
  ['', 'TOO_SHORT'],
  ['0788123456', 'TOO_SHORT'], // not in international form
  ['+25078812345', 'TOO_SHORT'],
  ['+2507881234567', 'TOO_LONG'],
  ['+250712345678', 'INVALID'],
  ['+250252123456', 'NOT_MOBILE'],
  ['+442071234567', null], // a landline, but not in Rwanda
])('%s has the problem %s', (phone, problem) => expect(phoneProblem(phone)).toBe(problem));

test.each([
  ['+32470123456', { iso2: 'BE', nationalNumber: '470123456' }],
  [' 0032470123456 ', { iso2: 'BE', nationalNumber: '470123456' }],
  ['0788123456', undefined],
  ['+', undefined],
])('"%s" tells its country', (text, parts) => expect(parseInternational(text)).toEqual(parts));

test('a number that tells no country is taken for none', () =>
  expect(parseE164('')).toEqual({ iso2: 'RW', nationalNumber: '' }));

test('a calling code is taken off only in front of a whole number', () => {
  expect(stripDialCode('RW', '250788123456')).toBe('788123456');
  expect(stripDialCode('RW', '25078812345')).toBe('25078812345');
  expect(fitNationalLength('RW', '250788123456')).toBe('250788123456');
  expect(fitNationalLength('RW', '7881234567')).toBe('788123456');
});

test.each([
  ['RW', '7881', '788 1'],
  ['RW', '788123456', '788 123 456'],
  ['RW', '0788123456', '0788 123 456'],
  ['US', '2015550123', '(201) 555-0123'],
])('while typed in %s, %s reads %s', (iso2, digits, shown) =>
  expect(formatAsYouType(iso2, digits)).toBe(shown),
);

test.each([
  [' Aline@Example.com ', 'aline@example.com'],
  ['0788 123 456', '+250788123456'],
  ['+32 470 12 34 56', '+32470123456'],
  [' aline ', 'aline'],
])('an account is known by "%s" as %s', (typed, identifier) =>
  expect(normaliseIdentifier(typed)).toBe(identifier),
);

test('only a valid number of Rwanda gets codes by SMS', () => {
  expect(isRwandanPhone('+250788123456')).toBe(true);
  expect(['', '+25078', '+254712345678'].some(isRwandanPhone)).toBe(false);
  expect(formatInternational('+250788123456')).toBe('+250\u00a0788\u00a0123\u00a0456');
});

test('an e-mail address has a name and a domain with a dot', () => {
  expect([' a@b.rw ', 'a.b@c.d.rw'].every(isEmail)).toBe(true);
  expect(['', 'a@b', 'a@b.', '@b.rw', 'a b@c.rw', 'a@b@c.rw'].some(isEmail)).toBe(false);
  expect(['aline@example.com', 'a@b.rw', 'none'].map(maskEmail)).toEqual([
    'al•••@example.com',
    'a•••@b.rw',
    'none',
  ]);
});

test('the country table is whole and in order', () => {
  expect(COUNTRIES).toHaveLength(245);
  expect(new Set(COUNTRIES.map(({ iso2 }) => iso2)).size).toBe(245);
  expect(COUNTRIES.every(({ dialCode }) => /^\+\d{1,3}$/.test(dialCode))).toBe(true);
  const { compare } = new Intl.Collator('en', { sensitivity: 'base' });
  expect(COUNTRIES).toEqual([...COUNTRIES].sort((a, b) => compare(a.name, b.name)));
});
