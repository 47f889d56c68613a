import { StyleSheet, View } from 'react-native';

import { router } from '@/core/links/links';
import { useChangeLanguage } from '@/data/account/useChangeLanguage';
import { BlockScreen } from '@/design/BlockScreen';
import { blockPillTone } from '@/design/block-tones';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import { useLocale } from '@/i18n/LocaleProvider';

import { goBack } from '../navigation';
import { LanguageOptions } from '../LanguageOptions';

export function LanguageScreen() {
  const { locale, t } = useLocale();
  return (
    <BlockScreen
      tone="primary"
      onBack={goBack}
      backLabel={t('common.back')}
      eyebrow={t('language.eyebrow')}
      title={t('language.title')}
      subtitle={t('language.subtitle')}
      footer={
        <PillButton
          tone={blockPillTone('primary')}
          label={t('common.continue')}
          onPress={() => router.push('/(auth)/account-type')}
        />
      }
    >
      <LanguageOptions value={locale} onChange={useChangeLanguage()} />
      <View style={styles.note}>
        <Icon name="settings-linear" size={18} color={colors.primary} />
        <Text variant="caption" tone="subtle" style={styles.noteText}>
          {t('language.settingsNote')}
        </Text>
      </View>
    </BlockScreen>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingTop: spacing.xs },
  noteText: { flex: 1 },
});
