import type { Notification } from '../src/data/notifications/records';
import { expect, test } from './fixtures';

for (const [locale, markAll, allRead, settings, messages] of [
  ['en', 'Mark all as read', 'You’re all caught up', 'Notification settings', 'Messages'],
  ['fr', 'Tout marquer comme lu', 'Vous êtes à jour', 'Paramètres de notification', 'Messages'],
  ['rw', 'Emeza ko byose byasomwe', 'Wasomye byose', 'Igenamiterere ry’imenyesha', 'Ubutumwa'],
] as const) {
  test(`a worker has read everything and wants no more about messages, in "${locale}"`, async ({
    phoneOf,
  }) => {
    const jean = await phoneOf('jean', { path: '/notifications', locale });
    await jean.getByRole('button', { name: markAll }).click();
    await expect(jean.getByText(allRead)).toBeVisible();
    await jean.getByRole('button', { name: settings }).click();
    const aboutMessages = jean.getByRole('switch', { name: messages, exact: true });
    const saved = jean.waitForResponse(
      (reply) => reply.request().method() === 'PUT' && reply.url().endsWith('/preferences'),
    );
    await aboutMessages.click();
    await saved;
    await jean.reload();
    await expect(aboutMessages).not.toBeChecked();
  });
}

test('a job seeker says when matches may come, and sees what could not be saved', async ({
  phoneOf,
  desk,
}) => {
  const claudine = await phoneOf('claudine', { path: '/settings/notifications' });
  const quietHours = claudine.getByRole('switch', { name: 'Quiet hours' });
  await claudine.getByRole('tab', { name: 'Weekly' }).click();
  await quietHours.click();
  await claudine.getByRole('button', { name: '07:00' }).click();
  await claudine.getByPlaceholder('Quiet hours end').fill('6:3');
  await claudine.getByRole('radio', { name: '06:30' }).click();
  await expect(claudine.getByRole('dialog')).toHaveCount(0); // while it slides away it still takes the presses
  await claudine.getByRole('button', { name: '22:00' }).click();
  await claudine.getByPlaceholder('Quiet hours start').fill('21:3');
  await claudine.getByRole('radio', { name: '21:30' }).click();
  await expect(claudine.getByRole('dialog')).toHaveCount(0);

  await desk.fault({ match: 'PUT notifications/preferences', action: 'drop' });
  await quietHours.click();
  await expect(claudine.getByText('We couldn’t reach Norvelith')).toBeVisible();
  await claudine.reload();
  await expect(claudine.getByRole('tab', { name: 'Weekly' })).toHaveAttribute('aria-selected', 'true');
  await expect(claudine.getByRole('button', { name: '21:30' })).toBeVisible();
  await expect(claudine.getByRole('button', { name: '06:30' })).toBeVisible();
});

const screensOf = {
  alice: { MESSAGE_THREAD: '/messages/', BOOKING: '/bookings/', LOCAL_JOB: '/my-jobs/' },
  jean: {
    MESSAGE_THREAD: '/messages/',
    BOOKING: '/bookings/',
    LOCAL_JOB: '/local-jobs/',
    WORKER_VERIFICATION: '/profile',
  },
  claudine: {
    MESSAGE_THREAD: '/messages/',
    APPLICATION: '/applications/',
    INTERVIEW: '/interviews/',
    PROFESSIONAL_JOB: '/jobs/',
  },
};

for (const account of ['alice', 'jean', 'claudine'] as const) {
  test(`each kind of notification that ${account} gets opens its screen, and is read`, async ({
    phoneOf,
  }) => {
    const phone = await phoneOf(account, { path: '/settings' });
    const reply = phone.waitForResponse(/notifications\?/);
    await phone.goto('/notifications');
    const { data } = (await (await reply).json()) as { data: Notification[] };
    for (const [type, screen] of Object.entries(screensOf[account])) {
      const { title, message, target, isRead } = data.find(
        (notification) => notification.target?.type === type,
      )!;
      const path = screen.endsWith('/') ? `${screen}${target!.id}` : screen;
      const isMarked = isRead || phone.waitForResponse(/mark-as-read/);
      await phone
        .getByRole('button', { name: `${title}. ${message}` })
        .first()
        .click();
      await expect(phone).toHaveURL(path);
      if (type === 'MESSAGE_THREAD') await expect(phone.getByRole('heading', { name: title })).toBeVisible();
      await isMarked;
      await phone.goto('/notifications');
    }
  });
}
