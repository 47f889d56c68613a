import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Sent as they are read, in the sender's language. */
export function QuickReplies({ onSelect }: { onSelect: (text: string) => void }) {
  const t = useTranslate();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {replies.map((reply, index) => {
        const text = t(`messages.quickReplies.${reply}`);
        return (
          <Touchable key={reply} label={null} onPress={() => onSelect(text)} style={styles.touch}>
            <View style={[styles.chip, index === 0 && styles.first]}>
              <Text
                variant="captionStrong"
                style={{ color: index === 0 ? colors.limeInk : colors.textMuted }}
              >
                {text}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const replies = ['onMyWay', 'late', 'arrived', 'reschedule'] as const;

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { gap: spacing.sm, paddingHorizontal: spacing.md },
  touch: { minHeight: 48, justifyContent: 'center' },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: radius.pill,
    backgroundColor: colors.surfaceMuted,
  },
  first: { backgroundColor: colors.lime },
});
