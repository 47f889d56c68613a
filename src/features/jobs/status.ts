import type {
  ApplicationStatus,
  InformalApplicationStatus,
  InterviewStatus,
} from '@/data/applications/records';
import type { BookingStatus } from '@/data/bookings/records';
import type { InformalJobStatus } from '@/data/local-jobs/records';
import type { StatusTone } from '@/design/StatusChip';
import type { Translate } from '@/i18n/keys';

/** How a status is shown. One that this version of the app doesn't know has no tone, and its key as the label. */
export interface StatusDisplay {
  label: string;
  tone?: StatusTone;
}

export const applicationStatus = (status: ApplicationStatus, t: Translate): StatusDisplay => ({
  label: t(`status.application.${status}`),
  tone: applicationTones[status],
});

export const informalApplicationStatus = (
  status: InformalApplicationStatus,
  t: Translate,
): StatusDisplay => ({
  label: t(`status.informalApplication.${status}`),
  tone: informalApplicationTones[status],
});

export const bookingStatus = (status: BookingStatus, t: Translate): StatusDisplay => ({
  label: t(`status.booking.${status}`),
  tone: bookingTones[status],
});

export const interviewStatus = (status: InterviewStatus, t: Translate): StatusDisplay => ({
  label: t(`status.interview.${status}`),
  tone: interviewTones[status],
});

export const informalJobStatus = (status: InformalJobStatus, t: Translate): StatusDisplay => ({
  label: t(`status.informalJob.${status}`),
  tone: informalJobTones[status],
});

/** Nothing more happens to the work itself: lists show it dimmed. */
export const isBookingOver = (status: BookingStatus) =>
  status === 'COMPLETED' || status === 'CANCELLED' || status === 'DECLINED' || status === 'EXPIRED';

/** A booking that runs its normal course. */
export const BOOKING_LIFECYCLE = [
  'PENDING',
  'ACCEPTED',
  'IN_PROGRESS',
  'AWAITING_CONFIRMATION',
  'COMPLETED',
] as const satisfies BookingStatus[];

export interface LifecycleStep {
  label: string;
  state: 'done' | 'current' | 'upcoming';
}

/** The steps of a booking. One that left its normal course has all of them before it. */
export function bookingLifecycleSteps(status: BookingStatus, t: Translate, paid = false): LifecycleStep[] {
  const reached = BOOKING_LIFECYCLE.findIndex((step) => step === status);
  return BOOKING_LIFECYCLE.map((step, index) => ({
    label: t(`status.lifecycle.${step === 'COMPLETED' && paid ? 'PAID' : step}`),
    state: index < reached ? 'done' : index === reached ? 'current' : 'upcoming',
  }));
}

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

const informalApplicationTones: Record<InformalApplicationStatus, StatusTone> = {
  IN_REVIEW: 'info',
  SHORTLISTED: 'warning',
  ACCEPTED: 'success',
  REJECTED: 'error',
  WITHDRAWN: 'neutral',
};

const bookingTones: Record<BookingStatus, StatusTone> = {
  PENDING: 'warning',
  ACCEPTED: 'progress',
  DECLINED: 'error',
  IN_PROGRESS: 'progress',
  AWAITING_CONFIRMATION: 'warning',
  COMPLETED: 'success',
  CANCELLED: 'neutral',
  DISPUTED: 'error',
  EXPIRED: 'neutral',
};

const interviewTones: Record<InterviewStatus, StatusTone> = {
  PROPOSED: 'warning',
  SCHEDULED: 'progress',
  ACCEPTED: 'success',
  COMPLETED: 'success',
  CANCELLED: 'neutral',
};

const informalJobTones: Record<InformalJobStatus, StatusTone> = {
  PENDING: 'warning',
  OPEN: 'success',
  IN_PROGRESS: 'progress',
  COMPLETED: 'success',
  CANCELLED: 'neutral',
};
