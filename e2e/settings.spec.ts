/*
 * Plays through the phone app's settings in a browser page: language, work mode, signing out,
 * adding an e-mail address and proving a phone number. phoneOf gives a page for a named person,
 * and desk steers the server's side by cutting the connection, planting faults, moving the clock
 * and reading out codes. A fault or a request listener has to be in place before the press it is
 * meant for. The checks look at the screen and, where the screen can't tell, at the requests sent
 * or what the account holds.
 */
import type { Page } from '@playwright/test';

import { expect, held, test } from './fixtures';

/**
 * Without exact, a name also matches as part of a longer one: 'Send code' would find 'Send code to
 * this email' too, and a click on two matches fails.
 */
const press = (page: Page, button: string) => page.getByRole('button', { name: button, exact: true }).click();
const openSettings = async (page: Page, row: string) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Profile settings');
  await press(page, row);
};

test('the language changes at once, and the account follows when it can be reached', async ({
  desk,
  phoneOf,
}) => {
  const page = await phoneOf('jean');
  await openSettings(page, 'Language');
  // Cut only once the language screen is open, so that the choice itself is what meets the lost
  // connection.
  await desk.unreachable();
  await page.getByRole('radio', { name: 'Français' }).click();
  await expect(page.getByRole('heading', { name: 'Langue' })).toBeVisible();
  await expect(page.getByText('Langue modifiée sur ce téléphone')).toBeVisible();

  await desk.reachable();
  // The wait starts before the press and is awaited after it; started later, it could miss a
  // request that had already gone.
  const told = page.waitForRequest(/update-user-settings$/);
  await press(page, 'Réessayer');
  // toEqual compares the whole body, so the retry may carry the language and nothing else.
  expect((await told).postDataJSON()).toEqual({ preferredLocale: 'fr' });
  await expect(page.getByText('Langue modifiée sur ce téléphone')).toBeHidden();

  // Only the first of the three writes is slow. If it were still to win over the later ones, the
  // account would end with en instead of fr.
  await desk.fault({ match: 'PUT settings/update-user-settings', action: 'delay', ms: 2000, times: 1 });
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('radio', { name: 'Ikinyarwanda' }).click();
  await page.getByRole('radio', { name: 'Français' }).click();
  await page.waitForTimeout(3000); // until even the slow first call has ended
  expect((await held(page, 'users/me')).preferredLocale).toBe('fr');

  // What the server words follows, too: here the trade, on the profile below.
  await expect(page.getByText('Plombier').first()).toBeAttached();
  await page.getByRole('radio', { name: 'English' }).click();
  // The first Back leaves the language screen, the second the settings, which brings the trade on
  // the profile into view.
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByText('Plumber').first()).toBeVisible();
  await press(page, 'Profile settings');
  await press(page, 'Sign out');
  await expect(page.getByText('Get started')).toBeVisible();
});

test('somebody with both profiles goes over to the other kind of work and back', async ({
  desk,
  phoneOf,
}) => {
  const page = await phoneOf('diane');
  await openSettings(page, 'Work mode');
  // Two lost answers: the double click may use up only one, which leaves the other for the switch
  // back further down.
  await desk.fault({ match: 'PUT settings/update-user-settings', action: 'swallow', times: 2 });
  const writes: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && writes.push(request.url()));
  // The second click must not start a second write. The count is read once the name shows, as
  // toHaveLength doesn't wait by itself.
  await page.getByRole('button', { name: 'Switch to this' }).dblclick();
  await expect(page.getByText('Diane Mutesi', { exact: true })).toBeVisible();
  expect(writes).toHaveLength(1); // its answer was lost, but the account shows it

  await openSettings(page, 'Work mode');
  await press(page, 'Switch to this');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Cleaner', { exact: false }).first()).toBeVisible();
});

test('local work begins with a press', async ({ phoneOf }) => {
  const page = await phoneOf('claudine');
  await openSettings(page, 'Work mode');
  await press(page, 'Set it up');
  await expect(page).toHaveURL(/onboarding.local/);
});

test('professional work begins with an e-mail address', async ({ desk, phoneOf }) => {
  const page = await phoneOf('jean');
  // The phone and the address use the same field one after the other, so the code is looked up by
  // contact at each call.
  const enter = async (contact: string) =>
    page.getByLabel('Verification code').fill(await desk.codeFor(contact));
  await openSettings(page, 'Work mode');
  await press(page, 'Set it up');

  await press(page, 'Send code');
  await expect(page.getByText('Enter the code we sent to +250 788 000 002.')).toBeVisible();
  await page.getByLabel('Verification code').fill('000000');
  await expect(page.getByText('That code isn’t right.')).toBeVisible();
  await enter('+250788000002');
  // A refused address leaves the field open: the next one is tried without proving the phone
  // again.
  await page.getByLabel('Email address').fill('claudine@example.com');
  await press(page, 'Send code to this email');
  await expect(page.getByText(/already/)).toBeVisible();
  await page.getByLabel('Email address').fill(' Jean@Example.com');
  await press(page, 'Send code to this email');
  await expect(page.getByText('Enter the code we sent to jean@example.com.')).toBeVisible();

  // The address is added, but the switch that follows doesn't get through: only that is tried again.
  await desk.fault({ match: 'PUT settings/update-user-settings', action: 'fail', status: 503, times: 1 });
  await enter('jean@example.com');
  await expect(page.getByText('That wasn’t saved')).toBeVisible();
  // No code is typed again. The fault was good for one call, so this press gets through.
  await press(page, 'Verify');
  await expect(page.getByText('Import my CV')).toBeVisible();
  await press(page, 'Not now, back to local work');
  await expect(page.getByText('Jean', { exact: true })).toBeVisible();
});

test('a new address that is held back says from when it counts', async ({ desk, phoneOf }) => {
  // Set before the address is asked for, so that the change at the end is held back.
  await desk.post('switches', { holdEmailChange: true });
  const page = await phoneOf('jean', { path: '/settings/add-email' });
  await press(page, 'Send code');
  await expect(page.getByText('Enter the code we sent to +250 788 000 002.')).toBeVisible();
  await page.getByLabel('Verification code').fill(await desk.codeFor('+250788000002'));
  await page.getByLabel('Email address').fill('jean@example.com');
  await press(page, 'Send code to this email');
  await expect(page.getByText('Enter the code we sent to jean@example.com.')).toBeVisible();
  await page.getByLabel('Verification code').fill(await desk.codeFor('jean@example.com'));
  // Only the form is checked, a day, a month in one word, a year and a time, since the moment
  // itself differs from run to run.
  await expect(page.getByText(/takes effect on \d+ \w+ \d{4}, \d\d:\d\d/)).toBeVisible();
  await press(page, 'Back to settings');
  await expect(page).toHaveURL('/settings');
});

test('a phone number that no code reached is proved later', async ({ desk, phoneOf }) => {
  const page = await phoneOf('yves');
  const enter = (code: string) => page.getByLabel('Enter the code').fill(code);
  await press(page, 'Verify phone');
  await page.getByText('Not now').click(); // no SMS may have come: the way back here stays open
  await press(page, 'Verify phone');
  await press(page, 'Send code');
  await expect(page.getByText('Sent to +250788000008.')).toBeVisible();
  await enter('000000');
  await expect(page.getByText('That code isn’t right.')).toBeVisible();
  await expect(page.getByLabel('Enter the code')).toHaveValue('');

  // Moves the server's clock past the code's life without a real wait.
  await desk.post('clock', { minutes: 6 });
  await enter(await desk.codeFor('+250788000008'));
  await expect(page.getByText('This code has expired.')).toBeVisible();
  await press(page, 'Send a new code');
  await press(page, 'Send code');
  // The countdown shows that a new code has gone out; read earlier, codeFor could still give the
  // expired one.
  await expect(page.getByText('Resend in 0:')).toBeVisible();

  // The answer to the right code is lost; the same code gets it again.
  await desk.fault({ match: 'POST auth/phone-verification/{challengeId}/verify', action: 'swallow' });
  await enter(await desk.codeFor('+250788000008'));
  await expect(page.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  await enter(await desk.codeFor('+250788000008'));
  await expect(page.getByText('Yves Nshuti', { exact: true })).toBeVisible();
  // toBeHidden also passes on a page that shows nothing yet, so the name is awaited first.
  await expect(page.getByText('Verify your phone')).toBeHidden();
});
