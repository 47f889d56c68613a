import type { Ref } from 'react';

import { FilterSection, FilterSheet } from '@/components/lists/FilterSheet';
import type { Industry } from '@/data/taxonomy/records';
import { FilterChip } from '@/design/FilterChip';
import type { SheetHandle } from '@/design/v1/Sheet';
import { useTranslate } from '@/i18n/LocaleProvider';

import type { JobFilters } from './job-filters';
import { JobTypeChips } from './JobTypeFilters';

interface JobFilterSheetProps {
  ref: Ref<SheetHandle>;
  industries: readonly Industry[];
  /** What the jobs are filtered by. */
  value: JobFilters;
  onApply: (filters: JobFilters) => void;
}

/** What narrows the professional jobs. */
export function JobFilterSheet({ industries, ...sheet }: JobFilterSheetProps) {
  const t = useTranslate();
  return (
    <FilterSheet
      {...sheet}
      title={t('localJobs.discover.filter')}
      caption={t('jobs.filters.caption')}
      snapPoints={['72%']}
      applyLabel={t('localJobs.filters.apply')}
    >
      {({ type, industryId }, change) => (
        <>
          <FilterSection title={t('jobs.filters.contract')}>
            <JobTypeChips value={type} onChange={(chosen) => change({ type: chosen })} />
          </FilterSection>
          <FilterSection title={t('jobs.filters.industry')}>
            <FilterChip
              label={t('jobs.filters.any')}
              selected={industryId === null}
              onPress={() => change({ industryId: null })}
            />
            {industries.map(({ id, displayName }) => (
              <FilterChip
                key={id}
                label={displayName}
                selected={industryId === id}
                onPress={() => change({ industryId: id })}
              />
            ))}
          </FilterSection>
        </>
      )}
    </FilterSheet>
  );
}
