import { useState } from 'react';

import { Logo } from '@/components/Logo';
import { getApiErrorMessage } from '@/core/api/error-message';
import { router, withParams } from '@/core/links/links';
import { Banner } from '@/design/Banner';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { PillButton } from '@/design/PillButton';
import { WhileSending } from '@/design/WhileSending';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ActionBanner } from './ActionBanner';
import { ContactField } from '../contact/ContactField';
import { isEmail } from '../contact/email-rules';
import { isValidPhone } from '../contact/phone-rules';
import { TextLink } from '../TextLink';
import type { useSignIn } from './useSignIn';
import { goBack } from '../navigation';

interface SignInFormProps {
  signIn: ReturnType<typeof useSignIn>;
  /** What is known already. */
  contact: { phone: string; email: string };
}

export function SignInForm({ signIn, contact }: SignInFormProps) {
  const t = useTranslate();
  const [phone, setPhone] = useState(contact.phone);
  const [email, setEmail] = useState(contact.email);
  const { method, isChecked = false, notice, emailAccount, error } = signIn;
  const typed = method === 'phone' ? phone : email.trim();

  const send = () => {
    signIn.check();
    if (method === 'phone' ? isValidPhone(phone) : isEmail(email)) signIn.send(method, typed);
  };
  const edit = (set: (contact: string) => void) => (contact: string) => {
    set(contact);
    signIn.forgetAnswer();
  };

  return (
    <BlockScreen
      tone="ink"
      onBack={goBack}
      backLabel={t('common.back')}
      headerRight={<Logo variant="lockupOnDark" height={24} />}
      eyebrow={t('phone.signInEyebrow')}
      title={t('phone.signInTitle')}
      titleHighlight={t('phone.signInTitleHighlight')}
      subtitle={t('phone.signInBody')}
      footer={
        <>
          <PillButton
            tone={blockPillTone('ink')}
            label={t('phone.sendCode')}
            loading={signIn.isPending}
            onPress={send}
          />
          <TextLink
            accessibilityRole="link"
            lead={t('phone.newHere')}
            label={t('phone.createAccountLink')}
            onPress={() => router.replace('/(auth)/language')}
          />
          <TextLink
            accessibilityRole="link"
            label={t('phone.needHelp')}
            onPress={() => router.push(withParams('/(auth)/sign-in-help', { identifier: typed }))}
          />
        </>
      }
    >
      <WhileSending isPending={signIn.isPending}>
        <ContactField
          method={method}
          onChoose={signIn.choose}
          phone={phone}
          onPhone={edit(setPhone)}
          email={email}
          onEmail={edit(setEmail)}
          isChecked={isChecked}
          autoFocus
        />
      </WhileSending>
      {notice && <Banner message={t(notice)} />}
      {emailAccount && (
        <ActionBanner
          message={t('phone.usesEmail', { email: emailAccount.maskedEmail })}
          label={t('phone.sendToEmail')}
          disabled={signIn.isPending}
          onPress={signIn.sendToEmail}
        />
      )}
      {error && <Banner tone="error" message={getApiErrorMessage(error, t)} />}
    </BlockScreen>
  );
}
