import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { randomId } from '@/core/api/random-id';
import { goBackOr, router, withParams } from '@/core/links/links';
import { useOneMove } from '@/core/query/useOneMove';
import { useSession } from '@/core/session/useSession';
import { useCachedMatchScore, useSaveJobMutation } from '@/data/jobs/queries';
import type { Job } from '@/data/jobs/records';
import { useProfessionalProfileQuery } from '@/data/professional-profile/queries';
import { IconButton } from '@/design/IconButton';
import { PillButton } from '@/design/PillButton';
import { colors, controlHeight } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { jobCompanyName } from './job-labels';
import { JobDetailView } from './JobDetailView';
import { LoadedJob } from './LoadedJob';

const leave = () => goBackOr('/(worker)/discover');

/** A professional job as a job seeker sees it: how well it suits them, and the ways to save it and to apply. */
export function JobDetailScreen() {
  const { data: profile } = useProfessionalProfileQuery();
  const ownedSkills = profile?.skills.map(({ name }) => name);
  return (
    <LoadedJob onBack={leave}>
      {(job, notice) => <JobForSeeker job={job} ownedSkills={ownedSkills} notice={notice} />}
    </LoadedJob>
  );
}

interface JobForSeekerProps {
  job: Job;
  ownedSkills: string[] | undefined;
  notice: ReactNode;
}

function JobForSeeker({ job, ownedSkills, notice }: JobForSeekerProps) {
  const t = useTranslate();
  const { shell, seekerMode } = useSession();
  const cachedScore = useCachedMatchScore(job.id);
  const { mutateAsync, isSuccess: isSaved } = useSaveJobMutation();
  const { move, moving } = useOneMove(`saved job ${job.id}`, t('jobs.detail.save'));

  const saveJob = () => {
    const once = { id: job.id, idempotencyKey: randomId() };
    return move({
      write: () => mutateAsync(once),
      landed: () => mutateAsync(once).then(() => true), // nothing tells what is saved: the same again lands once
    });
  };
  const save = {
    name: isSaved ? 'bookmark-bold' : 'bookmark-linear',
    accessibilityLabel: t(isSaved ? 'jobs.detail.saved' : 'jobs.detail.save'),
    disabled: !!moving || isSaved,
    onPress: () => void saveJob(),
  } as const;
  const isScreenedOut = job.userScreeningStatus?.isDisqualified;
  // Notifications lead people of the local lane here too, and their search finds no professional jobs.
  const canSearch = shell === 'worker' && seekerMode !== 'INFORMAL';
  const searchEmployer = () => router.push(withParams('/(worker)/discover', { q: jobCompanyName(job, t) })); // Back leads to this job again
  return (
    <JobDetailView
      detail={job}
      score={job.matchScore ?? cachedScore}
      ownedSkills={ownedSkills}
      onBack={leave}
      onCompanyPress={canSearch ? searchEmployer : undefined}
      headerActions={
        <IconButton
          {...save}
          size={19}
          color={isSaved ? colors.accent : colors.ink}
          style={isSaved && styles.saved}
        />
      }
      notice={notice}
      footer={
        shell === 'employer' ? undefined : (
          <designV1.StickyFooter>
            <IconButton
              {...save}
              size={22}
              color={isSaved ? colors.accent : colors.primary}
              style={[styles.save, isSaved && styles.saved]}
            />
            <View style={styles.apply}>
              <PillButton
                label={t(isScreenedOut ? 'jobs.detail.unavailable' : 'jobs.detail.apply')}
                disabled={isScreenedOut}
                onPress={() => router.navigate(`/jobs/${job.id}/apply`)}
              />
            </View>
          </designV1.StickyFooter>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  save: { width: controlHeight.cta, height: controlHeight.cta },
  saved: { opacity: 1 }, // done, not out of reach
  apply: { flex: 1 },
});
