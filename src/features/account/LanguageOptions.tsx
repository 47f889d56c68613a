import { StyleSheet, View } from 'react-native';

import { CheckDot } from '@/design/CheckDot';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';
import { LOCALE_LABELS, SUPPORTED_LOCALES, type Locale } from '@/i18n/t';

interface LanguageOptionsProps {
  value: Locale;
  onChange: (locale: Locale) => void;
  disabled?: boolean;
}

export const LanguageOptions = ({ value, onChange, disabled = false }: LanguageOptionsProps) => (
  <View accessibilityRole="radiogroup" style={styles.list}>
    {SUPPORTED_LOCALES.map((locale) => {
      const { greeting, native } = LOCALE_LABELS[locale];
      const selected = locale === value;
      return (
        <Touchable
          key={locale}
          accessibilityRole="radio"
          label={native}
          aria-selected={selected}
          aria-checked={selected}
          disabled={disabled}
          onPress={() => onChange(locale)}
          style={[styles.option, selected && styles.selected]}
        >
          <View style={styles.badge}>
            <Text variant="buttonSm">{locale.toUpperCase()}</Text>
          </View>
          <View style={styles.texts}>
            <Text variant="numericLg">{greeting}</Text>
            <Text variant="caption" tone="muted">
              {native}
            </Text>
          </View>
          <CheckDot selected={selected} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: spacing.md,
    borderRadius: radius.hero,
    backgroundColor: colors.surfaceSubtle,
  },
  selected: { backgroundColor: colors.lime },
  badge: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
});
