import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface NextStepsProps {
  /** Each with a numbered disc or a glyph before its text. */
  steps: readonly { text: string; mark: ReactNode }[];
}

/** "What happens next", on the screens of a moment. */
export function NextSteps({ steps }: NextStepsProps) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      <Text variant="overline" tone="subtle" uppercase>
        {t('localOnboarding.published.next')}
      </Text>
      {steps.map(({ text, mark }) => (
        <View key={text} style={styles.step}>
          {mark}
          <Text variant="bodySm" tone="muted" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: 13,
    padding: 18,
    borderRadius: radius.card,
    backgroundColor: colors.surfaceSubtle,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
