import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

import { TextLink } from '../TextLink';

/** How long a new code has to be waited for. */
export const RESEND_SECONDS = 30;

interface ResendLineProps {
  /** The code is beyond use: only a new one helps. */
  isDead: boolean;
  secondsLeft: number;
  isSending: boolean;
  onResend: () => void;
  onNewCode: () => void;
}

/** Below a one-time code: what to do when it doesn't come, or no longer works. */
export function ResendLine({ isDead, secondsLeft, isSending, onResend, onNewCode }: ResendLineProps) {
  const t = useTranslate();
  if (isDead) return <TextLink label={t('otp.sendNewCode')} onPress={onNewCode} />;
  if (!secondsLeft) {
    const label = t(isSending ? 'otp.resending' : 'otp.resend');
    return <TextLink lead={t('otp.resendPrompt')} label={label} disabled={isSending} onPress={onResend} />;
  }
  const seconds = `${Math.floor(secondsLeft / 60)}:${String(secondsLeft % 60).padStart(2, '0')}`;
  return (
    <View style={styles.waiting}>
      <Text variant="bodySm" tone="subtle">
        {t('otp.resendPrompt')}
      </Text>
      <Text variant="numericSm" tone="muted">
        {t('otp.resendCountdown', { seconds })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 14, // as tall as the link that follows
  },
});
