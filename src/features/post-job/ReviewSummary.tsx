import { StyleSheet, View } from 'react-native';

import { ValueRow } from '@/components/ValueRow';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import type { PostJobDraft } from './post-job-draft';

/** The whole job, as it will be posted. */
export function ReviewSummary({ draft }: { draft: PostJobDraft }) {
  const t = useTranslate();
  const { formatWorkDayLabel, formatRwf, parseAmount } = useFormat();
  const budget = parseAmount(draft.budget);
  const listed = (tools: string[]) => tools.join(', ') || t('postJob.tools.none');
  const rows = [
    [t('postJob.fields.category'), draft.categoryLabel],
    [t('postJob.fields.district'), draft.district],
    [t('postJob.fields.starts'), draft.startDate && formatWorkDayLabel(draft.startDate)],
    [t('postJob.fields.duration'), draft.estimatedDuration],
    [t('postJob.fields.workers'), t('postJob.workers', { count: draft.teamSizeNeeded })],
    [t('postJob.fields.budget'), budget ? formatRwf(budget) : t('postJob.negotiable')],
    [t('postJob.tools.youProvide'), listed(draft.toolsProvided)],
    [t('postJob.tools.workerBrings'), listed(draft.toolsRequired)],
  ] as const;
  return (
    <Card tone="subtle" style={styles.card}>
      <Text variant="titleSm">{draft.title || t('postJob.untitled')}</Text>
      {draft.description ? <Text tone="muted">{draft.description}</Text> : null}
      <View style={styles.rows}>
        {rows.map(([label, value]) => (
          <ValueRow key={label} label={label} value={value || '—'} />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  rows: {
    gap: 10,
    marginTop: spacing.sm,
    paddingTop: 14,
    borderTopWidth: 1,
    borderColor: colors.borderInset,
  },
});
