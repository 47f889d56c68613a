import type { CalendarResult, InterviewEventInput } from './calendar';

/** A browser has no calendar of its own. */
export const addToDeviceCalendar = async (_input: InterviewEventInput): Promise<CalendarResult> =>
  'unavailable';
