import type { Category } from '@/data/taxonomy/records';
import { FilterChip } from '@/design/FilterChip';
import { useTranslate } from '@/i18n/LocaleProvider';

interface TradeChipsProps {
  categories: readonly Category[];
  selected: number | null;
  onSelect: (categoryId: number | null) => void;
}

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
