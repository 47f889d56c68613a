import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiError } from '@/core/api/api-error';
import { getApiErrorMessage } from '@/core/api/error-message';
import { router } from '@/core/links/links';
import { useTextParam } from '@/core/links/params';
import { useOnePress } from '@/core/query/useOnePress';
import { useAccountHintMutation } from '@/data/account/queries';
import { Banner } from '@/design/Banner';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { WhileSending } from '@/design/WhileSending';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ContactField } from '../contact/ContactField';
import { isEmail } from '../contact/email-rules';
import { formatInternational, normaliseIdentifier } from '../contact/phone-rules';
import { PhoneRules } from '../contact/PhoneRules';
import { useContactEntry } from '../contact/useContactEntry';
import { TextLink } from '../TextLink';
import { goBack, openWebPage } from '../navigation';

/** For people whom no code reaches. It never tells whether a contact has an account. */
export const SignInHelpScreen = () => (
  <PhoneRules>
    <AccountSearch />
  </PhoneRules>
);

function AccountSearch() {
  const t = useTranslate();
  const identifier = useTextParam('identifier') ?? '';
  const hint = useAccountHintMutation();
  const entry = useContactEntry(hint, isEmail(identifier) ? 'email' : 'phone', identifier);
  const [told, setTold] = useState<string>(); // the contact that has its message
  const { press, isPending } = useOnePress();

  const startAgain = () => {
    setTold(undefined);
    entry.startAgain();
    hint.reset();
  };
  const send = () => {
    const entered = entry.check();
    if (!entered) return;
    const { method, contact } = entered;
    const tell = () => setTold(method === 'phone' ? formatInternational(contact) : contact);
    press(() => hint.mutateAsync(normaliseIdentifier(contact)), {
      onSuccess: tell,
      onError: (error) => isToldToday(error) && tell(),
    });
  };

  return (
    <BlockScreen
      tone="ink"
      onBack={goBack}
      backLabel={t('common.back')}
      eyebrow={t('phone.signInEyebrow')}
      title={t('auth.signInHelp.title')}
      subtitle={t('auth.signInHelp.body')}
      footer={
        told ? (
          <PillButton
            tone={blockPillTone('ink')}
            label={t('auth.signInHelp.createAccount')}
            onPress={() => router.replace('/(auth)/language')}
          />
        ) : (
          <PillButton
            tone={blockPillTone('ink')}
            label={t('auth.signInHelp.submit')}
            loading={isPending}
            onPress={send}
          />
        )
      }
    >
      {told ? (
        <>
          <Banner
            tone="success"
            message={t(isToldToday(hint.error) ? 'auth.signInHelp.alreadySent' : 'auth.signInHelp.sent', {
              contact: told,
            })}
          />
          <Text tone="subtle">{t('auth.signInHelp.noMessage')}</Text>
          <TextLink label={t('auth.signInHelp.tryAnother')} onPress={startAgain} />
        </>
      ) : (
        <>
          <WhileSending isPending={isPending}>
            <ContactField {...entry.field} />
          </WhileSending>
          {hint.error && !isToldToday(hint.error) && (
            <Banner tone="error" message={getApiErrorMessage(hint.error, t)} />
          )}
        </>
      )}
      <View style={styles.more}>
        <Text variant="bodySm" tone="subtle">
          {t('auth.signInHelp.moreTitle')}
        </Text>
        <TextLink
          accessibilityRole="link"
          label={t('auth.signInHelp.recoverOnWeb')}
          onPress={() => openWebPage('/auth/recover')}
        />
        <TextLink
          accessibilityRole="link"
          label={t('otp.resume.contactSupport')}
          onPress={() => openWebPage('/contact')}
        />
      </View>
    </BlockScreen>
  );
}

/** The contact had its message earlier today. */
const isToldToday = (error: unknown) => error instanceof ApiError && error.code === 'AUTH_RATE_LIMITED';

const styles = StyleSheet.create({ more: { alignItems: 'center', marginTop: spacing.md } });
