import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

const chooseDocument = async (page: Page) => {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose photo').click();
  return chooser;
};

test('a certificate whose answer is lost is there once', async ({ desk, phoneOf }) => {
  const page = await phoneOf('eric', { path: '/onboarding/local/trust' });
  await page.getByRole('button', { name: /^Add certifications/ }).click();
  await page.getByLabel('Certificate name').fill('Joinery level 2');
  await page.getByLabel('Issuer').fill('IPRC Huye');
  await page.getByLabel('Date obtained').fill('2023-02-31');
  await button(page, 'Add certificate').click();
  await expect(page.getByText(/^Enter a certificate name, issuer, and date/)).toBeVisible();
  await page.getByLabel('Date obtained').fill('2023-02-28');
  await desk.fault({ match: 'POST informal-workers/{id}/certifications', action: 'swallow' });
  await button(page, 'Add certificate').dblclick();
  await expect(page.getByText('1 added')).toBeVisible();
  await expect(page.getByLabel('Certificate name')).toBeHidden();
  const { certifications } = await held(page, 'informal-workers/my-profile');
  expect(certifications).toEqual([
    { name: 'Joinery level 2', issuer: 'IPRC Huye', dateObtained: '2023-02-28' },
  ]);
});

test('a refused identity document is sent anew', async ({ desk, phoneOf }) => {
  // Before any document there is nothing to wait for.
  const page = await phoneOf('eric', { path: '/onboarding/local/verification-pending' });
  await page.getByRole('button', { name: /^Verify your ID/ }).click();
  await button(page, 'Passport').click();
  await (await chooseDocument(page)).setFiles('backend/assets/sink-after.jpg');
  await expect(page.getByText('Verification pending')).toBeVisible();
  const { id } = await held(page, 'informal-workers/my-profile');
  await desk.post(`identity-checks/${id}`, { status: 'REJECTED', reason: 'This is a sink.' });
  await button(page, 'Continue onboarding').click();
  await page.getByRole('button', { name: /This is a sink\./ }).click();
  await (await chooseDocument(page)).setFiles('backend/assets/identity.jpg');
  await button(page, 'Continue onboarding').click();
  await expect(page.getByText('Passport submitted')).toBeVisible();
});

test('a role added to the profile by two presses is there once, and what failed stays typed', async ({
  desk,
  phoneOf,
}) => {
  const page = await phoneOf('claudine', { path: '/profile' });
  await button(page, 'Add work experience').click();
  await button(page, 'Save role').click();
  await expect(page.getByText('Please fix 6 fields before continuing.')).toBeVisible();
  await page.getByLabel('Role title').fill('Auditor');
  await page.getByLabel('Employer').fill('Kivu Builders');
  await button(page, 'Mar').click();
  await page.getByLabel('Start year').fill('2014');
  await page.getByLabel('End year').fill('2016');
  await page.getByLabel('What you did').fill('Checked the books of three sites.');

  await desk.fault({ match: 'PUT profiles/{id}/experiences', action: 'swallow' });
  await button(page, 'Save role').click();
  await expect(page.getByText(/connection/)).toBeVisible();
  await desk.reachable();
  await button(page, 'Save role').dblclick();
  await expect(page.getByText('2014 — 2016')).toBeVisible();
  await expect(page.getByLabel('Role title')).toBeHidden();
  const { experiences } = await held(page, 'profiles/mine');
  expect(experiences.filter(({ title }: { title: string }) => title === 'Auditor')).toHaveLength(1);

  // The next form knows nothing of a failure of the last one.
  await desk.fault({ match: 'PUT profiles/{id}/bio', action: 'fail', status: 503, times: 1 });
  await button(page, 'Edit profile').click();
  await button(page, 'Save').click();
  const failure = page.getByRole('alert');
  await expect(failure).toBeVisible();
  await button(page, 'Close').last().click();
  await page.getByRole('button', { name: /^Auditor/ }).click();
  await expect(page.getByLabel('Employer')).toHaveValue('Kivu Builders');
  await expect(failure).toBeHidden();
  await button(page, 'Remove this role').click();
  await page.getByRole('alertdialog').getByText('Delete', { exact: true }).dblclick();
  await expect(page.getByText('2014 — 2016')).toBeHidden();
});
