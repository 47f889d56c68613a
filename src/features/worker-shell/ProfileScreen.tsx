import { useSession } from '@/core/session/useSession';
import { LocalWorkerProfile } from '@/features/local-worker/profile/LocalWorkerProfile';
import { ProfessionalProfile } from '@/features/professional/profile/ProfessionalProfile';

/** The profile tab, by the lane that the person works in. */
export const ProfileScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerProfile /> : <ProfessionalProfile />;
