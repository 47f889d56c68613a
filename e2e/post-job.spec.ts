import type { Page } from '@playwright/test';

import { button, expect, held, test } from './fixtures';

/** Earlier steps stay below the one in front. */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const press = (page: Page, name: string) => button(page, name).filter({ visible: true }).click();

const jobsOf = (page: Page): Promise<any[]> => held(page, 'informal-jobs/mine?per_page=50');

async function choose(page: Page, field: string, option: string) {
  await press(page, field);
  await page.getByRole('radio', { name: option, exact: true }).click();
  await expect(page.getByRole('radio').filter({ visible: true })).toHaveCount(0);
}

const TITLE = 'Repaint two bedrooms';
const DESCRIPTION = 'Walls and ceilings of two rooms, with the paint that is here.';

/** From the employer's home to the last step. */
async function writeJob(page: Page) {
  await press(page, 'Post a job');
  await page.getByLabel('What do you need done?').fill(TITLE);
  await page.getByLabel('Description').fill(DESCRIPTION);
  await choose(page, 'Category', 'Painter');
  await choose(page, 'Start date', 'Tomorrow');
  await page.getByLabel('Budget').fill('150000');
  await press(page, 'Continue');
  await choose(page, 'District', 'Gasabo');
  await choose(page, 'Estimated duration', '2–3 days');
  await press(page, 'Increase');
  await press(page, 'Continue');
  await expect(button(page, 'Post job')).toBeVisible();
}

test('a job whose answer is lost is posted once, and its open page follows the verdict', async ({
  phoneOf,
  desk,
}) => {
  const patrick = await phoneOf('patrick');
  await writeJob(patrick);
  await patrick.getByLabel('You provide: Something else…').fill('Paint'); // never "added"

  await desk.unreachable();
  await press(patrick, 'Post job');
  await expect(patrick.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();
  await desk.fault({ match: 'POST informal-jobs', action: 'swallow' });
  await press(patrick, 'Post job');
  await expect(button(patrick, 'Post job')).toBeEnabled();
  await desk.reachable();

  await press(patrick, 'Back');
  await press(patrick, 'Continue');
  await button(patrick, 'Post job').dblclick();
  await expect(shown(patrick, 'Job sent for review')).toBeVisible();
  const [job, ...others] = await jobsOf(patrick);
  expect(others).toEqual([]);
  expect(job).toMatchObject({ title: TITLE, budget: 150_000, teamSizeNeeded: 2, toolsProvided: ['Paint'] });

  await press(patrick, 'See my jobs');
  await patrick.getByRole('tab', { name: 'Home' }).click();
  await press(patrick, 'Post a job');
  await expect(patrick.getByLabel('What do you need done?')).toHaveValue('');
  await press(patrick, 'Close');

  await patrick.getByRole('button', { name: /^Job under review/ }).click();
  await expect(shown(patrick, 'In review')).toBeVisible();
  await desk.post(`local-jobs/${job.id}`, { moderationStatus: 'APPROVED' });
  await expect(shown(patrick, 'Open')).toBeVisible();
});

/** Opens the wizard's screen with a job that was written earlier. */
async function openWritten(page: Page, path = '/post-job/review') {
  const startDate = new Date(Date.now() + 86_400_000).toISOString();
  const where = { district: 'Gasabo', estimatedDuration: 'One day' };
  const draft = { title: TITLE, description: DESCRIPTION, categoryId: 1, startDate, ...where };
  await page.evaluate(
    (stored) => localStorage.setItem('norvelith.post-job-draft.v1', stored),
    JSON.stringify(draft),
  );
  await page.goto(path);
}

const isEmpty = async (page: Page) => {
  await press(page, 'Post a job');
  await expect(page.getByLabel('What do you need done?')).toHaveValue('');
};

/** Keeps the job on its way until the returned function is called. */
async function holdUp(page: Page) {
  let letGo = () => {};
  const gate = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(/informal-jobs$/, (route) => gate.then(() => route.continue()));
  return letGo;
}

test('a job that is left while it is sent arrives all the same, and a refusal tells why', async ({
  phoneOf,
  desk,
}) => {
  const patrick = await phoneOf('patrick');
  await openWritten(patrick);
  const letGo = await holdUp(patrick);
  await press(patrick, 'Post job');
  await press(patrick, 'Close');
  await expect(shown(patrick, 'Nothing posted yet')).toBeVisible();
  letGo();

  await patrick.getByRole('button', { name: /^Job under review/ }).click();
  await expect(shown(patrick, 'In review')).toBeVisible();
  const [job] = await jobsOf(patrick);
  const reason = 'Say how high the walls are.';
  await desk.post(`local-jobs/${job.id}`, { moderationStatus: 'REJECTED', reason });
  await expect(shown(patrick, reason)).toBeVisible();
  await press(patrick, 'Back');
  await isEmpty(patrick);
});

test('whichever step is open when the job fails or arrives tells so, and takes no changes before', async ({
  phoneOf,
  desk,
}) => {
  const patrick = await phoneOf('patrick');
  await openWritten(patrick);
  await desk.fault({ match: 'POST informal-jobs', action: 'fail', status: 500, ms: 1500, times: 1 });
  await press(patrick, 'Post job');
  await press(patrick, 'Back');
  await patrick.getByRole('alertdialog', { name: 'Post job' }).getByText('OK').click();
  await press(patrick, 'Continue');

  const letGo = await holdUp(patrick);
  await press(patrick, 'Post job');
  await press(patrick, 'Close');
  await press(patrick, 'Post a job');
  await expect(patrick.getByLabel('What do you need done?')).toHaveValue(TITLE);
  await expect(patrick.getByLabel('What do you need done?')).not.toBeEditable();
  letGo();
  await expect(shown(patrick, 'Job sent for review')).toBeVisible();
  await press(patrick, 'See my jobs');
  await patrick.getByRole('tab', { name: 'Home' }).click();
  await isEmpty(patrick);
});

test('a job that waits for a connection is taken back first, and posted as it is then', async ({
  phoneOf,
}) => {
  const patrick = await phoneOf('patrick');
  await writeJob(patrick);
  await patrick.context().setOffline(true);
  for (const way of ['Close', 'Back']) {
    await press(patrick, 'Post job');
    await expect(button(patrick, 'Post job')).toBeDisabled();
    await press(patrick, way);
    await expect(button(patrick, 'Post job')).toBeEnabled();
  }
  await press(patrick, 'Back');
  await press(patrick, 'Back');
  await patrick.getByLabel('Budget').fill('200000');
  await press(patrick, 'Continue');
  await press(patrick, 'Continue');
  await press(patrick, 'Post job');
  await patrick.context().setOffline(false);
  await expect(shown(patrick, 'Job sent for review')).toBeVisible();
  expect(await jobsOf(patrick)).toMatchObject([{ budget: 200_000 }]);
});

for (const hasArrived of [true, false])
  test(`the app ended while a job was sent: it ${hasArrived ? 'had' : 'had not'} arrived`, async ({
    phoneOf,
    desk,
  }) => {
    const patrick = await phoneOf('patrick');
    await openWritten(patrick);
    await desk.fault({ match: 'POST informal-jobs', action: hasArrived ? 'swallow' : 'drop', ms: 60_000 });
    await press(patrick, 'Post job');
    await expect.poll(async () => (await jobsOf(patrick)).length).toBe(hasArrived ? 1 : 0);
    await patrick.reload();
    await desk.reachable();
    if (!hasArrived) await press(patrick, 'Post job');
    await expect(shown(patrick, 'Job sent for review')).toBeVisible();
    expect(await jobsOf(patrick)).toHaveLength(1);
  });

test('another job written over one whose answer got lost is posted, too', async ({ phoneOf, desk }) => {
  const patrick = await phoneOf('patrick');
  await writeJob(patrick);
  await desk.fault({ match: 'POST informal-jobs', action: 'swallow' });
  await press(patrick, 'Post job');
  await expect(patrick.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();

  await press(patrick, 'Back');
  await press(patrick, 'Back');
  await patrick.getByLabel('What do you need done?').fill('Mend the garden wall');
  await press(patrick, 'Continue');
  await press(patrick, 'Continue');
  await press(patrick, 'Post job');
  const told = patrick.getByRole('alertdialog', { name: 'Job sent for review' });
  await expect(told).toContainText(TITLE);
  await told.getByText('Keep editing').click();
  await press(patrick, 'Post job');
  await expect(shown(patrick, 'Job sent for review')).toBeVisible();
  expect((await jobsOf(patrick)).map(({ title }) => title).sort()).toEqual(['Mend the garden wall', TITLE]);
});

test('a posted job is told as soon as the server has it, though the list of jobs can’t be loaded', async ({
  phoneOf,
  desk,
}) => {
  const patrick = await phoneOf('patrick');
  await desk.fault({ match: 'GET informal-jobs/mine', action: 'fail', status: 500 });
  await openWritten(patrick);
  await press(patrick, 'Post job');
  await expect(shown(patrick, 'Job sent for review')).toBeVisible();
});

test('a job that was changed after its answer got lost is told as sent, not sent again', async ({
  phoneOf,
  desk,
}) => {
  const patrick = await phoneOf('patrick');
  await openWritten(patrick);
  await desk.fault({ match: 'POST informal-jobs', action: 'swallow' });
  await press(patrick, 'Post job');
  await expect(patrick.getByText('We couldn’t reach Norvelith.')).toBeVisible();
  await desk.reachable();

  await button(patrick, 'Ladder').first().click();
  await press(patrick, 'Post job');
  await patrick.getByRole('alertdialog', { name: 'Job sent for review' }).getByText('See my jobs').click();
  await expect(shown(patrick, TITLE)).toBeVisible();
  expect(await jobsOf(patrick)).toHaveLength(1);
  await patrick.getByRole('tab', { name: 'Home' }).click();
  await isEmpty(patrick);
});

test('a draft waits on the phone until it is thrown away', async ({ phoneOf, desk }) => {
  const alice = await phoneOf('alice');
  const title = alice.getByLabel('What do you need done?');
  const answer = (name: string) => alice.getByRole('alertdialog').getByText(name, { exact: true }).click();

  await desk.fault({ match: 'GET categories/informal-work', action: 'fail', status: 403 });
  await press(alice, 'Post a job');
  await title.fill(TITLE);
  await press(alice, 'Category');
  await expect(alice.getByText('Something went wrong. Please try again.')).toBeVisible();
  await desk.reachable();
  await expect(alice.getByRole('dialog')).toBeVisible(); // it has slid in, and listens
  await alice.keyboard.press('Escape');
  await expect(alice.getByRole('dialog')).toBeHidden();
  await choose(alice, 'Category', 'Painter');
  await press(alice, 'Close');
  await answer('Leave');

  await alice.reload();
  await press(alice, 'Post a job');
  await expect(title).toHaveValue(TITLE);
  await expect(shown(alice, 'Painter')).toBeVisible();
  await press(alice, 'Close');
  await answer('Discard draft');
  await isEmpty(alice);
});

test('somebody else on the same phone finds no draft, and begins with a task', async ({ phoneOf, desk }) => {
  const phone = await phoneOf('alice');
  await openWritten(phone, '/settings');
  await press(phone, 'Sign out');
  await press(phone, 'I already have an account');
  await phone.getByLabel('Phone number').fill('0788 000 006');
  await press(phone, 'Send code');
  await expect(phone.getByText('Sent to +250788000006')).toBeVisible();
  await phone.getByLabel('Enter the code').fill(await desk.codeFor('+250788000006'));
  await phone.getByText('Post a task or local gig').click();
  await expect(phone.getByLabel('What do you need done?')).toHaveValue('');
  await press(phone, 'Close');
  await expect(shown(phone, 'Patrick')).toBeVisible();
});

test('from a posted job to a booked worker: each side follows the other', async ({ phoneOf, desk }) => {
  test.slow(); // a dozen screens of two people
  const patrick = await phoneOf('patrick');
  await openWritten(patrick);
  await press(patrick, 'Post job');
  await press(patrick, 'See my jobs');
  await patrick.getByRole('tab', { name: 'Home' }).click();
  const [job] = await jobsOf(patrick);
  await desk.post(`local-jobs/${job.id}`, { moderationStatus: 'APPROVED' });
  await expect(shown(patrick, 'Open').first()).toBeVisible();

  const grace = await phoneOf('grace');
  await grace.getByRole('tab', { name: 'Jobs' }).click();
  await press(grace, `Open ${TITLE}`);
  await press(grace, 'Apply for this job');
  await grace.getByLabel('Your proposal total').fill('140000');
  await press(grace, 'Send proposal');

  // Once read, the applicant is no longer new.
  await patrick.getByRole('button', { name: /^1 new applicant/ }).click();
  await expect(shown(patrick, 'RWF 140,000')).toBeVisible();
  await press(patrick, 'Back');
  await expect(shown(patrick, 'Your active jobs')).toBeVisible();
  await expect(patrick.getByRole('button', { name: /^1 new applicant/ })).toBeHidden();

  await press(patrick, TITLE);
  await patrick.getByRole('button', { name: /^Grace Umutoni/ }).click();
  await press(patrick, 'Book Grace');
  await patrick.getByLabel('Work location').fill('KG 7 Ave, Kacyiru');
  await press(patrick, 'Send booking request');
  await expect(patrick.getByText('Request sent to Grace')).toBeVisible();
  await patrick.goto(`/my-jobs/${job.id}`);
  await expect(shown(patrick, 'Open')).toBeVisible();

  await press(grace, 'Track my application');
  await grace.getByRole('button', { name: new RegExp(`${TITLE}.*Sent.*Open booking`) }).click();
  await press(grace, 'Accept booking');
  await expect(shown(patrick, 'In progress')).toBeVisible();
  await expect(shown(patrick, 'Accepted')).toBeVisible();
});
