import { useSegments } from 'expo-router';
import { createContext, use, type ReactNode } from 'react';

import { finishWizard } from '@/core/links/links';
import { useSubmit } from '@/core/query/useSubmit';
import { useActivateProfileMutation } from '@/data/professional-profile/queries';
import type { ActivateProfileInput } from '@/data/professional-profile/service';
import type { Repeatable } from '@/data/writes';
import { useTranslate } from '@/i18n/LocaleProvider';

import { inPlaceOfEarlier } from './activation';

type Sent = ReturnType<typeof useSubmit<Repeatable<ActivateProfileInput>, unknown>>;

const Context = createContext<Sent | null>(null);

/** What the wizard's steps know of the profile's way to the server. */
export const useActivationSending = (): Sent => use(Context)!;

const WIZARD = '/(auth)/onboarding/professional';

/**
 * Makes one profile, however often it is sent and from whichever form. It may be there when its owner has gone to
 * another step: that one gives way to the wizard's end.
 */
export function ActivationSending({ children }: { children: ReactNode }) {
  const t = useTranslate();
  const step = useSegments().at(-1);
  const activate = useActivateProfileMutation().mutateAsync;
  const sending = useSubmit<Repeatable<ActivateProfileInput>, unknown>(activate, {
    name: t('proOnboarding.start.eyebrow'),
    onSent: () => finishWizard(`${WIZARD}/start`, `${WIZARD}/success`),
    ifEarlierArrived: { change: (_earlier, latest) => activate(inPlaceOfEarlier(latest)) },
    isMessageShown: step === 'cv-review' || step === 'manual',
  });
  return <Context value={sending}>{children}</Context>;
}
