import type { ApplicationStatus, HiringStageType } from '@/data/applications/records';
import type { AttentionKind, JobSeekerDashboard } from '@/data/dashboards/records';
import { capitalized } from '@/i18n/capitalized';
import { formatCountdown, formatList } from '@/i18n/formatters';
import type { Translate } from '@/i18n/keys';

/** The way of an application to a professional job, in the few steps that people are shown. */
const PIPELINE_STAGES = ['applied', 'screening', 'assessment', 'interview', 'offer', 'hired'] as const;
type PipelineStage = (typeof PIPELINE_STAGES)[number];

interface PipelineStep {
  stage: PipelineStage;
  label: string;
  state: 'done' | 'current' | 'upcoming';
}

export const stageLabel = (stage: PipelineStage, t: Translate) => t(`dashboard.stages.${stage}`);

/** The employer's own stage outweighs the status, also when it lies earlier; a decision outweighs both. */
function pipelineBucketForApplication(
  status: ApplicationStatus,
  stageType?: HiringStageType,
): PipelineStage | 'archived' | undefined {
  const bucket = PIPELINE_BUCKET[status];
  if (bucket === 'archived' || bucket === 'hired' || !stageType) return bucket;
  return STAGE_TYPE_BUCKET[stageType] ?? bucket;
}

export function applicationSteps(
  status: ApplicationStatus,
  stageType: HiringStageType | undefined,
  t: Translate,
): PipelineStep[] {
  const bucket = pipelineBucketForApplication(status, stageType);
  const reached = PIPELINE_STAGES.findIndex((stage) => stage === bucket);
  return PIPELINE_STAGES.map((stage, index) => ({
    stage,
    label: stageLabel(stage, t),
    state: index < reached ? 'done' : index === reached ? 'current' : 'upcoming',
  }));
}

/** The person is out of the running. */
export const isArchived = (status: ApplicationStatus) => pipelineBucketForApplication(status) === 'archived';

export const actionLabel = (kind: AttentionKind, t: Translate) => t(`dashboard.actions.${kind}`);

/** Whether the application waits for the job seeker, and not for the employer. */
export const isActionable = (kind: AttentionKind) => actionable.has(kind);

/** "Respond to offer and assessment due"; nothing when nothing waits for the job seeker. */
export function actionSummary(kinds: readonly AttentionKind[], t: Translate): string | undefined {
  const labels = [...new Set(kinds.filter(isActionable))].map((kind) => actionLabel(kind, t).toLowerCase());
  return capitalized(formatList(labels)) || undefined;
}

/** How a count has changed since last week; null when it has not. */
export function weekDelta(thisWeek: number, lastWeek: number): { delta: number; up: boolean } | null {
  const delta = thisWeek - lastWeek;
  return delta === 0 ? null : { delta, up: delta > 0 };
}

/** "Accountant · in 3 hours". */
export function interviewCaption(
  interview: JobSeekerDashboard['nextInterview'],
  now?: Date | number,
): string | undefined {
  if (!interview) return undefined;
  return [interview.job.title, formatCountdown(interview.startTime, now)].filter(Boolean).join(' · ');
}

const PIPELINE_BUCKET: Record<ApplicationStatus, PipelineStage | 'archived'> = {
  IN_REVIEW: 'applied',
  SHORTLISTED: 'screening',
  IN_HIRING_PROCESS: 'screening',
  ASSESSMENT_PENDING: 'assessment',
  ASSESSMENT_COMPLETED: 'assessment',
  INTERVIEW_PROPOSED: 'interview',
  INTERVIEW_SCHEDULED: 'interview',
  REFERENCE_CHECK_PENDING: 'offer',
  REFERENCE_CHECK_COMPLETED: 'offer',
  OFFER_PENDING: 'offer',
  OFFER_MADE: 'offer',
  HIRED: 'hired',
  REJECTED: 'archived',
};

const STAGE_TYPE_BUCKET: Record<HiringStageType, PipelineStage> = {
  RESUME_SCREENING: 'screening',
  INITIAL_DISCUSSION: 'screening',
  TAKE_HOME_ASSIGNMENT: 'assessment',
  SKILLS_VERIFICATION: 'assessment',
  PORTFOLIO_REVIEW: 'assessment',
  PHONE_SCREEN: 'interview',
  TECHNICAL_INTERVIEW: 'interview',
  BEHAVIORAL_INTERVIEW: 'interview',
  ONSITE_INTERVIEW: 'interview',
  REFERENCE_CHECK: 'offer',
  OFFER: 'offer',
  PROPOSAL_REVIEW: 'offer',
  CONTRACT_NEGOTIATION: 'offer',
};

const actionable = new Set<AttentionKind>([
  'ASSESSMENT_DUE',
  'INTERVIEW_CONFIRM',
  'OFFER_RESPONSE',
  'FOLLOW_UP',
]);
