import { FailedScreen } from '@/components/FailedScreen';
import { LoadFailed } from '@/components/LoadFailed';
import { ApplySkeleton } from '@/components/screen-skeletons';
import { goBackOr, Redirect, router } from '@/core/links/links';
import { useRecordId } from '@/core/links/params';
import { useSession } from '@/core/session/useSession';
import { useProfessionalProfileQuery } from '@/data/professional-profile/queries';
import { StateBlock } from '@/design/StateBlock';
import { LoadedJob } from '@/features/jobs/LoadedJob';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ApplicationDraftProvider } from './application-draft';
import { ApplyForm } from './ApplyForm';

/** A job seeker applies to a professional job, with the profile as it stands. */
export function ApplyScreen() {
  const t = useTranslate();
  const id = useRecordId();
  const { shell } = useSession();
  const profile = useProfessionalProfileQuery();

  if (shell === 'employer') return <Redirect href={`/jobs/${id}`} />;
  const leave = () => goBackOr(`/jobs/${id}`);
  const placeholder = (
    <ApplySkeleton label={t('jobs.apply.loading')} backLabel={t('localJobs.apply.back')} onBack={leave} />
  );
  return (
    <ApplicationDraftProvider>
      <LoadedJob placeholder={placeholder} onBack={leave}>
        {(loaded, notice) => {
          if (profile.data) {
            return <ApplyForm job={loaded} profile={profile.data} notice={notice} onBack={leave} />;
          }
          if (profile.isPending) return placeholder;
          return (
            <FailedScreen onBack={leave}>
              {profile.isError ? (
                <LoadFailed error={profile.error} onRetry={profile.refetch} />
              ) : (
                <StateBlock
                  icon="case-round-bold"
                  title={t('jobs.apply.noProfile')}
                  actionLabel={t('settings.workMode.setUp')}
                  onAction={() => router.push('/settings/work-mode')}
                />
              )}
            </FailedScreen>
          );
        }}
      </LoadedJob>
    </ApplicationDraftProvider>
  );
}
