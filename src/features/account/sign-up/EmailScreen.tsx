import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { router } from '@/core/links/links';
import { BlockBadge } from '@/design/BlockBadge';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { Checkbox } from '@/design/Checkbox';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { isEmail } from '../contact/email-rules';
import { EmailField } from '../contact/EmailField';
import { goBack } from '../navigation';
import { beginSignIn } from '../useSigningIn';
import { useSignupDraft } from './signup-draft';

/** Asks those for their e-mail address first who are mostly reached by it. */
export function EmailScreen() {
  const t = useTranslate();
  const { draft, update } = useSignupDraft();
  const [email, setEmail] = useState(draft.email);
  const [isRefused, setRefused] = useState(false);
  useJourneyStep('contact');

  const edit = (text: string) => {
    beginSignIn();
    setEmail(text);
    if (isEmail(text)) setRefused(false);
  };
  const goOn = () => {
    if (!isEmail(email)) return setRefused(true);
    update({ email: email.trim() });
    router.push('/(auth)/phone?mode=register');
  };

  return (
    <BlockScreen
      tone="sky"
      onBack={goBack}
      backLabel={t('common.back')}
      badge={<GoalBadge />}
      title={t('email.title')}
      subtitle={t('email.subtitle')}
      footer={<PillButton tone={blockPillTone('sky')} label={t('common.continue')} onPress={goOn} />}
    >
      <EmailField value={email} onChangeText={edit} error={isRefused ? t('email.invalid') : undefined} />
      <View style={styles.privacy}>
        <Icon name="shield-check-linear" size={16} color={colors.primary} />
        <Text variant="micro" tone="subtle" style={styles.privacyText}>
          {t('email.privacy')}
        </Text>
      </View>
      <Checkbox
        variant="card"
        checked={draft.emailOptIn}
        onChange={(emailOptIn) => update({ emailOptIn })}
        label={t('email.consentLabel')}
        caption={t('email.consentCaption')}
      />
    </BlockScreen>
  );
}

function GoalBadge() {
  const t = useTranslate();
  const { goal } = useSignupDraft().draft;
  if (goal === 'FIND_PROFESSIONAL_JOBS') {
    return <BlockBadge tone="white" icon="case-round-bold" label={t('email.badgeProfessional')} />;
  }
  if (goal === 'HIRE_FOR_TASK') {
    return <BlockBadge tone="white" icon="users-group-rounded-bold" label={t('email.badgeEmployer')} />;
  }
  return null;
}

const styles = StyleSheet.create({
  privacy: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  privacyText: { flex: 1 },
});
