import { HeroCard } from '@/components/HeroCard';
import { HeroCardSkeleton } from '@/components/skeleton-cards';
import { goToTab, router } from '@/core/links/links';
import type { JobSeekerDashboard } from '@/data/dashboards/records';
import { LoadingRegion } from '@/design/LoadingRegion';
import { interviewMode } from '@/features/applications/interview';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

interface NextInterviewCardProps {
  /** Null when there is none, absent while nobody knows. */
  interview: JobSeekerDashboard['nextInterview'] | undefined;
  hasFailed: boolean;
}

/** Leads the job seeker's day: to the next interview, or on to jobs when there is none. */
export function NextInterviewCard({ interview, hasFailed }: NextInterviewCardProps) {
  const t = useTranslate();
  const { formatCountdown } = useFormat();
  if (interview) {
    const { id, job, startTime, type } = interview;
    const when = formatCountdown(startTime);
    return (
      <HeroCard
        eyebrow={t('dashboard.hero.soon')}
        headline={t('dashboard.hero.headline', {
          who: job.company?.name || job.title,
          when: when || t('dashboard.hero.comingUp'),
        })}
        caption={[job.title, when, interviewMode(type, t)].filter(Boolean).join(' · ')}
        actionLabel={t('dashboard.hero.prep')}
        accessibilityLabel={t('dashboard.hero.open', { title: job.title })}
        onPress={() => router.navigate(`/interviews/${id}`)}
      />
    );
  }
  if (interview === undefined && hasFailed) return <HeroCard headline={t('common.loadFailed')} />;
  if (interview === undefined) {
    return (
      <LoadingRegion>
        <HeroCardSkeleton action />
      </LoadingRegion>
    );
  }
  return (
    <HeroCard
      eyebrow={t('dashboard.hero.nothing')}
      headline={t('dashboard.hero.none')}
      caption={t('dashboard.hero.noneCaption')}
      actionLabel={t('dashboard.hero.findJobs')}
      accessibilityLabel={t('dashboard.hero.findJobs')}
      onPress={() => goToTab('/(worker)/discover')}
    />
  );
}
