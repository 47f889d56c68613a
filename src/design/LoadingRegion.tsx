import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

interface LoadingRegionProps {
  /** What is loading; "Loading…" when absent. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** All that a placeholder draws, announced as one progress bar. */
export function LoadingRegion({ label, style, children }: LoadingRegionProps) {
  const t = useTranslate();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? t('common.loading')}
      style={style}
    >
      {children}
    </View>
  );
}
