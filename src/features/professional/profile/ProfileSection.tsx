import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/design/Card';
import { Placeholder } from '@/design/Placeholder';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

interface ProfileSectionProps {
  title: string;
  /** At the right of the title. */
  action?: ReactNode;
  isEmpty?: boolean;
  /** Shown when it is. */
  empty?: string;
  children: ReactNode;
}

export function ProfileSection({ title, action, isEmpty = false, empty, children }: ProfileSectionProps) {
  const t = useTranslate();
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <Text variant="h5" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      {isEmpty ? <Placeholder message={empty ?? t('profile.nothingYet')} /> : children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 30 },
  title: { flex: 1 },
});
