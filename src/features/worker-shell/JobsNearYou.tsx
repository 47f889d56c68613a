import type { ReactElement } from 'react';

import { LocalJobCardSkeleton } from '@/components/list-skeletons';
import { SectionHeader } from '@/components/SectionHeader';
import { goToTab } from '@/core/links/links';
import type { GigMatchSummary, InformalJob } from '@/data/local-jobs/records';
import { EmptyState } from '@/design/EmptyState';
import { hasProposalOf } from '@/features/local-jobs/local-job';
import { LocalJobCard } from '@/features/local-jobs/LocalJobCard';
import { useTranslate } from '@/i18n/LocaleProvider';

interface JobsNearYouProps {
  /** Absent while they load, and when they never could be. */
  jobs: InformalJob[] | undefined;
  isLoading: boolean;
  matches: GigMatchSummary | undefined;
  workerId: number | undefined;
  /** Stands above the jobs when something could not be loaded. */
  failure: ReactElement | undefined;
}

/** Two open jobs: those that suit the worker first, and those that the worker has answered already last. */
export function JobsNearYou({ jobs = [], isLoading, matches, workerId, failure }: JobsNearYouProps) {
  const t = useTranslate();
  const suits = ({ id }: InformalJob) => !!matches?.matches.some((match) => match.id === id);
  const isAnswered = (job: InformalJob) => hasProposalOf(job, workerId);
  const chosen = [...jobs]
    .sort((a, b) => Number(isAnswered(a)) - Number(isAnswered(b)) || Number(suits(b)) - Number(suits(a)))
    .slice(0, 2);
  return (
    <>
      <SectionHeader
        title={t('home.jobsNearYou')}
        actionLabel={t('common.seeAll')}
        onAction={() => goToTab('/(worker)/discover')}
      />
      {isLoading && <LocalJobCardSkeleton count={2} label={t('home.loadingJobs')} />}
      {failure}
      {chosen.map((job) => (
        <LocalJobCard key={job.id} job={job} variant="home" goodMatch={suits(job)} />
      ))}
      {!isLoading && !failure && !chosen.length && (
        <EmptyState icon="magnifer-linear" title={t('home.noJobs.title')} message={t('home.noJobs.body')} />
      )}
    </>
  );
}
