import { useState } from 'react';

import { isDeadChallengeError } from '@/core/api/error-message';
import { useOnce } from '@/core/query/useOnce';
import { useOnePress } from '@/core/query/useOnePress';
import type { AuthChallenge } from '@/core/session/records';
import { useResendChallengeMutation, useVerifyPhoneMutation } from '@/data/account/queries';
import { useTranslate } from '@/i18n/LocaleProvider';

import { CodeScreen } from './CodeScreen';
import { RESEND_SECONDS, ResendLine } from './ResendLine';
import { TextLink } from '../TextLink';
import { useCountdown } from './useCountdown';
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
  const verify = useOnce(verification.mutateAsync);
  const [checking, resend] = [useOnePress(), useOnePress()];

  const submit = (code: string) =>
    checking.press(() => verify({ challengeId, code }), {
      onSuccess: leaveSetting,
      onError: () => setTyped(''),
    });
  const pressResend = () => {
    verification.reset(); // what it said is about the code before
    const waitAgain = () => restart(RESEND_SECONDS);
    void resend.press(() => resending.mutateAsync(challengeId), { onSuccess: waitAgain, onError: waitAgain });
  };

  const isHeld = checking.isPending && !checking.isOnItsWay;
  const error = verification.error ?? resending.error;
  return (
    <CodeScreen
      tone="lime"
      onBack={() => (isHeld ? checking.takeBack() : onStartAgain())}
      eyebrow={t('settings.verifyPhone.eyebrow')}
      title={t('settings.verifyPhone.codeTitle')}
      subtitle={t('settings.verifyPhone.sentTo', { phone })}
      typed={typed}
      onType={setTyped}
      onSubmit={submit}
      isChecking={checking.isPending}
      isWrong={verification.isError}
      error={error}
      belowButton={<TextLink label={t('settings.verifyPhone.notNow')} onPress={leaveSetting} />}
    >
      <ResendLine
        isDead={isDeadChallengeError(error)}
        secondsLeft={secondsLeft}
        isSending={resend.isPending}
        onResend={pressResend}
        onNewCode={onStartAgain}
      />
    </CodeScreen>
  );
}
