import { writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

const press = (page: Page, name: string) => button(page, name).click();
const sample = (name: string) => `backend/samples/${name}`;

/** Answers the phone's picker. */
async function choose(page: Page, file: Parameters<Awaited<ReturnType<typeof picker>>['setFiles']>[0]) {
  const opened = picker(page);
  await press(page, 'Choose a CV file');
  await (await opened).setFiles(file);
}
const picker = (page: Page) => page.waitForEvent('filechooser');

test('a CV becomes a profile, once what it left out is told and what is nobody’s business taken out', async ({
  phoneOf,
}) => {
  const page = await phoneOf('solange');
  await expect(button(page, 'Back')).toBeHidden(); // it could only lead to a second account
  await page.getByRole('button', { name: /^Import my CV/ }).click();
  await choose(page, sample('solange-cv-unfinished.docx'));
  await expect(page.getByText('4 skills · 2 roles · 1 study')).toBeVisible();
  await expect(page.getByText('Only part of your CV came through', { exact: true })).toBeVisible();
  await expect(page.getByText('Only part of your CV came through. Check what we did read')).toBeVisible();

  await press(page, 'Remove About');
  await press(page, 'Remove French · Intermediate');
  await press(page, 'Looks right — see my jobs');
  await expect(page.getByText('Finish or remove 1 incomplete entry below.')).toBeVisible();
  await press(page, 'Receptionist. Add a role title and employer');
  await page.getByLabel('Employer', { exact: true }).fill('Hotel Amahoro');
  await press(page, 'Save role');
  const writes: string[] = [];
  page.on('request', (request) => request.method() === 'POST' && writes.push(request.url()));
  await button(page, 'Looks right — see my jobs').dblclick();

  await expect(page.getByText('You’re all set').or(page.getByText("You're all set"))).toBeVisible();
  expect(writes.filter((url) => url.endsWith('profiles/activate'))).toHaveLength(1);
  expect(await held(page, 'profiles/mine')).toMatchObject({
    title: 'Customer service agent',
    location: { districts: ['Kicukiro'] },
    experiences: [{ company: 'Umurava Telecom' }, { title: 'Receptionist', company: 'Hotel Amahoro' }],
    educations: [{ school: 'University of Rwanda' }],
    languages: [{ level: 'NATIVE' }, { level: 'ADVANCED' }],
    cvUrl: expect.any(String),
  });
  await press(page, 'See matching jobs');
  await expect(page.getByText('Recommended for you')).toBeVisible();
});

test('whatever is wrong with a CV, it is said, and there is a way on', async ({ desk, phoneOf }) => {
  const page = await phoneOf('solange');
  await page.getByRole('button', { name: /^Import my CV/ }).click();
  await choose(page, { name: 'cv.doc', mimeType: 'application/msword', buffer: Buffer.from('old') });
  await expect(page.getByText('Upload a PDF, a Word document (.docx), or a photo of your CV.')).toBeVisible();
  const large = test.info().outputPath('cv.pdf');
  writeFileSync(large, Buffer.alloc(12 * 1024 * 1024));
  await choose(page, large);
  await expect(page.getByText('That file is 12 MB. The limit is 10 MB.')).toBeVisible();

  await choose(page, sample('solange-cv-scan.jpg'));
  await expect(page.getByText('Show matching jobs')).toBeVisible();
  await expect(
    page.getByText(/^We couldn't read anything from that file\. If that was not your CV/),
  ).toBeVisible();
  await press(page, 'Back');

  await desk.fault({ match: 'POST profiles/parse-cv', action: 'drop', ms: 500 });
  await choose(page, sample('solange-cv.pdf'));
  await expect(page.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await expect(page.getByText('Reading your CV…')).toBeHidden();
  await desk.reachable();
  await press(page, 'Try the upload again');
  await choose(page, sample('solange-cv.pdf'));
  await expect(page.getByText('Receptionist', { exact: true })).toBeVisible();
});

test('somebody without a CV signs up, fills in three fields and proves the address last', async ({
  page,
  desk,
}) => {
  await page.goto('/');
  await press(page, 'Get started');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: /professional/i }).click();
  await page.getByText(/^Continue as/).click();
  await page.getByLabel('Email address').fill('aline@example.com');
  await press(page, 'Continue');
  await page.getByLabel('Full name').fill('Aline Uwase');
  await page.getByLabel('Phone number').fill('0788 555 003');
  await press(page, 'Continue');

  await page.getByRole('button', { name: /^Fill it in myself/ }).click();
  await press(page, 'Show matching jobs');
  await expect(page.getByText('Please fix 3 fields before continuing.')).toBeVisible();
  await press(page, 'Professional title');
  await page.getByRole('radio', { name: 'Nurse' }).click();
  await press(page, 'Add a skill');
  await page.getByRole('checkbox', { name: 'Patient care' }).click();
  await press(page, 'Use these skills');
  await press(page, 'Where do you want to work?');
  await page.getByRole('checkbox', { name: /^Gasabo/ }).click();
  await press(page, 'Use these districts');
  await desk.fault({ match: 'POST profiles/activate', action: 'swallow' });
  await press(page, 'Show matching jobs');
  await expect(page.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  await press(page, 'Show matching jobs'); // it is there already; there is still one

  await expect(page.getByText('One last step')).toBeVisible();
  await press(page, 'Verify and see my jobs');
  await page.getByLabel('Enter the code').fill(await desk.codeFor('+250788555003'));
  await expect(page.getByText('Recommended for you')).toBeVisible();
  expect(await held(page, 'profiles/mine')).toMatchObject({
    title: 'Nurse',
    location: { districts: ['Gasabo'] },
  });
});
