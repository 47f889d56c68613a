import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

const searchField = (page: Page) => page.getByPlaceholder('Role, skill or company');
const text = (page: Page, name: string | RegExp) => page.getByText(name).filter({ visible: true });
const openJob = (page: Page, title: string, employer: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${title} at ${employer}`) })
    .filter({ visible: true })
    .click();

test('from a recommended job to everything that its employer offers', async ({ phoneOf, desk }) => {
  const page = await phoneOf('claudine');
  const posts: string[] = [];
  page.on('request', (request) => request.method() === 'POST' && posts.push(request.url()));
  await openJob(page, 'Accountant, road transport', 'Inzira Logistics');
  await expect(text(page, 'Strong match')).toBeVisible();
  await desk.fault({ match: 'POST jobs/{id}/save', action: 'fail', status: 500, times: 2 });
  await button(page, 'Save job').first().click();
  await page.getByRole('alertdialog').getByText('OK').click();
  posts.length = 0;
  await button(page, 'Save job').first().dblclick();
  await expect(button(page, 'Job saved')).toHaveCount(2);
  expect(posts.filter((url) => url.endsWith('/save'))).toHaveLength(1);

  await page.getByRole('button', { name: /^Inzira Logistics · / }).click();
  await expect(searchField(page)).toHaveValue('Inzira Logistics');
  await expect(text(page, 'Fleet planner')).toBeVisible();

  await page.goBack();
  await expect(button(page, 'Job saved').first()).toBeVisible();
  await page.goBack();
  await openJob(page, 'Financial reporting officer', 'Ingoboka Insurance');
  await page.getByRole('button', { name: /^Ingoboka Insurance · / }).click();
  await expect(searchField(page)).toHaveValue('Ingoboka Insurance');
  await expect(text(page, 'Claims agent')).toBeVisible();
});

test('a search keeps what was typed and found, whatever the server does', async ({ phoneOf, desk }) => {
  const page = await phoneOf('claudine', { path: '/(worker)/discover' });
  await expect(text(page, 'Ranked · 12 matched to your profile')).toBeVisible();
  await button(page, 'Full-time').click();
  await expect(text(page, '20 jobs found')).toBeVisible();

  await desk.unreachable();
  await button(page, 'Load more').click();
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 20_000 });
  await expect(text(page, '20 jobs found')).toBeVisible();
  await searchField(page).fill('nurse');
  await expect(text(page, 'Senior accountant')).toBeHidden();
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 20_000 });
  await desk.reachable(); // and it loads by itself
  await expect(text(page, 'Nurse, children’s ward')).toBeVisible({ timeout: 20_000 });
  await expect(searchField(page)).toHaveValue('nurse');

  await searchField(page).fill('');
  await button(page, 'Load more').click();
  await expect(text(page, '20 jobs found')).toBeHidden();
  await expect(button(page, 'Load more')).toBeHidden();

  await button(page, 'Filter jobs').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('button', { name: 'Full-time' })).toHaveAttribute('aria-selected', 'true');
  await sheet.getByRole('button', { name: 'Freelance' }).click();
  await sheet.getByRole('button', { name: 'Health and education' }).click();
  await sheet.getByRole('button', { name: 'Show jobs' }).click();
  await expect(text(page, 'No results')).toBeVisible();
  await expect(text(page, /^No jobs yet$/)).toBeVisible();
  await button(page, 'Clear filters').click();
  await expect(text(page, 'Ranked · 12 matched to your profile')).toBeVisible();
});

test('a job opened by its address', async ({ phoneOf }) => {
  const diane = await phoneOf('diane');
  const [job] = await held(diane, 'jobs/all?search=Dispatcher');
  const requests: string[] = [];
  diane.on('request', (request) => requests.push(request.url()));
  await diane.goto('/jobs/0');
  await expect(text(diane, 'This job link is invalid.')).toBeVisible();
  expect(requests.filter((url) => /\/v1\/jobs\//.test(url))).toEqual([]);

  // Nobody is told of an application that they haven't sent.
  await diane.goto(`/jobs/${job.id}/applied`);
  await expect(text(diane, 'About Inzira Logistics')).toBeVisible();

  // In the lane of local work there is no search for professional jobs that the employer could lead to.
  await diane.goto(`/jobs/${job.id}`);
  await expect(text(diane, 'About Inzira Logistics')).toBeVisible();
  await expect(diane.getByRole('button', { name: /^Inzira Logistics · / })).toBeHidden();
});
