import { t } from '@/i18n/t';
import { addToDeviceCalendar } from '@/platform/calendar';

import { interview } from '../../../test/records';
import { saveToCalendar } from './save-to-calendar';

jest.mock('@/platform/calendar', () => ({ addToDeviceCalendar: jest.fn(async () => 'added') }));

test('the calendar gets an interview with its hours, its place and what the employer wrote', async () => {
  const times = { startTime: '2025-01-06T10:00:00Z', endTime: '2025-01-06T11:00:00Z' };
  const location = 'KG 7 Ave, Kacyiru';
  const comment = 'Bring your diploma.';
  await saveToCalendar(interview({ ...times, location, comment, hiringStage: { name: 'First talk' } }), t);
  const title = 'First talk · Accountant';
  expect(addToDeviceCalendar).toHaveBeenCalledWith({ ...times, title, location, notes: comment });
});
