import { useSession } from '@/core/session/useSession';
import { ApplicationTracking } from '@/features/applications/ApplicationTracking';

import { LocalWorkerActivity } from './LocalWorkerActivity';

/** The activity tab, by the lane that the person works in. */
export const ActivityScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerActivity /> : <ApplicationTracking />;
