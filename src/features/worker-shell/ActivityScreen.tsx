import { useSession } from '@/core/session/useSession';

import { LocalWorkerActivity } from './LocalWorkerActivity';
import { ProfessionalTab } from './ProfessionalTab';

/** The activity tab, by the lane that the person works in. */
export const ActivityScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerActivity /> : <ProfessionalTab />;
