import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

const servicesOf = async (page: Page): Promise<any[]> =>
  (await held(page, 'informal-workers/my-profile')).serviceOfferings;

/** Screens further back in the stack keep their texts. */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

test('a service whose answer is lost is there once, also when it was corrected in between', async ({
  phoneOf,
  desk,
}) => {
  const page = await phoneOf('chantal', { path: '/onboarding/local/services' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Add at least one service.')).toBeVisible();

  await button(page, 'Add a service').click();
  await button(page, 'Save service').click();
  await expect(page.getByText('Please fix 3 fields before continuing.')).toBeVisible();
  await button(page, 'Service title').click();
  await page.getByRole('radio', { name: 'Alterations' }).click();
  await page.getByLabel('Description').fill('Hems and zips.');
  await page.getByLabel('Price in RWF').fill('5000');
  await expect(page.getByText('Enter a price greater than zero.')).toBeHidden();

  // The service arrives, but neither its answer nor the look at the profile gets through.
  await desk.fault({ match: 'POST informal-workers/{id}/service-offerings', action: 'swallow' });
  await desk.fault({ match: 'GET informal-workers/my-profile', action: 'drop' });
  await button(page, 'Save service').click();
  await expect(page.getByText('We couldn’t confirm whether that was saved.')).toBeVisible();
  await desk.reachable();
  await page.getByLabel('Price in RWF').fill('6000');
  await page.getByText('Add tag').click();
  await page.getByLabel('New tag').fill('Zips, Hems');
  await button(page, 'Save service').dblclick();

  await expect(page.getByText('1 added')).toBeVisible();
  await expect(page.getByText('Add at least one service.')).toBeHidden();
  expect(await servicesOf(page)).toMatchObject([
    { title: 'Alterations', price: 6000, tags: ['Zips', 'Hems'] },
  ]);

  await page.getByRole('button', { name: /Alterations/ }).click();
  await button(page, 'Delete').click();
  await page.getByRole('alertdialog', { name: 'Delete service?' }).getByText('Cancel').click();
  await button(page, 'Save service').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await servicesOf(page)).toHaveLength(1);

  await button(page, 'Continue').click();
  await button(page, 'Continue').filter({ visible: true }).click();
  await expect(page.getByText('Choose at least one service district.')).toBeVisible();
  await button(page, 'Service districts').click();
  await page.getByPlaceholder('Search districts or provinces').fill('huy');
  await page.getByRole('checkbox', { name: 'Huye' }).click();
  await button(page, 'Use these districts').click();
  await expect(page.getByPlaceholder('Search districts or provinces')).toBeHidden();
  await expect(page.getByText('Choose at least one service district.')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Saturday' }).click();
  await page.getByLabel('To').fill('0700');
  await expect(shown(page, 'Enter a valid working time range.').first()).toBeVisible();
  await page.getByLabel('To').fill('1630');
  await desk.fault({ match: 'PUT informal-workers/{id}', action: 'swallow' });
  await button(page, 'Continue').filter({ visible: true }).click();
  await expect(page).toHaveURL(/trust$/);
  expect(await held(page, 'informal-workers/my-profile')).toMatchObject({
    workLocation: { city: 'South', areaName: 'Huye', areaNames: ['Huye'], radiusKm: 10 },
    workingDays: ['SAT'],
    typicalHoursEnd: '16:30',
  });
});

test('what a worker changes in the profile tab stands on the page that employers see', async ({
  phoneOf,
  desk,
}) => {
  const jean = await phoneOf('jean');
  await jean.getByRole('tab', { name: 'Profile' }).click();
  await expect(jean.getByText('Gasabo, Kicukiro')).toBeVisible();

  // The changes are refused first: the tab stays as it is, and so does what was typed.
  await button(jean, 'Edit profile').click();
  await jean.getByLabel('Short bio').fill('Pipes, taps and tanks.');
  await jean.getByLabel('Years of experience').fill('21');
  const picker = jean.waitForEvent('filechooser');
  await button(jean, 'Add or change your photo').click();
  await jean.getByText('Choose from library').click();
  await (await picker).setFiles('backend/assets/grace.jpg');
  await desk.fault({ match: 'PUT informal-workers/add-photo', action: 'fail', status: 500, times: 1 });
  await desk.fault({ match: 'PUT informal-workers/{id}', action: 'fail', status: 500, ms: 2000, times: 1 });
  const photoRefused = jean.waitForResponse(/add-photo$/);
  await button(jean, 'Save changes').click();
  await photoRefused;
  await jean.waitForTimeout(300);
  await expect(jean.getByLabel('Short bio')).not.toBeEditable({ timeout: 1 }); // the words are still on their way
  await expect(jean.getByRole('alert')).toBeVisible();
  await expect(jean.getByLabel('Short bio')).toHaveValue('Pipes, taps and tanks.');
  await button(jean, 'Save changes').click();
  await expect(jean.getByText('21 yr')).toBeVisible();

  await button(jean, 'Add').click();
  await button(jean, 'Service title').click();
  await expect(jean.getByRole('radio').first()).toHaveAccessibleName('Plumber');
  await jean.getByRole('radio', { name: 'Water heaters' }).click();
  await jean.getByLabel('Description').fill('A heater on the roof, connected.');
  await jean.getByText('Quote on visit', { exact: true }).last().click();
  await button(jean, 'Save service').click();
  await expect(button(jean, 'Edit Water heaters')).toBeVisible();
  await button(jean, 'Edit Leak repair').click();
  await button(jean, 'Delete').click();
  await jean
    .getByRole('alertdialog', { name: 'Delete service?' })
    .getByText('Delete', { exact: true })
    .click();
  await expect(button(jean, 'Edit Leak repair')).toBeHidden();

  const { id } = await held(jean, 'informal-workers/my-profile');
  const alice = await phoneOf('alice', { path: `/workers/${id}` });
  for (const page of [jean, alice]) {
    if (page === jean) await button(jean, 'Preview your public profile').click();
    await expect(shown(page, 'Pipes, taps and tanks.')).toBeVisible();
    await expect(shown(page, '21 yr')).toBeVisible();
    await expect(shown(page, 'A heater on the roof, connected.')).toBeVisible();
    await expect(shown(page, 'Leak repair')).toBeHidden();
  }
});
