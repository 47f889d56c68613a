import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/design/IconButton';
import { Screen } from '@/design/Screen';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface FailedScreenProps {
  onBack: () => void;
  /** Why there is nothing to see. */
  children: ReactNode;
}

/** In place of a record that could not be loaded: nobody gets stuck there. */
export function FailedScreen({ onBack, children }: FailedScreenProps) {
  const t = useTranslate();
  return (
    <Screen contentContainerStyle={styles.page}>
      <IconButton
        name="arrow-left-linear"
        accessibilityLabel={t('common.goBack')}
        onPress={onBack}
        style={styles.back}
      />
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingTop: spacing.sm },
  back: { alignSelf: 'flex-start' },
});
