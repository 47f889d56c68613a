import { useState } from 'react';

import { isDeadChallengeError } from '@/core/api/error-message';
import { useOnePress } from '@/core/query/useOnePress';
import { useOldSubmit } from '@/core/query/useOldSubmit';
import type { AuthChallenge } from '@/core/session/records';
import { useResendChallengeMutation, useVerifyPhoneMutation } from '@/data/account/queries';
import { useTranslate } from '@/i18n/LocaleProvider';

import { CodeScreen } from './CodeScreen';
import { RESEND_SECONDS, ResendLine } from './ResendLine';
import { TextLink } from '../TextLink';
import { useCountdown } from './useCountdown';
import { useNewestCode } from './useNewestCode';
import { leaveSetting } from '../navigation';

interface PhoneCodeEntryProps {
  phone: string;
  challenge: AuthChallenge;
  onStartAgain: () => void;
}

export function PhoneCodeEntry({ phone, challenge, onStartAgain }: PhoneCodeEntryProps) {
  const t = useTranslate();
  const { challengeId = '', resendAfter = RESEND_SECONDS } = challenge;
  const [typed, setTyped] = useState('');
  const { secondsLeft, restart } = useCountdown(resendAfter);
  const verification = useVerifyPhoneMutation();
  const resending = useResendChallengeMutation();
  const verify = useOldSubmit(verification.mutateAsync);
  const { press: resend } = useOnePress();

  const submitNewest = useNewestCode<unknown>((code, handlers) => verify({ challengeId, code }, handlers));
  const submit = (code: string) =>
    submitNewest(code, { onSuccess: leaveSetting, onError: () => setTyped('') });
  const pressResend = () => {
    verification.reset(); // what it said is about the code before
    const waitAgain = () => restart(RESEND_SECONDS);
    resend(() => resending.mutateAsync(challengeId), { onSuccess: waitAgain, onError: waitAgain });
  };

  const error = verification.error ?? resending.error;
  return (
    <CodeScreen
      tone="lime"
      onBack={onStartAgain}
      eyebrow={t('settings.verifyPhone.eyebrow')}
      title={t('settings.verifyPhone.codeTitle')}
      subtitle={t('settings.verifyPhone.sentTo', { phone })}
      typed={typed}
      onType={setTyped}
      onSubmit={submit}
      verification={verification}
      error={error}
      belowButton={<TextLink label={t('settings.verifyPhone.notNow')} onPress={leaveSetting} />}
    >
      <ResendLine
        isDead={isDeadChallengeError(error)}
        secondsLeft={secondsLeft}
        isSending={resending.isPending}
        onResend={pressResend}
        onNewCode={onStartAgain}
      />
    </CodeScreen>
  );
}
