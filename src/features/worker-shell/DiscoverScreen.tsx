import { useSession } from '@/core/session/useSession';

import { LocalWorkerDiscover } from './LocalWorkerDiscover';
import { ProfessionalTab } from './ProfessionalTab';

/** The jobs tab, by the lane that the person works in. */
export const DiscoverScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerDiscover /> : <ProfessionalTab />;
