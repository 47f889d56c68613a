import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/design/IconButton';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

interface PageHeaderProps {
  title: string;
  /** Its line keeps its place while there is none. */
  caption: string | undefined;
  onBack: () => void;
  /** What assistive technology reads; "Back" when absent. */
  backLabel?: string;
  /** A form leaves the room to what is typed: its title is smaller, and its caption one line. */
  variant?: 'page' | 'form';
  /** At the right end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The way back beside the title, at the top of a page. */
export function PageHeader({
  title,
  caption,
  onBack,
  backLabel,
  variant = 'page',
  children,
  style,
}: PageHeaderProps) {
  const t = useTranslate();
  const isForm = variant === 'form';
  return (
    <View style={[styles.row, style]}>
      <IconButton
        name="arrow-left-linear"
        accessibilityLabel={backLabel ?? t('common.back')}
        onPress={onBack}
      />
      <View style={styles.texts}>
        <Text
          variant={isForm ? 'title' : 'h3'}
          accessibilityRole="header"
          numberOfLines={isForm ? 2 : undefined}
        >
          {title}
        </Text>
        <Text variant="caption" tone="subtle" numberOfLines={isForm ? 1 : undefined}>
          {caption}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
