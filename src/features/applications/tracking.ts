import type { Application, ApplicationStatus } from '@/data/applications/records';
import { readMoment } from '@/i18n/calendar';
import { capitalized } from '@/i18n/capitalized';
import { formatAgo } from '@/i18n/formatters';
import type { Translate } from '@/i18n/keys';

import { isInterviewOver } from './interview';
import { isArchived } from './pipeline';

export const hasOffer = (status: ApplicationStatus) => status === 'OFFER_MADE';

/** "5 active · 1 offer"; null before the first application. */
export function trackingSummary(applications: readonly Application[], t: Translate): string | null {
  if (!applications.length) return null;
  const active = applications.filter(({ status }) => !isArchived(status) && status !== 'HIRED').length;
  const offers = applications.filter(({ status }) => hasOffer(status)).length;
  const summary = t('applications.tracking.active', { count: active });
  return offers ? `${summary} · ${t('applications.tracking.offers', { count: offers })}` : summary;
}

/** The application that leads the list: the one whose interview comes next, else one with an offer. */
export function featuredApplication(applications: readonly Application[], now: number): Application | null {
  const invited = applications.filter(
    ({ status, interviews: [first] }) => !isArchived(status) && first && !isInterviewOver(first, now),
  );
  const [first] = invited.sort((a, b) => firstStart(a) - firstStart(b));
  return first ?? applications.find(({ status }) => hasOffer(status)) ?? null;
}

/** An interview whose time is still open comes after all others. */
const firstStart = ({ interviews }: Application) =>
  readMoment(interviews[0]?.startTime)?.getTime() ?? Number.MAX_VALUE;

/** "Kivu Builders · applied 3d ago". */
export function applicationCaption({ job, createdAt }: Application, t: Translate): string {
  const company = job.company?.name?.trim();
  const applied = t('applications.detail.applied', { when: formatAgo(createdAt) });
  return company ? `${company} · ${applied}` : capitalized(applied);
}
