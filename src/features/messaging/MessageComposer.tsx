import { Platform, StyleSheet, View, type TextInputKeyPressEvent, type TextStyle } from 'react-native';

import { Icon } from '@/design/Icon';
import { KeyboardAwareTextInput } from '@/design/KeyboardAwareTextInput';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';
import { typography } from '@/design/typography';
import { useTranslate } from '@/i18n/LocaleProvider';

interface MessageComposerProps {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  onAttach: () => void;
  attaching: boolean;
}

export function MessageComposer({ value, onChangeText, onSend, onAttach, attaching }: MessageComposerProps) {
  const t = useTranslate();
  const isEmpty = !value.trim();
  const submit = () => {
    if (!isEmpty) onSend();
  };
  // In the browser a field of several lines takes the key for a new line.
  const submitOnEnter = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey } = event.nativeEvent as { key: string; shiftKey?: boolean };
    if (key !== 'Enter' || shiftKey) return;
    event.preventDefault();
    submit();
  };
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <KeyboardAwareTextInput
          value={value}
          onChangeText={onChangeText}
          accessibilityLabel={t('messages.composer.label')}
          placeholder={t('messages.composer.placeholder')}
          placeholderTextColor={colors.textPlaceholder}
          maxLength={2000}
          multiline
          allowFontScaling={false}
          returnKeyType="send"
          submitBehavior="submit"
          onSubmitEditing={submit}
          onKeyPress={Platform.OS === 'web' ? submitOnEnter : undefined}
          style={styles.input}
        />
        <Touchable
          label={t('messages.composer.attach')}
          disabled={attaching}
          onPress={onAttach}
          style={[styles.attach, attaching && styles.dimmed]}
        >
          <Icon name="paperclip-linear" size={21} color={colors.textSubtle} />
        </Touchable>
      </View>
      <Touchable
        label={t('messages.composer.send')}
        disabled={isEmpty}
        onPress={onSend}
        style={[styles.send, isEmpty && styles.dimmed]}
      >
        <Icon name="plain-2-bold" size={21} color={colors.lime} />
      </Touchable>
    </View>
  );
}

const HEIGHT = 48;
const EDGE = 9; // a long text scrolls clear of the round corners
const growing = Platform.select({ web: { fieldSizing: 'content' } as TextStyle });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm, paddingHorizontal: spacing.md },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: HEIGHT,
    paddingLeft: spacing.md,
    borderRadius: radius.hero,
    backgroundColor: colors.surfaceMuted,
  },
  input: {
    ...typography.body,
    ...growing,
    maxHeight: 110 - 2 * EDGE,
    marginVertical: EDGE,
    paddingVertical: 13 - EDGE,
    color: colors.ink,
    textAlignVertical: 'center',
  },
  attach: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  send: {
    width: HEIGHT,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.ink,
  },
  dimmed: { opacity: 0.4 },
});
