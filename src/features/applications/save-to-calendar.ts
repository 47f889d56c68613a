import type { InterviewWithJob } from '@/data/applications/records';
import type { Translate } from '@/i18n/keys';
import { showAlert } from '@/platform/alert';
import { addToDeviceCalendar } from '@/platform/calendar';

let isBusy = false;

/** Puts an interview into the phone's calendar, once for two quick presses, and says what came of it. */
export async function saveToCalendar(
  { hiringStage, application, startTime, endTime, location, comment }: InterviewWithJob,
  t: Translate,
) {
  if (isBusy) return;
  isBusy = true;
  const name = hiringStage?.name?.trim() || t('interviews.detail.interview');
  const title = `${name} · ${application.job.title}`;
  const result = await addToDeviceCalendar({ title, startTime, endTime, location, notes: comment });
  setTimeout(() => (isBusy = false), 600); // a slow phone draws the alert later than a finger presses again
  showAlert(t(outcomes[result].title), t(outcomes[result].body));
}

const outcomes = {
  added: { title: 'interviews.calendar.added', body: 'interviews.calendar.addedBody' },
  denied: { title: 'interviews.calendar.deniedTitle', body: 'interviews.calendar.deniedBody' },
  unavailable: { title: 'interviews.calendar.failedTitle', body: 'interviews.calendar.failedBody' },
} as const;
