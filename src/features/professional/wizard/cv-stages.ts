import { CV_STAGES, type CvStage, type CvStageInfo } from '@/data/cv/records';
import type { Translate } from '@/i18n/keys';

export type CvStageState = 'done' | 'active' | 'upcoming';

/** A stage is done as soon as a later one is reported: not every CV goes through all of them. */
export function stageStates(reported: readonly CvStage[]): CvStageState[] {
  const reached = Math.max(-1, ...reported.map((stage) => CV_STAGES.indexOf(stage)));
  return CV_STAGES.map((_, index) =>
    index <= reached ? 'done' : index === reached + 1 ? 'active' : 'upcoming',
  );
}

export const stageLabel = (stage: CvStage, t: Translate) => t(`proOnboarding.cv.stages.${stage}`);

/** What a stage that is done has found. */
export function stageCaption(stage: CvStage, info: CvStageInfo, t: Translate): string | undefined {
  const counted = (text: 'skills' | 'roles' | 'studies', count?: number) =>
    count ? [t(`proOnboarding.cv.${text}`, { count })] : [];
  switch (stage) {
    case 'uploaded':
      return info.fileName;
    case 'pages':
      return typeof info.pageCount === 'number'
        ? t('proOnboarding.cv.pages', { count: info.pageCount })
        : t('proOnboarding.cv.textDocument');
    case 'read':
      return (
        [
          ...counted('skills', info.skills),
          ...counted('roles', info.roles),
          ...counted('studies', info.educations),
        ].join(' · ') || undefined
      );
    case 'matched':
      return typeof info.skillsMatched === 'number'
        ? t('proOnboarding.cv.matched', { count: info.skillsMatched })
        : undefined;
  }
}

/** Why a CV gave less than its owner hoped, and what to do now. */
export function parseFailureNotice(failureClass: string, hasParsedData: boolean, t: Translate) {
  const kind =
    failureClass === 'service'
      ? 'service'
      : failureClass === 'partial' && hasParsedData
        ? 'partial'
        : 'empty';
  return {
    title: t(`proOnboarding.cv.failure.${kind}.title`),
    body: t(`proOnboarding.cv.failure.${kind}.body`),
  };
}
