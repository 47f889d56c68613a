import { en } from './catalogs/en';
import { fr } from './catalogs/fr';
import { rw } from './catalogs/rw';
import { getActiveLocale, intlLocale, isLocale, setActiveLocale, t, translate } from './t';
import type { Locale } from './t';

/** Every key with the values that its text takes: "format.money amount". */
function keysOf(node: object | string, key = ''): string[] {
  if (typeof node !== 'string') {
    return Object.entries(node)
      .flatMap(([name, below]) => keysOf(below, key ? `${key}.${name}` : name))
      .sort();
  }
  const values = [...node.matchAll(/{{(\w+)}}/g)].map(([, name]) => name);
  return [[key, ...new Set(values.sort())].join(' ')];
}

test.each([
  ['fr', fr],
  ['rw', rw],
])('the catalog "%s" has the keys and the placeholders of the English one', (_, catalog) => {
  expect(keysOf(catalog)).toEqual(keysOf(en));
});

test.each<[Locale, string, Record<string, string | number> | undefined, string]>([
  // The languages count differently.
  ['en', 'format.countdown.hours', { count: 1 }, 'in 1 hour'],
  ['en', 'format.countdown.hours', { count: 0 }, 'in 0 hours'],
  ['en', 'format.countdown.hours', { count: 1.5 }, 'in 1.5 hours'],
  ['fr', 'format.countdown.hours', { count: 0 }, 'dans 0 heure'],
  ['fr', 'format.countdown.hours', { count: 1.5 }, 'dans 1.5 heure'],
  ['fr', 'format.countdown.hours', { count: 2 }, 'dans 2 heures'],
  ['rw', 'format.countdown.hours', { count: 1 }, 'mu isaha 1'],
  ['rw', 'format.countdown.hours', { count: 2 }, 'mu masaha 2'],
  ['en', 'format.countdown.days', { count: 1 }, 'in 1 days'], // one text for every count
  // Placeholders are filled once, and only by what was given.
  ['en', 'format.money', undefined, 'RWF {{amount}}'],
  ['en', 'navigation.tabUnread', { title: 'Chats' }, 'Chats, {{badge}} unread'],
  ['en', 'navigation.tabUnread', { title: '{{badge}} $&', badge: 3 }, '{{badge}} $&, 3 unread'],
  // What no catalog holds shows its key.
  ['rw', 'format.countdown.hours', { count: '3' }, 'format.countdown.hours'],
  ['fr', 'format.price', undefined, 'format.price'],
  ['fr', 'format.money.0', undefined, 'format.money.0'],
  ['rw', 'status.booking.NEVER_HEARD_OF', undefined, 'status.booking.NEVER_HEARD_OF'],
  ['en', 'constructor.name', undefined, 'constructor.name'],
])('%s: %s with %j gives "%s"', (locale, key, params, text) => {
  expect(translate(locale, key, params)).toBe(text);
});

test('code outside screens follows the active language', () => {
  expect([getActiveLocale(), t('format.today'), intlLocale(), intlLocale('en-GB')]).toEqual([
    'en',
    'Today',
    'en',
    'en-GB',
  ]);
  setActiveLocale('fr');
  expect([getActiveLocale(), t('format.today'), intlLocale(), intlLocale('en-GB')]).toEqual([
    'fr',
    'Aujourd’hui',
    'fr',
    'fr',
  ]);
});

test('only the three codes as written are languages of the app', () => {
  expect(['en', 'rw', 'fr', 'EN', 'en-US', '', 3, null].filter(isLocale)).toEqual(['en', 'rw', 'fr']);
});

test('a wrong key, a missing value and a counted text without its number do not compile', () => {
  // @ts-expect-error no such text
  t('format.todya');
  // @ts-expect-error the amount is missing
  t('format.money');
  // @ts-expect-error a plural is chosen by a number
  t('format.left.days', { count: '3' });
});
