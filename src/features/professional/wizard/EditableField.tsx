import { StyleSheet, View } from 'react-native';

import { controlBox } from '@/design/control-box';
import { FilledChevron } from '@/design/FilledChevron';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

interface EditableFieldProps {
  label: string;
  value?: string;
  /** Stands where nothing is known. */
  placeholder: string;
  emphasis?: 'plain' | 'strong';
  error?: string;
  /** Opens the picker that changes the value. */
  onPress: () => void;
}

/** A value that was read, not typed, and can be corrected. */
export function EditableField({
  label,
  value = '',
  placeholder,
  emphasis = 'plain',
  error,
  onPress,
}: EditableFieldProps) {
  const t = useTranslate();
  const isKnown = !!value.trim();
  const shown = isKnown ? value : placeholder;
  return (
    <View style={styles.field}>
      <Touchable
        label={`${label}: ${shown}`}
        accessibilityHint={t('proOnboarding.editHint')}
        pressedOpacity={0.8}
        onPress={onPress}
        style={[controlBox.filled, error ? controlBox.error : null]}
      >
        <View style={controlBox.filledColumn}>
          <Text variant="microStrong" tone="subtle">
            {label}
          </Text>
          <Text
            variant={emphasis === 'strong' ? 'title' : 'body'}
            tone={isKnown ? 'default' : 'faint'}
            numberOfLines={2}
            style={styles.value}
          >
            {shown}
          </Text>
        </View>
        <FilledChevron icon="pen-2-linear" />
      </Touchable>
      {error && (
        <Text variant="micro" tone="error">
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 6 }, value: { marginTop: 3 } });
