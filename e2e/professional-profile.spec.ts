import { button, expect, held, test } from './fixtures';

test('what a job seeker changes in the profile is changed, and nothing else', async ({ phoneOf, desk }) => {
  const page = await phoneOf('claudine', { path: '/profile' });
  const saved = () => held(page, 'profiles/mine');
  const before = await saved();

  await page.getByRole('button', { name: /^Bachelor, Finance/ }).click();
  await page.getByLabel('End year').fill('2017');
  await page.getByLabel('What you studied').fill('Accounts and taxes.');
  await button(page, 'Save qualification').click();
  await expect(page.getByText('2012 — 2017')).toBeVisible();
  expect((await saved()).educations).toEqual([
    { ...before.educations[0], endYear: '2017', description: 'Accounts and taxes.' },
  ]);
  await page.getByRole('button', { name: /^Bachelor, Finance/ }).click();
  await button(page, 'Remove this qualification').click();
  await page.getByRole('alertdialog').getByText('Delete', { exact: true }).click();
  await expect(page.getByText('2012 — 2017')).toBeHidden();
  expect((await saved()).educations).toBeUndefined();

  await button(page, 'Edit profile').click();
  await button(page, 'Add or change your photo').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('alertdialog').getByText('Choose from library').click();
  await (await chooser).setFiles('backend/assets/diane.jpg');
  await button(page, 'Save').click();
  await expect(page.getByLabel('About you')).toBeHidden();
  const { photo, bio } = await saved();
  expect(photo).not.toBe(before.photo);
  expect(bio).toBe(before.bio);

  // No language can be taken out: a second one isn't added unasked when the first has arrived after all.
  await button(page, 'Add a language').click();
  await button(page, 'Swahili').click();
  await button(page, 'Advanced').click();
  await desk.fault({ match: 'PUT profiles/{id}/languages', action: 'swallow' });
  await button(page, 'Add language').click();
  await expect(page.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  await button(page, 'Lingala').click();
  await button(page, 'Add language').click();
  await expect(page.getByRole('alertdialog', { name: '1 added' })).toContainText('Swahili · Advanced');
  const languages = (await saved()).languages.map(({ language, level }: any) => `${language.name} ${level}`);
  expect(languages.slice(3)).toEqual(['Swahili ADVANCED']);
});
