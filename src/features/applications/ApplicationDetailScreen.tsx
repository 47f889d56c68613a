import { StyleSheet, View } from 'react-native';

import { LoadedRecord } from '@/components/LoadedRecord';
import { router } from '@/core/links/links';
import { useRecordId } from '@/core/links/params';
import { useApplicationQuery } from '@/data/applications/queries';
import type { Application } from '@/data/applications/records';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { IconTile } from '@/design/IconTile';
import { StatusChip } from '@/design/StatusChip';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { DetailPage } from './DetailPage';
import { HeroDetailSkeleton } from './HeroDetailSkeleton';
import { InterviewBanner } from './InterviewBanner';
import { leaveToApplications, messageEmployer, openInterview } from './navigation';
import { OfferBanner } from './OfferBanner';
import { isArchived } from './pipeline';
import { StageProgress } from './StageProgress';
import { applicationStatus } from './status';
import { applicationCaption, hasOffer } from './tracking';

/** One application: how far it has come, and what the employer has to say. */
export function ApplicationDetailScreen() {
  const t = useTranslate();
  const id = useRecordId();
  return (
    <LoadedRecord
      id={id}
      query={useApplicationQuery(id)}
      onBack={leaveToApplications}
      placeholder={
        <HeroDetailSkeleton
          label={t('applications.detail.loading')}
          backLabel={t('applications.detail.back')}
          onBack={leaveToApplications}
        />
      }
    >
      {(application, notice) => (
        <DetailPage title={application.job.title} caption={applicationCaption(application, t)}>
          {notice}
          <ApplicationDetail application={application} />
        </DetailPage>
      )}
    </LoadedRecord>
  );
}

function ApplicationDetail({ application }: { application: Application }) {
  const t = useTranslate();
  const { job, status, interviews } = application;
  const note = application.coverLetter?.trim();
  const onMessage = messageEmployer(job);
  return (
    <>
      <Progress application={application} />
      {interviews.map((interview) => (
        <InterviewBanner
          key={interview.id}
          interview={interview}
          onPress={() => openInterview(interview.id)}
        />
      ))}
      {hasOffer(status) && onMessage && <OfferBanner onPress={onMessage} />}
      {!!note && (
        <Card style={styles.note}>
          <Text variant="overline" tone="disabled" uppercase>
            {t('applications.detail.note')}
          </Text>
          <Text variant="bodySm" tone="muted">
            {note}
          </Text>
        </Card>
      )}
      <Card
        accessibilityLabel={t('applications.detail.openPosting', { title: job.title })}
        onPress={() => router.navigate(`/jobs/${job.id}`)}
        style={styles.posting}
      >
        <IconTile icon="case-round-bold" tone="muted" size={40} glyph={colors.primary} />
        <Text variant="titleSm" style={styles.fill}>
          {t('applications.detail.viewPosting')}
        </Text>
        <Icon name="alt-arrow-right-linear" size={18} color={colors.textDisabled} />
      </Card>
      {onMessage && (
        <Button
          variant="outline"
          size="lg"
          fullWidth
          icon="chat-round-line-linear"
          label={t('applications.detail.message')}
          onPress={onMessage}
        />
      )}
    </>
  );
}

function Progress({ application: { status, currentStage } }: { application: Application }) {
  const t = useTranslate();
  return (
    <Card style={styles.progress}>
      <View style={styles.progressHead}>
        <Text variant="overline" tone="disabled" uppercase>
          {t('bookings.detail.progress')}
        </Text>
        <StatusChip {...applicationStatus(status, t)} style={styles.status} />
      </View>
      {isArchived(status) ? (
        <Text variant="bodySm" tone="subtle">
          {t('applications.detail.closed')}
        </Text>
      ) : (
        <StageProgress status={status} currentStageType={currentStage?.type} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  progress: { gap: spacing.md },
  progressHead: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  status: { alignSelf: 'center', flexShrink: 1 },
  note: { gap: spacing.sm },
  posting: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
