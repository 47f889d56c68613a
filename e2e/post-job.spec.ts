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
  expect(job).toMatchObject({ title: TITLE, budget: 150_000, toolsProvided: ['Paint'] });

  await patrick.goBack();
  await expect(shown(patrick, 'Post a job')).toBeVisible();
  await press(patrick, 'Post a job');
  await expect(patrick.getByLabel('What do you need done?')).toHaveValue('');
  await press(patrick, 'Close');

  await patrick.getByRole('button', { name: /^Job under review/ }).click();
  await expect(shown(patrick, 'In review')).toBeVisible();
  await desk.post(`local-jobs/${job.id}`, { moderationStatus: 'APPROVED' });
  await expect(shown(patrick, 'Open')).toBeVisible();
});
