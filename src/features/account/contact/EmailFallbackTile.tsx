import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { IconTile } from '@/design/IconTile';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { maskEmail } from './email-rules';

interface EmailFallbackTileProps {
  /** The account's whole address; only a part of it is shown. */
  email: string;
  pending: boolean;
  onPress: () => void;
}

/** Offers to send the code by e-mail when no SMS comes through. */
export function EmailFallbackTile({ email, pending, onPress }: EmailFallbackTileProps) {
  const t = useTranslate();
  const action = t(pending ? 'otp.emailFallback.switching' : 'otp.emailFallback.action');
  const caption = t('otp.emailFallback.caption', { email: maskEmail(email) });
  return (
    <View style={styles.offer}>
      <Text variant="bodySm" tone="subtle">
        {t('otp.emailFallback.prompt')}
      </Text>
      <Touchable
        label={action}
        accessibilityHint={caption}
        disabled={pending}
        onPress={onPress}
        style={styles.tile}
      >
        <IconTile icon="letter-bold" size={40} tone="sky" />
        <View style={styles.texts}>
          <Text variant="bodySmStrong">{action}</Text>
          <Text variant="caption" style={styles.caption}>
            {caption}
          </Text>
        </View>
        <Icon name="alt-arrow-right-linear" size={18} color={colors.skyInk} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { gap: spacing.sm, marginBottom: spacing.sm },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm + 4,
    padding: spacing.sm + 4,
    borderRadius: radius.card,
    backgroundColor: colors.skySoft,
  },
  texts: { flex: 1 },
  caption: { color: colors.skyInk },
});
