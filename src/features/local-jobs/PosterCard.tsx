import { StyleSheet, View } from 'react-native';

import { chatWith } from '@/core/links/chat-link';
import { router } from '@/core/links/links';
import type { InformalJob } from '@/data/local-jobs/records';
import { Card } from '@/design/Card';
import { IconButton } from '@/design/IconButton';
import { Text } from '@/design/Text';
import { Avatar } from '@/design/v1/Avatar';
import { useTranslate } from '@/i18n/LocaleProvider';

import { jobPosterName } from './local-job';

interface PosterCardProps {
  job: InformalJob;
  canMessage?: boolean;
}

/** Who has posted a local job. */
export function PosterCard({ job, canMessage = true }: PosterCardProps) {
  const t = useTranslate();
  const { company } = job.employer;
  const name = jobPosterName(job, t);
  return (
    <Card style={styles.row}>
      <Avatar name={name} uri={company?.logo} size={46} />
      <View style={styles.texts}>
        <Text variant="title" numberOfLines={2}>
          {name}
        </Text>
        <Text variant="caption" tone="subtle" numberOfLines={2}>
          {[company?.name, t('localJobs.fallbackClient')].filter(Boolean).join(' · ')}
        </Text>
      </View>
      {canMessage && (
        <IconButton
          tone="soft"
          name="chat-round-line-linear"
          accessibilityLabel={t('messages.messageNamed', { name })}
          onPress={() => router.navigate(chatWith({ id: job.employerId, name, image: null }))}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
