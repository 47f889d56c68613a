import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { clamp } from '@/design/clamp';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

const { colors, radius } = designV1;

interface MeterProps {
  percent: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A percentage, coloured by how good it is. */
export function Meter({ percent, label, style }: MeterProps) {
  const t = useTranslate();
  const color = percent >= 80 ? colors.successInk : percent >= 50 ? colors.accent : colors.warningInk;
  return (
    <View style={[styles.meter, style]}>
      <View style={styles.head}>
        <designV1.Text variant="label" style={styles.label}>
          {label ?? t('localOnboarding.published.strength')}
        </designV1.Text>
        <designV1.Text variant="microStrong" style={{ color }}>
          {Math.round(percent)}%
        </designV1.Text>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${clamp(percent, 0, 100)}%`, backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  meter: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  track: {
    height: 8,
    borderRadius: radius.pill,
    overflow: 'hidden',
    backgroundColor: colors.surfaceTrack,
  },
  fill: { height: 8, borderRadius: radius.pill },
});
