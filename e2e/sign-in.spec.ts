/*
 * Plays through signing in, from the welcome screen to home, by phone or by e-mail, with wrong,
 * expired and second codes and a lost connection. The helpers build on each other: openSignIn
 * leads to the form, askForCode sends the number, and enter fills in the code that desk reads out.
 * Two clocks matter: page.clock moves the countdown in the browser, desk.post('clock') the
 * server's time.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

/** From the welcome screen, as somebody who has an account. */
async function openSignIn(page: Page) {
  await page.goto('/');
  await page.getByText('I already have an account').click();
}
async function askForCode(page: Page, phone: string) {
  await openSignIn(page);
  await page.getByLabel('Phone number').fill(phone);
  await page.getByText('Send code').click();
}
/**
 * No press follows, as a complete code is sent by itself.
 */
const enter = (page: Page, code: string) => page.getByLabel('Enter the code').fill(code);

/** Counts what the app asks of the server, such as "auth/challenges". */
function countCalls(page: Page, path: string) {
  // The caller gets this same array, which goes on filling after the return. Requests made before
  // the call aren't in it.
  const calls: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) calls.push(path);
  });
  return calls;
}

test('somebody comes back: a wrong code, a new one after the wait, and home', async ({ page, desk }) => {
  // Installed before the page loads, so that the app's timers run on this clock and runFor can
  // move them.
  await page.clock.install();
  await askForCode(page, '0788 000 002');
  await expect(page.getByText('Sent to +250788000002')).toBeVisible();
  const first = await desk.codeFor('+250788000002');

  // The wrong code must not be the right one by chance: if 111111 was sent, 222222 is tried.
  await enter(page, first === '111111' ? '222222' : '111111');
  await expect(page.getByText('That code isn’t right.')).toBeVisible();
  await expect(page.getByText('Resend in 0:')).toBeVisible();
  await page.clock.runFor(30_000);
  await page.getByText('Resend code').click();
  // The new countdown shows that the second code is out; before that, codeFor could return the
  // first.
  await expect(page.getByText('Resend in 0:')).toBeVisible();

  const second = await desk.codeFor('+250788000002');
  // 123456 is entered as "123 456", so the field has to cope with the space.
  await enter(page, `${second.slice(0, 3)} ${second.slice(3)}`); // as a message may have it
  await expect(page.getByText('Jean', { exact: true })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible();
});

test('a code ends with five wrong tries, and after five minutes', async ({ page, desk }) => {
  await askForCode(page, '0788 000 001');
  const field = page.getByLabel('Enter the code');
  // Tries 111111, 222222 and so on up to 555555. pressSequentially types without clearing, unlike
  // fill, so the refused digits have to give way by themselves.
  for (const digit of '12345') {
    await expect(field).toBeEditable();
    await field.pressSequentially(digit.repeat(6)); // the refused one need not be deleted first
    // The message may still be there from the try before; six fresh digits show that this one was
    // taken in.
    await expect(page.getByText(digit, { exact: true })).toHaveCount(6);
    await expect(page.getByText(/That code isn’t right|Too many wrong codes/)).toBeVisible();
  }
  await expect(page.getByText('Too many wrong codes.')).toBeVisible();
  await page.getByText('Send a new code', { exact: true }).click();

  await expect(page.getByLabel('Phone number')).toHaveValue('0788 000 001');
  await page.waitForTimeout(1000); // nobody is faster; what is, counts as a second press
  await page.getByText('Send code').click();
  await expect(page.getByText('Enter the code')).toBeVisible();
  const code = await desk.codeFor('+250788000001');
  await desk.post('clock', { minutes: 6 });
  await enter(page, code);
  await expect(page.getByText('This code has expired.')).toBeVisible();
});

test('an account that signs in by e-mail is told so, and one may need a second code', async ({
  page,
  desk,
}) => {
  await askForCode(page, '0788 000 008');
  await expect(page.getByText('This account signs in with yv•••@example.com.')).toBeVisible();
  await page.getByText('Email me the code').click();
  await expect(page.getByText('Sent to yv•••@example.com')).toBeVisible();
  // The screen shows the address only in part, but codeFor needs it in full.
  await enter(page, await desk.codeFor('yves@example.com'));
  await expect(page.getByText('Yves Nshuti', { exact: true })).toBeVisible();

  // Forgets the sign-in, so that the page loaded next starts at the welcome screen again.
  await page.evaluate(() => localStorage.clear());
  await openSignIn(page);
  await page.getByRole('tab', { name: 'Email' }).click();
  await page.getByLabel('Email address').fill('Alice@example.com');
  await page.getByText('Send code').click();
  await expect(page.getByText('Sent to alice@example.com')).toBeVisible();
  await enter(page, await desk.codeFor('alice@example.com'));
  // Both steps have a field with the same label. Without this wait, the phone's code could land in
  // the first one.
  await expect(page.getByText(/Sent to .*001/)).toBeVisible();
  await enter(page, await desk.codeFor('+250788000001'));
  await expect(page.getByText('What do you need help with?')).toBeVisible(); // asked once on each phone
});

test('without the server nothing typed is lost, and two presses ask once', async ({ page, desk }) => {
  await openSignIn(page);
  await desk.unreachable();
  // Typed without the leading 0 and without spaces; the field groups it as 788 000 002 and keeps
  // it after the failure.
  await page.getByLabel('Phone number').fill('788000002');
  await page.getByText('Send code').click();
  await expect(page.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await expect(page.getByLabel('Phone number')).toHaveValue('788 000 002');

  await desk.reachable();
  // Counting starts after the failed try, so only the double click is counted.
  const asked = countCalls(page, 'auth/challenges');
  // The slow answer keeps the first call open while the second click arrives.
  await desk.fault({ match: '*', action: 'delay', ms: 2000 });
  await page.getByText('Send code').dblclick();
  await expect(page.getByText('Enter the code')).toBeVisible();
  expect(asked).toHaveLength(1);

  const checked = countCalls(page, 'verify');
  const code = await desk.codeFor('+250788000002');
  await enter(page, code);
  // The field stays locked while the code is being checked, so it can't be sent twice.
  await expect(page.getByLabel('Enter the code')).not.toBeEditable();
  await expect(page.getByText('Jean', { exact: true })).toBeVisible();
  expect(checked).toHaveLength(1);
});
