import type { ReactNode } from 'react';

import { LoadedRecord } from '@/components/LoadedRecord';
import { useRecordId } from '@/core/links/params';
import { useInformalJobQuery } from '@/data/local-jobs/queries';
import type { InformalJob } from '@/data/local-jobs/records';
import { useTranslate } from '@/i18n/LocaleProvider';

import { LocalJobDetailSkeleton } from './LocalJobDetailSkeleton';

interface LoadedLocalJobProps {
  onBack: () => void;
  /** In place of that of the job's page. */
  placeholder?: ReactNode;
  children: (job: InformalJob, notice: ReactNode) => ReactNode;
}

/** The local job of the screen's address. */
export function LoadedLocalJob({ onBack, placeholder, children }: LoadedLocalJobProps) {
  const t = useTranslate();
  const id = useRecordId();
  const page = { label: t('localJobs.detail.loading'), backLabel: t('localJobs.detail.back'), onBack };
  return (
    <LoadedRecord
      id={id}
      query={useInformalJobQuery(id)}
      placeholder={placeholder ?? <LocalJobDetailSkeleton {...page} />}
      missing={t('jobs.detail.invalidLink')}
      onBack={onBack}
    >
      {children}
    </LoadedRecord>
  );
}
