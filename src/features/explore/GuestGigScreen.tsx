import { LocalJobDetailSkeleton } from '@/components/job-skeletons';
import { LoadedRecord } from '@/components/LoadedRecord';
import { useRecordId } from '@/core/links/params';
import { useInformalJobQuery } from '@/data/local-jobs/queries';
import { Button } from '@/design/Button';
import * as designV1 from '@/design/v1';
import { isJobOpen } from '@/features/local-jobs/local-job';
import { LocalJobDetailView } from '@/features/local-jobs/LocalJobDetailView';
import { useTranslate } from '@/i18n/LocaleProvider';

import { GuestApplyFooter } from './GuestApplyFooter';
import { leaveForBoard } from './navigation';

/** A local job as somebody without an account sees it. */
export function GuestGigScreen() {
  const t = useTranslate();
  const id = useRecordId();
  const job = useInformalJobQuery(id);
  const leave = () => leaveForBoard('gigs');
  const placeholder = (
    <LocalJobDetailSkeleton
      label={t('localJobs.detail.loading')}
      backLabel={t('localJobs.detail.back')}
      onBack={leave}
    />
  );
  return (
    <LoadedRecord
      id={id}
      query={job}
      placeholder={placeholder}
      missing={t('jobs.detail.invalidLink')}
      onBack={leave}
    >
      {(loaded, notice) => (
        <LocalJobDetailView
          job={loaded}
          notice={notice}
          onBack={leave}
          canMessagePoster={false}
          footer={isJobOpen(loaded) ? <GuestApplyFooter /> : <ClosedFooter onBack={leave} />}
        />
      )}
    </LoadedRecord>
  );
}

function ClosedFooter({ onBack }: { onBack: () => void }) {
  const t = useTranslate();
  return (
    <designV1.StickyFooter>
      <Button
        variant="outline"
        size="lg"
        label={t('explore.guest.closed')}
        onPress={onBack}
        style={{ flex: 1 }}
      />
    </designV1.StickyFooter>
  );
}
