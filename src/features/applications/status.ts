import type { ApplicationStatus, InterviewStatus } from '@/data/applications/records';
import type { StatusDisplay, StatusTone } from '@/design/StatusChip';
import type { Translate } from '@/i18n/keys';

export const applicationStatus = (status: ApplicationStatus, t: Translate): StatusDisplay => ({
  label: t(`status.application.${status}`),
  tone: applicationTones[status],
});

export const interviewStatus = (status: InterviewStatus, t: Translate): StatusDisplay => ({
  label: t(`status.interview.${status}`),
  tone: interviewTones[status],
});

const applicationTones: Record<ApplicationStatus, StatusTone> = {
  IN_REVIEW: 'info',
  SHORTLISTED: 'warning',
  IN_HIRING_PROCESS: 'progress',
  INTERVIEW_PROPOSED: 'warning',
  INTERVIEW_SCHEDULED: 'progress',
  ASSESSMENT_PENDING: 'warning',
  ASSESSMENT_COMPLETED: 'progress',
  REFERENCE_CHECK_PENDING: 'warning',
  REFERENCE_CHECK_COMPLETED: 'progress',
  OFFER_PENDING: 'warning',
  OFFER_MADE: 'success',
  HIRED: 'success',
  REJECTED: 'error',
};

const interviewTones: Record<InterviewStatus, StatusTone> = {
  PROPOSED: 'warning',
  SCHEDULED: 'progress',
  ACCEPTED: 'success',
  COMPLETED: 'success',
  CANCELLED: 'neutral',
};
