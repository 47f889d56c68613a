import { StyleSheet, View } from 'react-native';

import type { ProfileLanguage } from '@/data/professional-profile/records';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

export function LanguageList({ languages }: { languages: readonly ProfileLanguage[] }) {
  const t = useTranslate();
  return (
    <View style={styles.list}>
      {languages.map(({ id, languageId, language, level }) => (
        <View key={id} style={styles.row}>
          <Text variant="titleSm" style={styles.name}>
            {language?.name || t('profile.languageNumber', { id: languageId })}
          </Text>
          <Text variant="caption" tone="subtle">
            {t(`profile.levels.${level}`)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
