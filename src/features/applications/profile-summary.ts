import type { ProfessionalProfileRecord } from '@/data/professional-profile/records';
import type { Translate } from '@/i18n/keys';

/** What goes along with an application: "CV · 8 skills · 3 experiences". */
export function profileSummary(
  { cvUrl, skills, experiences }: ProfessionalProfileRecord,
  t: Translate,
): string {
  const parts = [
    cvUrl && t('jobs.apply.cv'),
    skills.length && t('proOnboarding.cv.skills', { count: skills.length }),
    experiences.length && t('jobs.apply.experiences', { count: experiences.length }),
  ];
  return parts.filter(Boolean).join(' · ') || t('jobs.apply.profileAsIs');
}
