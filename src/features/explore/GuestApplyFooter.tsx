import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/design/Button';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { controlHeight } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import { guestEntry } from '@/features/account/guest-entry';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Stands under an open job where somebody with an account would apply. */
export function GuestApplyFooter() {
  const t = useTranslate();
  const { fontScale } = useWindowDimensions();
  return (
    <designV1.StickyFooter style={styles.footer}>
      <Text variant="caption" tone="subtle" align="center">
        {t('explore.guest.prompt')}
      </Text>
      <View style={styles.actions}>
        <Button
          variant="outline"
          size="lg"
          label={t('explore.guest.login')}
          onPress={guestEntry.login}
          style={styles.login}
        />
        <PillButton
          tone="inkLime"
          label={t('explore.guest.join')}
          onPress={guestEntry.join}
          style={[styles.join, { flexBasis: ROOM_FOR_JOIN * fontScale }]}
        />
      </View>
    </designV1.StickyFooter>
  );
}

/** With less it gets a line of its own. */
const ROOM_FOR_JOIN = 150;

const styles = StyleSheet.create({
  footer: { flexDirection: 'column', gap: 10 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  login: { flexShrink: 0, minHeight: controlHeight.cta },
  join: { flexGrow: 1, flexShrink: 1 },
});
