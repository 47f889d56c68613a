import { createContext, use, type ReactNode } from 'react';

import { openSettings } from '@/platform/links';

import type { PushPermission } from './push-device';

interface Push {
  permission: PushPermission;
  /** Asks the person, where the phone still lets us ask. */
  enable: () => Promise<PushPermission>;
  openSystemSettings: () => void;
}

const PushContext = createContext<Push | null>(null);

export function usePush(): Push {
  const push = use(PushContext);
  if (!push) throw new Error('usePush must be used inside PushProvider');
  return push;
}

export const PushProvider = ({ children }: { children: ReactNode }) => (
  <PushContext value={unavailable}>{children}</PushContext>
);

const permission: PushPermission = { status: 'unavailable', canAskAgain: false };
const unavailable: Push = {
  permission,
  enable: async () => permission,
  openSystemSettings: () => void openSettings(),
};
