import type { ApplicationStatus } from '@/data/applications/records';
import { t } from '@/i18n/t';

import { application, interview } from '../../../test/records';
import { featuredApplication, trackingSummary } from './tracking';

test.each([
  ['nothing without applications', [], null, null],
  [
    'the next interview',
    ['SHORTLISTED 2025-02-02', 'SHORTLISTED 2025-01-01', 'SHORTLISTED 2025-02-01'],
    3,
    '3 active',
  ],
  [
    'an offer before an interview that is over',
    ['SHORTLISTED 2025-01-01', 'OFFER_MADE'],
    2,
    '2 active · 1 offer',
  ],
  [
    'an interview without a time after the others',
    ['SHORTLISTED soon', 'SHORTLISTED 2025-02-01'],
    2,
    '2 active',
  ],
  [
    'an interview without a time before an offer',
    ['OFFER_MADE', 'SHORTLISTED soon'],
    2,
    '2 active · 1 offer',
  ],
  ['no interview of a closed application', ['REJECTED 2025-02-01', 'HIRED'], null, '0 active'],
  ['the first of two offers', ['IN_REVIEW', 'OFFER_MADE', 'OFFER_MADE'], 2, '3 active · 2 offers'],
])('%s leads the list', (_case, rows, featured, summary) => {
  const applications = rows.map((text, index) => {
    const [status, startTime] = text.split(' ');
    const interviews = startTime ? [interview({ startTime, endTime: startTime })] : [];
    return application({ id: index + 1, status: status as ApplicationStatus, interviews });
  });
  expect(featuredApplication(applications, Date.parse('2025-01-15'))?.id ?? null).toBe(featured);
  expect(trackingSummary(applications, t)).toBe(summary);
});
