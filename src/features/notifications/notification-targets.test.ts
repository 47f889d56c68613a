import type { SeekerMode } from '@/core/session/records';
import type { NotificationTargetType } from '@/data/notifications/records';

import { notificationHref, parsePushPayload } from './notification-targets';

const push = (changes: object) => ({ schemaVersion: 1, target: { type: 'BOOKING', id: 42 }, ...changes });

test.each([
  ['a whole payload', push({ notificationId: 7, category: 'bookings' })],
  ['a target without id', push({ target: { type: 'NOTIFICATIONS' } })],
])('%s is read as it is', (_what, payload) => {
  expect(parsePushPayload({ ...payload, more: 1 })).toEqual(payload);
});

test.each([0, -3, 7.5, '7', null])('an id of %j is left out', (id) => {
  expect(parsePushPayload(push({ notificationId: id, target: { type: 'BOOKING', id } }))).toEqual(
    push({ target: { type: 'BOOKING' } }),
  );
});

test.each([
  undefined,
  'text',
  push({ schemaVersion: '1' }),
  push({ schemaVersion: 2 }),
  push({ target: undefined }),
  push({ target: { type: 'toString' } }),
])('%j is no payload', (data) => {
  expect(parsePushPayload(data)).toBeNull();
});

test.each<
  [NotificationTargetType, localWorker: string | null, jobSeeker: string | null, employer: string | null]
>([
  ['MESSAGE_THREAD', '/messages/9', '/messages/9', '/messages/9'],
  ['BOOKING', '/bookings/9', '/bookings/9', '/bookings/9'],
  ['LOCAL_JOB', '/local-jobs/9', '/settings/work-mode', '/my-jobs/9'],
  ['PROFESSIONAL_JOB', '/settings/work-mode', '/jobs/9', null],
  ['APPLICATION', '/applications/9', '/applications/9', null],
  ['INTERVIEW', '/interviews/9', '/interviews/9', null],
  ['NOTIFICATIONS', '/notifications', '/notifications', '/notifications'],
  ['WORKER_VERIFICATION', '/(worker)/profile', '/settings/work-mode', null],
])('%s leads a local worker to %s, a job seeker to %s, an employer to %s', (type, ...expected) => {
  const worker = (seekerMode: SeekerMode | null) => ({ shell: 'worker', seekerMode }) as const;
  const people = [worker('INFORMAL'), worker(null), { shell: 'employer', seekerMode: null }] as const;
  expect(people.map((person) => notificationHref({ type, id: 9 }, person))).toEqual(expected);

  const needsNoId = type === 'NOTIFICATIONS' || type === 'WORKER_VERIFICATION';
  expect(notificationHref({ type }, people[0])).toBe(needsNoId ? expected[0] : null);
  expect(notificationHref({ type, id: 9 }, { shell: null, seekerMode: null })).toBeNull();
});
