import { useState } from 'react';

import { getApiErrorMessage, isDeadChallengeError } from '@/core/api/error-message';
import { finishWizard } from '@/core/links/links';
import type { AuthResult } from '@/core/session/auth-service';
import type { SignupGoal } from '@/core/session/records';
import { useConfirmResumeMutation, useDeclineResumeMutation } from '@/data/account/queries';
import type { Repeatable } from '@/data/writes';
import { Banner } from '@/design/Banner';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { PillButton } from '@/design/PillButton';
import { dayText, readMoment } from '@/i18n/calendar';
import { useLocale, useTranslate } from '@/i18n/LocaleProvider';

import { TextLink } from '../TextLink';
import { goBack, openWebPage } from '../navigation';
import { useSignInSubmit } from '../useSignInSubmit';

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
  const submit = useSignInSubmit(
    ({ isMine, idempotencyKey }: Repeatable<{ isMine: boolean }>): Promise<AuthResult | null> =>
      isMine
        ? confirmation.mutateAsync({ resumeToken, idempotencyKey })
        : refusal.mutateAsync(resumeToken).then(() => null),
  );
  const answer = (isMine: boolean) =>
    submit({ isMine }, { onSuccess: (reply) => (reply ? onConfirmed(reply) : setDeclined(true)) });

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
            loading={confirmation.isPending}
            disabled={refusal.isPending}
            onPress={() => answer(true)}
          />
          <TextLink
            label={t('otp.resume.notMine')}
            disabled={confirmation.isPending || refusal.isPending}
            onPress={() => answer(false)}
          />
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
