import type { Translate } from '@/i18n/keys';

/** Which of a job's skills somebody has, in the job's order and words. */
export function partitionSkills(required: readonly string[], owned: readonly string[]) {
  const have = new Set(owned.map(plain));
  return {
    matched: required.filter((name) => have.has(plain(name))),
    missing: required.filter((name) => !have.has(plain(name))),
  };
}

/** Begins in lower case, as it can stand inside a sentence; null for a job that asks for no skills. */
export function skillsCaption(matched: number, total: number, t: Translate): string | null {
  if (!total) return null;
  return matched ? t('jobs.skills.some', { matched, total }) : t('jobs.skills.none', { total });
}

const plain = (name: string) => name.trim().toLowerCase();
