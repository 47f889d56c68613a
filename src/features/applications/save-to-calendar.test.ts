import { t } from '@/i18n/t';
import { addToDeviceCalendar } from '@/platform/calendar';

import { interview } from '../../../test/records';
import { saveToCalendar } from './save-to-calendar';

jest.mock('@/platform/calendar', () => ({ addToDeviceCalendar: jest.fn(async () => 'added') }));

test('the calendar gets an interview once, with its hours, its place and what the employer wrote', async () => {
  const times = { startTime: '2025-01-06T10:00:00Z', endTime: '2025-01-06T11:00:00Z' };
  const location = 'KG 7 Ave, Kacyiru';
  const comment = 'Bring your diploma.';
  const save = () =>
    saveToCalendar(interview({ ...times, location, comment, hiringStage: { name: 'First talk' } }), t);
  await Promise.all([save(), save()]);
  await save(); // before anybody can have read what came of it
  const title = 'First talk · Accountant';
  expect(jest.mocked(addToDeviceCalendar).mock.calls).toEqual([
    [{ ...times, title, location, notes: comment }],
  ]);
});
