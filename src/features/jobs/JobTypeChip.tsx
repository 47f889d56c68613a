import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { jobType } from './job-labels';

export function JobTypeChip({ type }: { type?: string }) {
  const { label, tone } = jobType(type, useTranslate());
  return label ? <designV1.StatusChip label={label} tone={tone} /> : null;
}
