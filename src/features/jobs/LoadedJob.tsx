import type { ReactNode } from 'react';

import { LoadedRecord } from '@/components/LoadedRecord';
import { useRecordId } from '@/core/links/params';
import { useJobQuery } from '@/data/jobs/queries';
import type { Job } from '@/data/jobs/records';
import { useTranslate } from '@/i18n/LocaleProvider';

import { JobDetailSkeleton } from './JobDetailSkeleton';

interface LoadedJobProps {
  onBack: () => void;
  /** In place of that of the job's page. */
  placeholder?: ReactNode;
  children: (job: Job, notice: ReactNode) => ReactNode;
}

/** The professional job of the screen's address. */
export function LoadedJob({ onBack, placeholder, children }: LoadedJobProps) {
  const t = useTranslate();
  const id = useRecordId();
  const page = { label: t('jobs.detail.loading'), backLabel: t('localJobs.detail.back'), onBack };
  return (
    <LoadedRecord
      id={id}
      query={useJobQuery(id)}
      placeholder={placeholder ?? <JobDetailSkeleton {...page} />}
      missing={t('jobs.detail.invalidLink')}
      onBack={onBack}
    >
      {children}
    </LoadedRecord>
  );
}
