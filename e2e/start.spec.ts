import { expect, test } from './fixtures';

test('a guest is welcomed in the language of the phone', async ({ browser, contextOptions }) => {
  for (const [locale, start] of [
    ['en-GB', 'Get started'],
    ['fr-RW', 'Commencer'],
    ['rw', 'Tangira'],
    ['sw', 'Get started'],
  ] as const) {
    const context = await browser.newContext({ ...contextOptions, locale });
    const page = await context.newPage();
    await page.goto('/');
    await expect(page.getByRole('button', { name: start })).toBeVisible();
    await context.close();
  }
});

test('a stored session opens the shell of its person, and a sign-out leads everybody to welcome', async ({
  desk,
  phoneOf,
}) => {
  const page = await phoneOf('alice', { path: '/settings' });
  await desk.fault({ match: '*', action: 'delay', ms: 2000 });
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await page.goto('/settings');
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
});

test('whoever has a signal but gets nothing through is told so, and is at home once something does', async ({
  desk,
  phoneOf,
}) => {
  const page = await phoneOf('jean');
  await page.clock.install();
  await desk.fault({ match: '*', action: 'delay', ms: 600_000 });
  await page.reload();
  await expect(page.getByRole('progressbar')).toBeVisible();
  for (const [seconds, told] of [
    [3, 'Loading…'],
    [7, 'No connection'],
    [10, 'We couldn’t load your account'],
  ] as const) {
    await page.clock.runFor(1000 * seconds);
    await expect(page.getByText(told)).toBeVisible();
  }
  await desk.reachable();
  await page.clock.runFor(5000);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a screen whose code got lost on its way opens with the next try', async ({ phoneOf }) => {
  const page = await phoneOf('jean');
  let lost = 0;
  await page.route(/otherRoutes/, (route) => (lost++ ? route.continue() : route.abort()));
  await page.reload();
  await expect(page.getByRole('tab').first()).toBeVisible();
  expect(lost).toBe(2);
});

test('a screen opens once for two quick taps, and a link that leads nowhere opens the app', async ({
  page,
}) => {
  await page.goto('/no/such/screen');
  await page.getByRole('button', { name: 'Get started' }).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('Choose your language')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
});

test('a crash is reported without a word of what it says', async ({ page }) => {
  const report = page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().includes('//crashes.'));
  const loaded = page.waitForResponse(/crash-client/);
  await page.goto('/');
  await loaded;
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await page.evaluate(() => {
    setTimeout(() => {
      throw new Error('Jean 0788 000 002');
    });
  });
  const sent = (await report).postData();
  expect(sent).toContain('Details removed');
  expect(sent).not.toContain('Jean');
});
