import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/design/IconButton';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface SettingsHeaderProps {
  title: string;
  caption: string;
  onBack: () => void;
}

export function SettingsHeader({ title, caption, onBack }: SettingsHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <IconButton name="arrow-left-linear" accessibilityLabel={t('common.back')} onPress={onBack} />
      <View style={styles.texts}>
        <Text variant="h3" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="caption" tone="subtle">
          {caption}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
});
