import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

/** Screens further back in the stack keep their texts. */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

const bookingsOf = (page: Page): Promise<any[]> => held(page, 'informal-bookings/employer?per_page=100');

test('an employer searches, filters, opens a worker and books: the amount stays the same', async ({
  phoneOf,
}) => {
  const alice = await phoneOf('alice');
  await alice.getByRole('tab', { name: 'Talent' }).click();
  await expect(alice.getByText('35 workers')).toBeVisible();

  await alice.getByPlaceholder('Trade, skill or name…').fill('leak');
  await expect(alice.getByText('3 workers')).toBeVisible();
  await button(alice, 'Filter workers').click();
  await alice.getByText('Anywhere in Rwanda').click();
  await alice.getByPlaceholder('Search districts').fill('kicu');
  await alice.getByRole('radio', { name: 'Kicukiro' }).click();
  await expect(alice.getByPlaceholder('Search districts')).toBeHidden();
  await button(alice, 'Show workers').click();
  await expect(alice.getByText('1 worker in Kicukiro')).toBeVisible();

  await button(alice, 'Jean Habimana, Plumber').click();
  await button(alice, 'Book Jean').click();
  await expect(alice.getByText('3 hours × RWF 5,000')).toBeVisible();
  await button(alice, 'Increase').click();
  await expect(shown(alice, 'RWF 20,000')).toBeVisible();
  await button(alice, 'Send booking request').click();
  await expect(alice.getByText('Please fix 1 field before continuing.')).toBeVisible();
  await alice.getByLabel('Work location').fill('  KG 7 Ave, Kacyiru ');
  await button(alice, 'Send booking request').dblclick();

  await expect(alice.getByText('Request sent to Jean')).toBeVisible();
  await expect(shown(alice, 'RWF 20,000')).toBeVisible();
  const sent = (await bookingsOf(alice)).filter(({ location }) => location === 'KG 7 Ave, Kacyiru');
  expect(sent).toMatchObject([{ totalAmount: 20_000, serviceLabel: 'Leak repair' }]);

  await button(alice, 'Track this booking').click();
  await expect(button(alice, 'Cancel request')).toBeVisible();
  await alice.goBack();
  await expect(button(alice, 'Book Jean')).toBeVisible();
  await expect(alice.getByLabel('Work location')).toBeHidden();
});

test('a request that fails, gets no answer or waits for a connection keeps what was typed, and lands once', async ({
  phoneOf,
  desk,
}) => {
  const alice = await phoneOf('alice', { path: '/find-talent' });
  const before = (await bookingsOf(alice)).length;
  await button(alice, 'Alice Umuhoza, Tailor').click();
  await button(alice, 'Message Alice').click(); // they have never written to each other
  await expect(shown(alice, 'Alice Umuhoza')).toBeVisible();
  await alice.goBack();
  await button(alice, 'Book Alice').click();
  await alice.getByLabel('Work location').fill('KG 7 Ave, Kacyiru');
  await alice.getByLabel('Note').fill('A dress for a wedding.');
  const send = () => button(alice, 'Send booking request').click();

  await desk.unreachable();
  await send();
  await expect(alice.getByText('We couldn’t reach Norvelith.')).toBeInViewport();
  await desk.reachable();

  // It arrives, but its answer does not: the next press must not book again.
  await desk.fault({ match: 'POST informal-bookings', action: 'swallow' });
  await send();
  await expect(button(alice, 'Send booking request')).toBeEnabled();
  await expect(alice.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  expect(await bookingsOf(alice)).toHaveLength(before + 1);
  await expect(alice.getByLabel('Note')).toHaveValue('A dress for a wedding.');

  await alice.context().setOffline(true);
  await send();
  await expect(alice.getByText('No connection')).toBeVisible();
  await expect(button(alice, 'Send booking request')).toBeDisabled();
  await alice.context().setOffline(false);
  await expect(alice.getByText('Request sent to Alice')).toBeVisible();
  expect(await bookingsOf(alice)).toHaveLength(before + 1);
});

test('a rating is given once, and the worker and the public profile show it', async ({ phoneOf, desk }) => {
  const alice = await phoneOf('alice', { path: '/find-talent' });
  await alice.getByPlaceholder('Trade, skill or name…').fill('Diane');
  await button(alice, 'Diane Mutesi, Cleaner').click();
  await expect(alice.getByText('4.7 · 1 review')).toBeVisible();
  await button(alice, 'Back').click();

  await alice.getByRole('tab', { name: 'Activity' }).click();
  await alice.getByText('Bookings', { exact: true }).click();
  await alice.getByRole('button', { name: 'Diane Mutesi' }).filter({ visible: true }).click();
  await expect(button(alice, 'Rate Diane')).toBeVisible();
  const diane = await phoneOf('diane', { path: new URL(alice.url()).pathname });
  await expect(diane.getByText('Completed').first()).toBeVisible();

  await button(alice, 'Rate Diane').click();
  await button(alice, 'Work quality: 5 stars').click();
  await button(alice, 'Communication: 4 stars').click();
  await expect(button(alice, 'Submit rating')).toBeDisabled();
  await button(alice, 'Timeliness: 1 star').click();
  await alice.getByRole('checkbox', { name: 'Fair pricing' }).click();
  await alice.getByLabel('Written review').fill('Every room shines.');

  await desk.fault({ match: 'POST informal-ratings', action: 'swallow' });
  await button(alice, 'Submit rating').click();
  await alice.getByRole('alertdialog', { name: 'Couldn’t submit your rating' }).getByText('OK').click();
  await desk.reachable();
  await expect(alice.getByLabel('Written review')).toHaveValue('Every room shines.');
  await button(alice, 'Submit rating').dblclick();
  await expect(alice.getByText('Thanks for rating Diane.')).toBeVisible();
  await expect(shown(alice, '3.3')).toBeVisible();

  await button(diane, 'See your review').click();
  await expect(diane.getByText('3 stars.')).toBeVisible();
  await expect(diane.getByText('Every room shines.')).toBeVisible();

  await button(alice, 'View this booking').click();
  await expect(button(alice, 'Mark as paid')).toBeVisible();
  await expect(button(alice, 'Rate Diane')).toBeHidden();
  await button(alice, 'Back to activity').click();
  await alice.getByRole('tab', { name: 'Talent' }).click();
  await button(alice, 'Diane Mutesi, Cleaner').click();
  await expect(alice.getByText('4.0 · 2 reviews')).toBeVisible();
});
