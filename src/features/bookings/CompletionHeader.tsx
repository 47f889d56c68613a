import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/design/IconButton';
import { Text } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface CompletionHeaderProps {
  title: string;
  caption?: string;
  onBack: () => void;
  backLabel?: string;
  /** "quiet" leaves the lead to the card below. */
  variant?: 'title' | 'quiet';
}

/** The top row of the screens that end a booking. */
export function CompletionHeader({
  title,
  caption,
  onBack,
  backLabel,
  variant = 'title',
}: CompletionHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <IconButton
        name="arrow-left-linear"
        shape="circle"
        accessibilityLabel={backLabel ?? t('common.goBack')}
        onPress={onBack}
      />
      <View style={styles.texts}>
        {variant === 'title' ? (
          <Text variant="h5">{title}</Text>
        ) : (
          <Text variant="buttonSm" tone="subtle">
            {title}
          </Text>
        )}
        {caption && (
          <Text variant="micro" tone="subtle">
            {caption}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm + 4,
    paddingHorizontal: 20,
    paddingTop: spacing.sm,
  },
  texts: { flex: 1 },
});
