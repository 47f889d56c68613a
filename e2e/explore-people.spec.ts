import { button, expect, test } from './fixtures';

test('a guest meets the people, who stand still when less motion is asked for, and joins them', async ({
  page,
  desk,
}) => {
  await page.goto('/');
  await expect(button(page, '59 Profiles')).toBeVisible();
  await desk.fault({ match: '*', action: 'fail', status: 403 });
  await button(page, '59 Profiles').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await desk.reachable();
  const wall = page.getByRole('img', { name: 'Profiles of people on NorvElith' });
  const tops = page.evaluate(
    () =>
      new Promise<number[]>((resolve) => {
        const found: number[] = [];
        const look = () => {
          const strip = document.querySelector('[aria-label^="Profiles of people"] > * > *');
          if (strip) found.push(strip.getBoundingClientRect().top);
          if (found.length < 20) requestAnimationFrame(look);
          else resolve(found);
        };
        look();
      }),
  );
  await button(page, 'Try again').click();
  // Nobody flashes by before the wall knows how far it has to go: it only ever moves on.
  expect(await tops).toEqual([...(await tops)].sort((one, other) => other - one));

  await expect(page.getByText('59 profiles')).toBeVisible();
  const places = () =>
    wall.evaluate((element) =>
      [...element.children].map(({ firstElementChild: strip }) => strip!.getBoundingClientRect().top),
    );
  const first = await places();
  await expect.poll(async () => (await places()).every((top, column) => top !== first[column])).toBe(true);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect.poll(places).toEqual([0, 0, 0]);

  await button(page, 'Create my profile').click();
  await expect(page.getByText('Choose your language')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'I already have an account').filter({ visible: true }).click();
  await expect(page.getByLabel('Phone number')).toBeVisible();
});
