import type { InformalJob } from '@/data/local-jobs/records';
import type { StatusDisplay } from '@/design/StatusChip';
import type { Translate } from '@/i18n/keys';

/** How an employer's own job stands. Its review comes first: nobody sees a job before it is approved. */
export function employerJobStatus(
  { moderationStatus, status }: Pick<InformalJob, 'moderationStatus' | 'status'>,
  t: Translate,
): StatusDisplay {
  if (moderationStatus === 'PENDING') return { label: t('employer.jobStatus.PENDING'), tone: 'warning' };
  if (moderationStatus === 'REJECTED') return { label: t('employer.jobStatus.REJECTED'), tone: 'error' };
  switch (status) {
    case 'OPEN':
      return { label: t('employer.jobStatus.OPEN'), tone: 'success' };
    case 'IN_PROGRESS':
      return { label: t('employer.jobStatus.IN_PROGRESS'), tone: 'progress' };
    case 'COMPLETED':
    case 'CANCELLED':
      return { label: t(`employer.jobStatus.${status}`), tone: 'neutral' };
    default:
      return { label: t('employer.jobStatus.APPROVED'), tone: 'info' };
  }
}
