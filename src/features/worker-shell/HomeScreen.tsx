import { useSession } from '@/core/session/useSession';

import { LocalWorkerHome } from './LocalWorkerHome';
import { ProfessionalHome } from './ProfessionalHome';

/** The home tab, by the lane that the person works in. */
export const HomeScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerHome /> : <ProfessionalHome />;
