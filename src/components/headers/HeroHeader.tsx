import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/design/IconButton';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface HeroHeaderProps {
  title: string;
  caption?: string;
  eyebrow?: string;
  onBack?: () => void;
  backLabel?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The coloured top of a detail screen; it runs under the status bar. */
export function HeroHeader({ title, caption, eyebrow, onBack, backLabel, children, style }: HeroHeaderProps) {
  const t = useTranslate();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.block, { paddingTop: top + spacing.md }, style]}>
      <HeroWave />
      {onBack && (
        <IconButton
          name="arrow-left-linear"
          tone="onDark"
          accessibilityLabel={backLabel ?? t('common.goBack')}
          onPress={onBack}
          style={styles.back}
        />
      )}
      {eyebrow && (
        <View style={styles.eyebrow}>
          <Text variant="nano" tone="inverse" uppercase>
            {eyebrow}
          </Text>
        </View>
      )}
      <Text variant="h2" tone="inverse">
        {title}
      </Text>
      {caption && (
        <Text variant="bodySm" style={styles.caption}>
          {caption}
        </Text>
      )}
      {children}
    </View>
  );
}

/** Beside the back button, where it runs through no text. */
export const HeroWave = () => <Squiggle shape="shallow" placement="topRight" width={200} />;

const styles = StyleSheet.create({
  block: {
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingBottom: 26,
    borderBottomLeftRadius: radius.heroXl,
    borderBottomRightRadius: radius.heroXl,
    backgroundColor: colors.primary,
  },
  back: { alignSelf: 'flex-start', marginBottom: spacing.md },
  eyebrow: {
    alignSelf: 'flex-start',
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: radius.pill,
    backgroundColor: tints.onDark16,
  },
  caption: { marginTop: 3, color: tints.onDark82 },
});
