import { ScrollView, StyleSheet } from 'react-native';

import { TAB_MARGIN } from '@/components/headers/TabTitle';
import { JOB_TYPE_FILTER_KEYS, JOB_TYPE_FILTERS, type JobTypeFilter } from '@/data/jobs/job-types';
import { FilterChip } from '@/design/FilterChip';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface JobTypeFiltersProps {
  value: JobTypeFilter;
  onChange: (type: JobTypeFilter) => void;
}

/** One chip for each kind of contract. The caller lays them out. */
export function JobTypeChips({ value, onChange }: JobTypeFiltersProps) {
  const t = useTranslate();
  return JOB_TYPE_FILTERS.map((type) => (
    <FilterChip
      key={type}
      label={t(`jobs.typeFilters.${JOB_TYPE_FILTER_KEYS[type]}`)}
      selected={type === value}
      onPress={() => onChange(type)}
    />
  ));
}

/** The same in a row that scrolls from one edge of the screen to the other. */
export const JobTypeFilters = (chips: JobTypeFiltersProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.rail}
    contentContainerStyle={styles.chips}
  >
    <JobTypeChips {...chips} />
  </ScrollView>
);

const styles = StyleSheet.create({
  rail: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: spacing.sm, paddingHorizontal: TAB_MARGIN, paddingVertical: 4 },
});
