import { StyleSheet, View } from 'react-native';

import { router } from '@/core/links/links';
import type { Job } from '@/data/jobs/records';
import { Card } from '@/design/Card';
import { Chip } from '@/design/Chip';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import { jobCompanyName, jobSubtitle, workMode } from './job-labels';
import { matchPercent } from './job-match';
import { jobPay } from './job-pay';
import { JobTypeChip } from './JobTypeChip';

interface JobRowProps {
  job: Job;
  /** "feature" leads a list. */
  variant?: 'row' | 'feature';
  /** In place of opening the job. */
  onPress?: () => void;
}

/** A professional job in a list. */
export function JobRow({ job, variant = 'row', onPress }: JobRowProps) {
  const t = useTranslate();
  const format = useFormat();
  const employer = jobCompanyName(job, t);
  const pay = jobPay(job, t, format);
  const Look = variant === 'feature' ? FeatureCard : PlainCard;
  return (
    <Look
      job={job}
      employer={employer}
      pay={pay && [pay.amount, pay.period].filter(Boolean).join(' ')}
      percent={typeof job.matchScore === 'number' ? matchPercent(job.matchScore) : null}
      label={t('jobs.titleAt', { title: job.title, company: employer })}
      onPress={onPress ?? (() => router.navigate(`/jobs/${job.id}`))}
    />
  );
}

interface LookProps {
  job: Job;
  employer: string;
  /** Null when the employer doesn't tell. */
  pay: string | null;
  /** How well the job suits the person; null when it isn't scored. */
  percent: number | null;
  label: string;
  onPress: () => void;
}

function PlainCard({ job, employer, pay, percent, label, onPress }: LookProps) {
  const t = useTranslate();
  return (
    <Card emphasis accessibilityLabel={label} onPress={onPress} style={styles.plain}>
      <View style={styles.head}>
        <designV1.Avatar name={employer} uri={job.company?.logo} size={50} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text variant="title" numberOfLines={2} style={styles.fill}>
              {job.title}
            </Text>
            {percent !== null && <Chip tone="primary" label={`${percent}%`} />}
          </View>
          <Text variant="caption" tone="subtle" numberOfLines={2}>
            {jobSubtitle(employer, job.location)}
          </Text>
        </View>
      </View>
      <View style={[styles.chips, styles.foot]}>
        <JobTypeChip type={job.type} />
        <Chip label={workMode(job.isRemote, t)} />
      </View>
      {pay ? (
        <Text variant="numericSm" style={styles.pay}>
          {pay}
        </Text>
      ) : (
        <Text variant="micro" tone="disabled" style={styles.pay}>
          {t('jobs.undisclosed')}
        </Text>
      )}
    </Card>
  );
}

function FeatureCard({ job, employer, pay, percent, label, onPress }: LookProps) {
  const t = useTranslate();
  const { formatRelativeTime } = useFormat();
  return (
    <Card accessibilityLabel={label} onPress={onPress} style={styles.feature}>
      <Squiggle shape="shallow" placement="topRight" width={220} opacity={0.5} />
      <View style={styles.ends}>
        <designV1.Avatar name={employer} uri={job.company?.logo} size={50} style={styles.logo} />
        {percent !== null && <Chip tone="lime" label={t('jobs.matchPercent', { percent })} />}
      </View>
      <Text variant="h3" tone="inverse" numberOfLines={2} style={styles.featureTitle}>
        {job.title}
      </Text>
      <Text variant="bodySm" style={styles.featureCaption}>
        {`${jobSubtitle(employer, job.location)} · ${workMode(job.isRemote, t)}`}
      </Text>
      <View style={[styles.ends, styles.foot]}>
        <Text variant="numeric" tone="inverse" style={styles.shrinking}>
          {pay ?? t('jobs.payUndisclosed')}
        </Text>
        <Text variant="caption" style={styles.featurePosted}>
          {formatRelativeTime(job.createdAt)}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  plain: { boxShadow: 'none' }, // long lists scroll smoothly on cheap phones
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', gap: spacing.sm },
  fill: { flex: 1 },
  shrinking: { flexShrink: 1 },
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: spacing.sm,
  },
  foot: { marginTop: 14 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  pay: { marginTop: spacing.sm }, // beside the chips there is room for short ones only
  feature: {
    borderWidth: 0,
    borderRadius: radius.hero,
    backgroundColor: colors.primary,
    boxShadow: 'none',
  },
  logo: { borderRadius: radius.md, backgroundColor: colors.surface },
  featureTitle: { marginTop: spacing.md },
  featureCaption: { marginTop: 6, color: tints.onDark80 },
  featurePosted: { marginStart: 'auto', color: tints.onDark80 },
});
