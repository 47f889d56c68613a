import { JobDetailView } from '@/features/jobs/JobDetailView';
import { LoadedJob } from '@/features/jobs/LoadedJob';

import { GuestApplyFooter } from './GuestApplyFooter';
import { leaveForBoard } from './navigation';

const leave = () => leaveForBoard('professional');

/** A professional job as somebody without an account sees it. */
export const GuestJobScreen = () => (
  <LoadedJob onBack={leave}>
    {(job, notice) => (
      <JobDetailView detail={job} notice={notice} onBack={leave} footer={<GuestApplyFooter />} />
    )}
  </LoadedJob>
);
