import { ApiError } from '@/core/api/api-error';
import { useConfirmedWrite } from '@/core/query/useConfirmedWrite';
import { useFreshWorkerProfile } from '@/core/worker/queries';
import { usePublishWorkerMutation } from '@/data/worker-profile/queries';
import { useTranslate } from '@/i18n/LocaleProvider';

import type { WizardStep } from './steps';

/** The profile whose owner has pressed "Publish". No address can say so: any page may hold a link. */
let asked: number | undefined;
export const askToPublish = (workerId: number) => void (asked = workerId);
export const isAskedToPublish = (workerId: number) => asked === workerId;

/** Puts the profile before clients. `publish` resolves to whether it is there. */
export function usePublish(workerId: number) {
  const t = useTranslate();
  const readProfile = useFreshWorkerProfile();
  const { mutateAsync } = usePublishWorkerMutation();
  const { run, message, error, isPending, takeBack } = useConfirmedWrite(t('localOnboarding.review.publish'));

  const publish = () =>
    run(() => mutateAsync(workerId), { landed: async () => !!(await readProfile())?.publishedAt });
  const missing = unfinishedSections(error).map((key) => ({
    step: READINESS_STEPS[key],
    label: t(`worker.strength.sections.${key}`),
  }));
  const sections = missing.map(({ label }) => label).join(', ');
  return {
    publish,
    isPending,
    takeBack,
    /** Why it failed. */
    message: missing.length ? t('localOnboarding.published.notReady', { sections }) : message,
    /** What the server wants finished first, and the step for each. */
    missing,
  };
}

const READINESS_STEPS = {
  IDENTITY_AND_STORY: 'basics',
  SERVICES: 'services',
  REACH: 'area',
} as const satisfies Record<string, WizardStep>;
type Section = keyof typeof READINESS_STEPS;

interface Refusal {
  data?: { readiness?: { sections?: { key: string; isComplete: boolean }[] } };
}

/** In the server's order; what no step can finish is left out. */
function unfinishedSections(error: unknown): Section[] {
  if (!(error instanceof ApiError) || error.code !== 'PROFILE_NOT_READY') return [];
  const sections = (error.body as Refusal | null)?.data?.readiness?.sections ?? [];
  return sections
    .filter(({ isComplete }) => !isComplete)
    .map(({ key }) => key)
    .filter((key): key is Section => key in READINESS_STEPS);
}
