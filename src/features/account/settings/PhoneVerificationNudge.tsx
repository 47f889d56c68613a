import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { router } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { IconTile } from '@/design/IconTile';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { useUserFlag } from '../useUserFlag';

/** On both homes: asks somebody to prove a phone number that no code has reached yet, until they put it off. */
export function PhoneVerificationNudge({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslate();
  const { user } = useSession();
  const pendingFor = user?.phone_verification_pending ? user.id : undefined;
  const { isSet: isDismissed, set: dismiss } = useUserFlag('phone-nudge-dismissed', pendingFor);
  if (isDismissed !== false) return null;

  return (
    <Card style={[styles.card, style]}>
      <View style={styles.head}>
        <IconTile icon="phone-calling-bold" tone="ink" />
        <View style={styles.texts}>
          <Text variant="titleXs">{t('home.phoneNudge.title')}</Text>
          <Text variant="bodySm" tone="subtle">
            {t('home.phoneNudge.body')}
          </Text>
        </View>
      </View>
      <View style={styles.actions}>
        <Button
          size="sm"
          label={t('home.phoneNudge.action')}
          onPress={() => router.push('/settings/verify-phone')}
        />
        <Button size="sm" variant="ghost" label={t('home.phoneNudge.later')} onPress={dismiss} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.sm + 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 4 },
  texts: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
