import { StyleSheet, View } from 'react-native';

import { LoadedRecord } from '@/components/LoadedRecord';
import { useRecordId } from '@/core/links/params';
import { useInterviewQuery } from '@/data/applications/queries';
import type { InterviewWithJob } from '@/data/applications/records';
import { Banner } from '@/design/Banner';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { Placeholder } from '@/design/Placeholder';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ConfirmAttendance } from './ConfirmAttendance';
import { DetailPage } from './DetailPage';
import { HeroDetailSkeleton } from './HeroDetailSkeleton';
import { interviewMode } from './interview';
import { InterviewerCard } from './InterviewerCard';
import { InterviewTimeCard } from './InterviewTimeCard';
import { leaveToApplications, messageEmployer } from './navigation';
import { saveToCalendar } from './save-to-calendar';

/** An invitation to an interview: when, where and with whom, and the job seeker's word on it. */
export function InterviewDetailScreen() {
  const t = useTranslate();
  const id = useRecordId();
  return (
    <LoadedRecord
      id={id}
      query={useInterviewQuery(id)}
      onBack={leaveToApplications}
      placeholder={
        <HeroDetailSkeleton
          eyebrow
          label={t('interviews.detail.loading')}
          backLabel={t('applications.detail.back')}
          onBack={leaveToApplications}
        />
      }
    >
      {(interview, notice) => {
        const { type, hiringStage, application } = interview;
        const { title, company } = application.job;
        return (
          <DetailPage
            eyebrow={hiringStage?.name?.trim() || interviewMode(type, t) || t('interviews.detail.interview')}
            title={title}
            caption={company?.name || t('interviews.detail.noEmployer')}
            footer={<ConfirmAttendance interview={interview} />}
          >
            {notice}
            <InterviewDetail interview={interview} />
          </DetailPage>
        );
      }}
    </LoadedRecord>
  );
}

function InterviewDetail({ interview }: { interview: InterviewWithJob }) {
  const t = useTranslate();
  const notes = interview.comment?.trim();
  const onMessage = messageEmployer(interview.application.job);
  return (
    <>
      {interview.status === 'CANCELLED' && (
        <Banner tone="error" message={t('applications.interview.cancelled')} />
      )}
      <InterviewTimeCard interview={interview} />
      <Card style={styles.notes}>
        <Text variant="overline" tone="disabled" uppercase>
          {t('interviews.detail.fromEmployer')}
        </Text>
        {notes ? (
          <Text variant="bodySm" tone="muted">
            {notes}
          </Text>
        ) : (
          <Placeholder message={t('interviews.detail.noNotes')} />
        )}
      </Card>
      <InterviewerCard interviewers={interview.interviewers} />
      <View style={styles.actions}>
        {interview.status !== 'CANCELLED' && (
          <Button
            variant="outline"
            size="lg"
            fullWidth
            icon="calendar-add-bold"
            label={t('interviews.detail.addCalendar')}
            onPress={() => void saveToCalendar(interview, t)}
          />
        )}
        {onMessage && (
          <Touchable
            label={null}
            accessibilityHint={t('applications.offer.hint')}
            hitSlop={8}
            onPress={onMessage}
            style={styles.reschedule}
          >
            <Text variant="captionStrong" tone="subtle">
              {t('interviews.detail.reschedule')}
            </Text>
          </Touchable>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  notes: { gap: spacing.sm },
  actions: { gap: spacing.xs, marginTop: spacing.xs },
  reschedule: { alignSelf: 'center', justifyContent: 'center', minHeight: 48, paddingHorizontal: spacing.md },
});
