import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

const jobNamed = async (page: Page, title: string) => {
  const jobs = await held(page, `jobs/all?limit=50&status=OPEN&search=${encodeURIComponent(title)}`);
  return `/jobs/${jobs.find((job: any) => job.title === title).id}`;
};
const choose = async (page: Page, ...options: string[]) => {
  for (const name of options) await page.getByRole('radio', { name }).click();
};
const alert = (page: Page) => page.getByRole('alertdialog');

test('wrong answers close a job for good, and the form and the job say so', async ({ phoneOf, desk }) => {
  const claudine = await phoneOf('claudine');
  const job = await jobNamed(claudine, 'Senior accountant');
  await desk.fault({ match: 'GET profiles/mine', action: 'fail', status: 500 });
  await claudine.goto(`${job}/apply`);
  await expect(claudine.getByText('We couldn’t load this')).toBeVisible(); // she has a profile all the same
  await desk.reachable();
  await button(claudine, 'Try again').click();
  await choose(claudine, 'Not yet', 'Only one of the two');
  await expect(claudine.getByText('2 of 3 questions answered')).toBeVisible();
  await expect(button(claudine, 'Review & submit')).toBeDisabled();
  await choose(claudine, 'Within a month', 'In half a year or later');
  await button(claudine, 'Review & submit').click();
  await button(claudine, 'Go back').click();
  await button(claudine, 'Review & submit').click();
  await desk.fault({ match: 'POST applications', action: 'swallow' }); // they count, though no answer comes
  await button(claudine, 'Submit answers').click();

  await expect(claudine.getByText('You scored 0% on this employer').last()).toBeVisible();
  await expect(claudine.getByText('That wasn’t saved')).toBeHidden();
  await expect(claudine.getByRole('radio', { name: 'Not yet' })).toBeChecked();
  await button(claudine, 'Back to job').click();
  await expect(button(claudine, 'Not available')).toBeDisabled();
});

test('an application arrives once, whatever happens on its way, and is then followed', async ({
  phoneOf,
  desk,
}) => {
  const yves = await phoneOf('yves');
  await yves.getByRole('tab', { name: 'Apps' }).click();
  await expect(yves.getByText('No applications yet')).toBeVisible();

  await yves.getByRole('tab', { name: 'Home' }).click();
  await button(yves, 'Mobile app developer at Isoko Digital. 100 percent match').click();
  await button(yves, 'Apply now').click();
  await choose(yves, 'Yes, for two years or more', 'Kinyarwanda and English', 'Within a month');
  await yves.getByLabel('Cover note').fill('My apps are small and quick.');
  await button(yves, 'Edit').click(); // of the profile
  await expect(yves).toHaveURL(/profile/);
  await yves.goBack();
  await expect(yves.getByLabel('Cover note')).toHaveValue('My apps are small and quick.');

  await desk.fault({ match: 'POST applications', action: 'swallow' }); // it arrives; its answer does not
  await button(yves, 'Review & submit').click();
  await button(yves, 'Submit answers').click();
  await expect(yves.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  await button(yves, 'Review & submit').click();
  await button(yves, 'Submit answers').dblclick();

  await expect(yves.getByText('Application sent!')).toBeVisible();
  await expect(yves.getByText('Isoko Digital has your application for Mobile app developer.')).toBeVisible();
  await yves.goBack();
  await expect(button(yves, 'Apply now')).toBeVisible(); // the job, not its form
  await yves.goForward();
  await button(yves, 'Track my application').click();
  await expect(yves.getByText('1 active')).toBeVisible();
  await expect(button(yves, 'Mobile app developer. In review')).toBeVisible();
  expect(await held(yves, 'applications/mine')).toHaveLength(1);

  await button(yves, 'Mobile app developer. In review').click();
  const application = yves.url();
  await button(yves, 'Open the Mobile app developer posting').click();
  await button(yves, 'Apply now').click();
  await expect(yves).toHaveURL(application);
  await desk.fault({ match: 'GET applications/mine', action: 'delay', ms: 2000 });
  await yves.goto(`${await jobNamed(yves, 'Mobile app developer')}/apply`);
  await expect(yves).toHaveURL(application);
});

test('what the employer does shows on the open screens, from the interview to the offer', async ({
  phoneOf,
  desk,
}) => {
  const claudine = await phoneOf('claudine');
  const applications = await held(claudine, 'applications/mine');
  const { id } = applications.find(({ status }: any) => status === 'IN_REVIEW');
  const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString();
  await claudine.getByRole('tab', { name: 'Apps' }).click();
  await expect(button(claudine, 'Accountant. In review')).toBeVisible();

  await desk.post(`applications/${id}/interviews`, {
    type: 'virtual',
    startTime: hours(3),
    endTime: hours(4),
    location: 'https://meet.google.com/abc-defg',
    stageName: 'First talk',
  });
  await expect(button(claudine, 'Accountant. Interview proposed')).toBeVisible();
  await claudine.getByRole('button', { name: 'First talk · ' }).click();
  await button(claudine, 'Add to calendar').click();
  await expect(alert(claudine)).toContainText('Couldn’t add it'); // a browser has none
  await alert(claudine).getByText('OK').click();

  await desk.fault({ match: 'PUT interviews/accept/{id}', action: 'fail', status: 409, times: 1 });
  await button(claudine, 'Confirm attendance').click();
  await expect(alert(claudine)).toContainText('Couldn’t confirm');
  await alert(claudine).getByText('OK').click();
  await desk.fault({ match: 'PUT interviews/accept/{id}', action: 'swallow' });
  await button(claudine, 'Confirm attendance').click();
  await expect(button(claudine, 'Attendance confirmed')).toBeDisabled();
  await expect(claudine.getByText('This interview was cancelled')).toBeHidden();
  await expect(alert(claudine)).toBeHidden();
  await button(claudine, 'Back to applications').click();
  await expect(claudine.getByText('Video call · starts in 3 hours')).toBeVisible();

  await button(claudine, 'Accountant. Interview scheduled').click();
  await expect(claudine.getByLabel('Stage Interview')).toBeVisible();
  const { interviews } = await held(claudine, `applications/${id}`);
  await claudine.getByRole('button', { name: 'First talk · ' }).filter({ visible: true }).click();
  await expect(button(claudine, 'Join meeting')).toBeVisible();
  await desk.post(`interviews/${interviews[0].id}`, { status: 'CANCELLED' });
  await expect(claudine.getByText('This interview was cancelled').filter({ visible: true })).toBeVisible();
  for (const name of ['Join meeting', 'Add to calendar']) await expect(button(claudine, name)).toBeHidden();
  await button(claudine, 'Back to applications').filter({ visible: true }).click();
  await expect(claudine.getByText('Interview scheduled').filter({ visible: true })).toBeHidden();
  await desk.post(`applications/${id}`, { status: 'OFFER_MADE' });
  await expect(claudine.getByLabel('Stage Offer')).toBeVisible();
  await button(claudine, 'Offer received').filter({ visible: true }).click();
  await expect(claudine.getByRole('heading', { name: 'Umusozi Coffee' })).toBeVisible(); // the chat
});
