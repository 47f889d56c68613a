import { useSession } from '@/core/session/useSession';
import { SettingsMenu } from '@/features/account/settings/SettingsMenu';
import { LocalWorkerProfile } from '@/features/local-worker/profile/LocalWorkerProfile';

/** The profile tab, by the lane that the person works in. */
export const ProfileScreen = () =>
  useSession().seekerMode === 'INFORMAL' ? <LocalWorkerProfile /> : <SettingsMenu />;
