import { StyleSheet, View } from 'react-native';

import { FilterSection, FilterSheet } from '@/components/lists/FilterSheet';
import type { FilterSheetProps } from '@/components/lists/SearchTab';
import { TradeChips } from '@/components/lists/TradeChips';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import type { LocalJobFilters } from './local-job-feed';

/** What narrows the feed of local jobs. */
export function LocalJobFilterSheet({ ref, categories, value, onApply }: FilterSheetProps<LocalJobFilters>) {
  const t = useTranslate();
  return (
    <FilterSheet
      ref={ref}
      title={t('localJobs.filters.title')}
      caption={t('localJobs.filters.caption')}
      snapPoints={['72%']}
      applyLabel={t('localJobs.filters.apply')}
      value={value}
      onApply={onApply}
    >
      {({ categoryId, radiusKm, verifiedPay }, change) => (
        <>
          <FilterSection title={t('postJob.fields.category')}>
            <TradeChips
              categories={categories}
              selected={categoryId}
              onSelect={(chosen) => change({ categoryId: chosen })}
            />
          </FilterSection>
          <View style={styles.setting}>
            <View style={styles.row}>
              <Text variant="titleSm" style={styles.fill}>
                {t('onboarding.area.radius')}
              </Text>
              <Text variant="numericSm">{`${radiusKm} ${t('format.km')}`}</Text>
            </View>
            <designV1.Slider
              accessibilityLabel={t('onboarding.area.radius')}
              min={1}
              max={30}
              value={radiusKm}
              onChange={(chosen) => change({ radiusKm: chosen })}
            />
            <Note text={t('localJobs.filters.radiusNote')} />
          </View>
          <View style={styles.row}>
            <View style={[styles.fill, styles.setting]}>
              <Text variant="titleSm">{t('localJobs.filters.verifiedPay')}</Text>
              <Note text={t('localJobs.filters.verifiedPayNote')} />
            </View>
            <designV1.Switch
              accessibilityLabel={t('localJobs.filters.verifiedPay')}
              disabled
              value={verifiedPay}
              onChange={(wanted) => change({ verifiedPay: wanted })}
            />
          </View>
        </>
      )}
    </FilterSheet>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text variant="caption" tone="subtle">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  setting: { gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  fill: { flex: 1 },
});
