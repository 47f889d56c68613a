import { useState } from 'react';

import { getApiErrorMessage, isDeadChallengeError } from '@/core/api/error-message';
import { finishWizard } from '@/core/links/links';
import { useOnce } from '@/core/query/useOnce';
import { useOnePress } from '@/core/query/useOnePress';
import type { AuthResult } from '@/core/session/auth-service';
import type { SignupGoal } from '@/core/session/records';
import { useConfirmResumeMutation, useDeclineResumeMutation } from '@/data/account/queries';
import { Banner } from '@/design/Banner';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { PillButton } from '@/design/PillButton';
import { dayText, readMoment } from '@/i18n/calendar';
import { useLocale, useTranslate } from '@/i18n/LocaleProvider';

import { TextLink } from '../TextLink';
import { goBack, openWebPage } from '../navigation';
import { useSigningIn } from '../useSigningIn';

/** A sign-up that was begun with this contact and never finished. */
export interface ResumeOffer {
  resumeToken: string;
  startedAt?: string;
  goal?: SignupGoal;
}

interface ResumePromptProps {
  offer: ResumeOffer;
  onConfirmed: (reply: AuthResult) => void;
}

/** Asks whose sign-up that is: somebody may have mistyped their number. */
export function ResumePrompt({ offer: { resumeToken, startedAt, goal }, onConfirmed }: ResumePromptProps) {
  const { locale, t } = useLocale();
  const [isDeclined, setDeclined] = useState(false);
  const confirmation = useConfirmResumeMutation();
  const refusal = useDeclineResumeMutation();
  const [confirm, decline] = [useOnce(confirmation.mutateAsync), useOnce(refusal.mutateAsync)];
  const [yes, no] = [useSigningIn(), useOnePress()];
  const goOn = () => yes.press(() => confirm({ resumeToken }), { onSuccess: onConfirmed });
  const stop = () => no.press(() => decline({ resumeToken }), { onSuccess: () => setDeclined(true) });

  if (isDeclined) return <ResumeDeclined />;
  const begun = readMoment(startedAt);
  const error = confirmation.error ?? refusal.error;
  return (
    <BlockScreen
      tone="lime"
      onBack={goBack}
      backLabel={t('common.back')}
      eyebrow={t('phone.signInEyebrow')}
      title={t('otp.resume.title')}
      subtitle={t('otp.resume.body', {
        date: begun ? dayText(begun, locale, { dateStyle: 'long' }) : t('otp.resume.recently'),
        goal: t(`otp.resume.goals.${goal ?? 'unknown'}`),
      })}
      footer={
        <>
          <PillButton
            tone={blockPillTone('lime')}
            label={t('otp.resume.mine')}
            loading={yes.isPending}
            disabled={no.isPending}
            onPress={goOn}
          />
          <TextLink label={t('otp.resume.notMine')} disabled={yes.isPending || no.isPending} onPress={stop} />
        </>
      }
    >
      {error && <Banner tone="error" message={getApiErrorMessage(error, t)} />}
      {isDeadChallengeError(error) && <TextLink label={t('otp.sendNewCode')} onPress={goBack} />}
    </BlockScreen>
  );
}

function ResumeDeclined() {
  const t = useTranslate();
  return (
    <BlockScreen
      tone="lime"
      onBack={() => finishWizard('/(auth)/welcome', '/(auth)/welcome')}
      backLabel={t('common.back')}
      eyebrow={t('phone.signInEyebrow')}
      title={t('otp.resume.declinedTitle')}
      subtitle={t('otp.resume.declinedBody')}
      footer={
        <PillButton
          tone={blockPillTone('lime')}
          label={t('otp.resume.contactSupport')}
          onPress={() => openWebPage('/contact')}
        />
      }
    />
  );
}
