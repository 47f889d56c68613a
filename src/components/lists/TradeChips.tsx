import { ScrollView, StyleSheet } from 'react-native';

import type { Category } from '@/data/taxonomy/records';
import { FilterChip } from '@/design/FilterChip';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface TradeChipsProps {
  categories: readonly Category[];
  selected: number | null;
  onSelect: (categoryId: number | null) => void;
}

/** The trades above a list: they scroll in from one edge of the screen and out over the other. */
export const TradeRow = ({ margin, ...trades }: TradeChipsProps & { margin: number }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={[styles.row, { marginHorizontal: -margin }]}
    contentContainerStyle={[styles.chips, { paddingHorizontal: margin }]}
  >
    <TradeChips {...trades} />
  </ScrollView>
);

/** One chip for each trade, and one for all of them. The caller lays them out. */
export function TradeChips({ categories, selected, onSelect }: TradeChipsProps) {
  const t = useTranslate();
  return (
    <>
      <FilterChip label={t('common.all')} selected={selected === null} onPress={() => onSelect(null)} />
      {categories.map(({ id, localizedLabel, displayName }) => (
        <FilterChip
          key={id}
          label={localizedLabel || displayName}
          selected={selected === id}
          onPress={() => onSelect(id)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: spacing.sm, paddingVertical: 4 },
});
