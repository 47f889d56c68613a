import type { InformalJob } from '@/data/local-jobs/records';
import { plainText } from '@/features/jobs/plain-text';
import { shareText } from '@/platform/links';

export const shareLocalJob = ({ title, description }: InformalJob) =>
  void shareText(`${title} — ${plainText(description)}`);
