import type { InformalApplicationStatus } from '@/data/applications/records';
import type { InformalJobStatus } from '@/data/local-jobs/records';
import type { StatusDisplay, StatusTone } from '@/design/StatusChip';
import type { Translate } from '@/i18n/keys';

export const informalApplicationStatus = (
  status: InformalApplicationStatus,
  t: Translate,
): StatusDisplay => ({
  label: t(`status.informalApplication.${status}`),
  tone: informalApplicationTones[status],
});

export const informalJobStatus = (status: InformalJobStatus, t: Translate): StatusDisplay => ({
  label: t(`status.informalJob.${status}`),
  tone: informalJobTones[status],
});

const informalApplicationTones: Record<InformalApplicationStatus, StatusTone> = {
  IN_REVIEW: 'info',
  SHORTLISTED: 'warning',
  ACCEPTED: 'success',
  REJECTED: 'error',
  WITHDRAWN: 'neutral',
};

const informalJobTones: Record<InformalJobStatus, StatusTone> = {
  PENDING: 'warning',
  OPEN: 'success',
  IN_PROGRESS: 'progress',
  COMPLETED: 'success',
  CANCELLED: 'neutral',
};
