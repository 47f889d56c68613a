import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { ApiError } from '@/core/api/api-error';
import { getApiErrorMessage } from '@/core/api/error-message';
import { randomId } from '@/core/api/random-id';
import { finishWizard, goToTab, withParams } from '@/core/links/links';
import { useOnePress } from '@/core/query/useOnePress';
import { useJobPosting, usePostJobMutation } from '@/data/local-jobs/queries';
import { useTranslate } from '@/i18n/LocaleProvider';
import { showAlert } from '@/platform/alert';

import { toCreateJobInput } from './job-input';
import { postJobDraft } from './post-job-draft';
import { postJobScreens } from './steps';

/**
 * Posts the draft as one job, however often it is sent, and shows the confirmation. The job may arrive when the
 * employer is at another step, or back here, or somewhere else: the draft ends in any case, and the confirmation
 * comes only over this step.
 */
export function usePostJob() {
  const t = useTranslate();
  const { mutateAsync } = usePostJobMutation();
  const { press } = useOnePress();
  const isFocused = useIsFocused();
  const posting = useJobPosting();
  const [before] = useState(posting);
  const ended = posting === before ? undefined : posting;

  const postedId = ended?.data?.id;
  useEffect(() => {
    if (!postedId || !isFocused) return;
    void postJobDraft.clear(); // also what was changed here while the job was on its way
    finishWizard(postJobScreens.basics, withParams('/post-job/posted', { id: postedId }));
  }, [postedId, isFocused]);

  const send = async () => {
    const { read, update, clear } = postJobDraft;
    const idempotencyKey = read().idempotencyKey ?? randomId();
    if (!read().idempotencyKey) update({ idempotencyKey });
    const sent = read();
    await mutateAsync({ ...toCreateJobInput(sent), idempotencyKey });
    await clear(sent);
  };

  /** It had arrived when its answer got lost, and was changed since. What is sent from now on is another job. */
  const tellOfEarlierJob = (error: ApiError) => {
    postJobDraft.update({ idempotencyKey: null });
    const showJobs = () => {
      void postJobDraft.clear();
      goToTab('/(employer)/activity');
    };
    showAlert(t('postJob.posted.title'), getApiErrorMessage(error, t), [
      { text: t('postJob.leave.keep'), style: 'cancel' },
      { text: t('postJob.posted.myJobs'), onPress: showJobs },
    ]);
  };
  const post = () =>
    press(send, {
      onError: (error) => {
        if (error instanceof ApiError && error.code === 'IDEMPOTENCY_KEY_REUSED') tellOfEarlierJob(error);
      },
    });

  return { post, isPending: posting?.status === 'pending', error: ended?.error };
}
