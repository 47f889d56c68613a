import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { deleteItem, getItem, setItem } from '@/platform/secure-store';

import { LocaleProvider, useCatalogReady, useFormat, useLocale, useTranslate } from './LocaleProvider';
import { getActiveLocale, setActiveLocale } from './t';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

const KEY = 'norvelith.locale.v1';
const phoneSpeaks = (...tags: string[]) =>
  jest.mocked(getLocales).mockReturnValue(tags.map((languageTag) => ({ languageTag })) as never);

beforeEach(async () => {
  phoneSpeaks('en-US');
  await deleteItem(KEY);
});

/** Texts in a component of its own: a compiled one draws again only if its own inputs change. */
function Price() {
  const t = useTranslate();
  const { formatRwf } = useFormat();
  return <Text testID="texts">{`${t('format.today')} ${formatRwf(5)}`}</Text>;
}

const settersSeen = new Set<unknown>();

function Choice() {
  const { chosen, setLocale } = useLocale();
  useEffect(() => void settersSeen.add(setLocale), [setLocale]);
  return <Text onPress={() => setLocale('rw')}>{`chosen: ${chosen}`}</Text>;
}

function App() {
  return useCatalogReady() ? (
    <LocaleProvider>
      <Price />
      <Choice />
    </LocaleProvider>
  ) : null;
}

const texts = () => screen.getByTestId('texts').props.children;

test.each([
  ['fr-CA', 'Aujourd’hui 5 RWF'],
  ['rw', 'Uyu munsi 5 Frw'],
  ['de-DE', 'Today RWF 5'],
])('a phone in %s starts with "%s"', async (tag, expected) => {
  phoneSpeaks(tag, 'fr-FR');
  render(<App />);
  expect(texts()).toBe(expected);
  await screen.findByText('chosen: false');
  expect(texts()).toBe(expected);
});

test('a stored choice takes the place of the phone’s language', async () => {
  await setItem(KEY, 'fr');
  render(<App />);
  expect(texts()).toBe('Today RWF 5');
  await screen.findByText('chosen: true');
  expect([texts(), getActiveLocale()]).toEqual(['Aujourd’hui 5 RWF', 'fr']);
});

test('a stored text that is no language is passed over', async () => {
  await setItem(KEY, 'de');
  render(<App />);
  await screen.findByText('chosen: false');
  expect(texts()).toBe('Today RWF 5');
});

test('a new choice redraws every text at once, is stored, and beats a stored one that is still being read', async () => {
  await setItem(KEY, 'fr');
  settersSeen.clear();
  render(<App />);
  fireEvent.press(screen.getByText('chosen: null'));
  expect([texts(), getActiveLocale()]).toEqual(['Uyu munsi 5 Frw', 'rw']);
  await act(async () => expect(await getItem(KEY)).toBe('rw'));
  screen.getByText('chosen: true');
  expect(texts()).toBe('Uyu munsi 5 Frw');
  expect(settersSeen.size).toBe(1); // effects that depend on it don't run again
});

test('a time goes on counting while nothing else changes', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
  setActiveLocale('en');
  const soon = Date.now() + 3_600_000;
  const Countdown = () => <Text>{useFormat().formatCountdown(soon)}</Text>;
  render(<Countdown />, { wrapper: LocaleProvider });
  screen.getByText('in 1 hour');
  await act(async () => void jest.advanceTimersByTime(10 * 60_000));
  screen.getByText('in 50 min');
  jest.useRealTimers();
});
