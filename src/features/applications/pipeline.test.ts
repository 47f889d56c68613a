import type { ApplicationStatus, HiringStageType } from '@/data/applications/records';
import type { AttentionKind } from '@/data/dashboards/records';
import { t } from '@/i18n/t';

import { actionSummary, applicationSteps, interviewCaption, isArchived, weekDelta } from './pipeline';

test.each<[string, string | undefined, string | undefined]>([
  ['IN_REVIEW', undefined, 'Applied'],
  ['IN_REVIEW', 'TECHNICAL_INTERVIEW', 'Interview'],
  ['OFFER_PENDING', 'RESUME_SCREENING', 'Screening'],
  ['HIRED', 'OFFER', 'Hired'],
  ['REJECTED', 'OFFER', undefined],
  // From a newer server.
  ['SHORTLISTED', 'PANEL', 'Screening'],
  ['ON_HOLD', 'PANEL', undefined],
  ['ON_HOLD', 'OFFER', 'Offer'],
])('%s in the stage %s stands at "%s"', (status, stage, label) => {
  const steps = applicationSteps(status as ApplicationStatus, stage as HiringStageType, t);
  const reached = steps.findIndex(({ state }) => state === 'current');
  expect(steps[reached]?.label).toBe(label);
  expect(steps.map(({ state }) => state)).toEqual(
    steps.map((_, index) => (index < reached ? 'done' : index === reached ? 'current' : 'upcoming')),
  );
  expect(isArchived(status as ApplicationStatus)).toBe(status === 'REJECTED');
});

test.each<[AttentionKind[], string | undefined]>([
  [['FOLLOW_UP', 'AWAITING', 'ASSESSMENT_DUE', 'FOLLOW_UP'], 'Worth a follow-up and assessment due'],
  [
    ['ASSESSMENT_DUE', 'INTERVIEW_CONFIRM', 'OFFER_RESPONSE'],
    'Assessment due, confirm interview and respond to offer',
  ],
  [['INTERVIEW_UPCOMING', 'AWAITING'], undefined],
  [[], undefined],
])('of %j one has to see to "%s"', (kinds, summary) => {
  expect(actionSummary(kinds, t)).toBe(summary);
});

test('a week is compared with the last one, an interview with the clock', () => {
  expect([weekDelta(12, 12), weekDelta(7, 10), weekDelta(10, 7)]).toEqual([
    null,
    { delta: -3, up: false },
    { delta: 3, up: true },
  ]);
  const next = { id: 1, startTime: '2025-01-06T13:00:00Z', type: 'virtual', job: { title: 'Accountant' } };
  const now = new Date('2025-01-06T10:00:00Z');
  expect([
    interviewCaption(next, now),
    interviewCaption({ ...next, startTime: '' }, now),
    interviewCaption(null),
  ]).toEqual(['Accountant · in 3 hours', 'Accountant', undefined]);
});
