import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface FormErrorSummaryProps {
  errors: readonly string[];
  /** The heading, in place of the number of errors. */
  message?: string | null;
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
        <Text variant="captionStrong" tone="error">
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
    paddingHorizontal: 15,
    paddingVertical: 13,
    borderRadius: radius.lg,
    backgroundColor: colors.errorSoft,
  },
  glyph: { marginTop: 1 },
  texts: { flex: 1, gap: spacing.xs },
});
