import type { ListingSignals } from '@/core/worker/records';
import type { IconName } from '@/design/Icon';
import type { Translate } from '@/i18n/keys';

interface WorkerBadge {
  key: 'phone' | 'identity' | 'certs' | 'refs' | 'jobs' | 'repeat';
  label: string;
  icon?: IconName;
}

/** What speaks for a worker. */
export function buildWorkerBadges(signals: ListingSignals | undefined, t: Translate): WorkerBadge[] {
  if (!signals) return [];
  const badges: WorkerBadge[] = [];
  if (signals.phoneVerified)
    badges.push({ key: 'phone', label: t('worker.phoneVerified'), icon: 'check-circle-bold' });
  if (signals.identityStatus === 'APPROVED')
    badges.push({ key: 'identity', label: t('workers.badges.identity'), icon: 'check-circle-bold' });
  const counts = {
    certs: signals.certificationCount,
    refs: signals.referenceCount,
    jobs: signals.completedJobs,
    repeat: signals.repeatClients,
  };
  for (const key of ['certs', 'refs', 'jobs', 'repeat'] as const)
    if (counts[key] > 0) badges.push({ key, label: t(`workers.badges.${key}`, { count: counts[key] }) });
  return badges;
}
