import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { StatusTone } from '../StatusChip';
import { Text } from './Text';
import { colors, radius, tints } from './tokens';

interface StatusChipProps {
  label: string;
  tone?: StatusTone;
  style?: StyleProp<ViewStyle>;
}

export function StatusChip({ label, tone = 'neutral', style }: StatusChipProps) {
  const { background, ink } = tones[tone];
  return (
    <View style={[styles.pill, { backgroundColor: background }, style]}>
      <Text variant="microStrong" style={[styles.label, { color: ink }]}>
        {label}
      </Text>
    </View>
  );
}

const tones: Record<StatusTone, { background: string; ink: string }> = {
  neutral: { background: colors.surfaceChip, ink: colors.textSubtle },
  info: { background: tints.info12, ink: colors.infoInk },
  warning: { background: tints.warning16, ink: colors.warningInk },
  success: { background: tints.success14, ink: colors.successInk },
  progress: { background: tints.primary12, ink: colors.primary },
  error: { background: tints.error13, ink: colors.errorInk },
};

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: radius.pill, paddingHorizontal: 10, paddingVertical: 5 },
  label: { includeFontPadding: false },
});
