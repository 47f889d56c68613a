import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon } from '../Icon';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

interface FormErrorSummaryProps {
  errors: readonly string[];
  /** The heading, in place of the number of errors. */
  message?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells why a form can't go on. Nothing is drawn while it can. */
export function FormErrorSummary({ errors, message, style }: FormErrorSummaryProps) {
  const t = useTranslate();
  if (!errors.length && !message) return null;
  return (
    <View accessibilityRole="alert" accessibilityLiveRegion="polite" style={[styles.box, style]}>
      <Icon name="danger-circle-linear" size={19} color={colors.errorInk} style={styles.glyph} />
      <View style={styles.texts}>
        <Text variant="label" tone="error">
          {message || t('common.errors.fixFields', { count: errors.length })}
        </Text>
        {errors.map((error, index) => (
          <Text key={index} variant="micro" tone="error">
            • {error}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    backgroundColor: tints.error09,
    borderWidth: 1,
    borderColor: tints.error30,
    borderRadius: radius.md,
  },
  glyph: { marginTop: 1 },
  texts: { flex: 1, gap: spacing.xs },
});
