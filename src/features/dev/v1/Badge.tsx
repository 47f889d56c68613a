import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fonts } from '@/design/fonts';
import * as designV1 from '@/design/v1';

const { colors, radius, tints } = designV1;

interface BadgeProps {
  label: string;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
}

/** A short word in capitals beside what it marks. */
export const Badge = ({ label, tone = 'primary', style }: BadgeProps) => (
  <View style={[styles.badge, { backgroundColor: tones[tone].background }, style]}>
    <designV1.Text uppercase variant="microStrong" style={[styles.label, { color: tones[tone].ink }]}>
      {label}
    </designV1.Text>
  </View>
);

interface CountBadgeProps {
  count: number;
  max?: number;
  style?: StyleProp<ViewStyle>;
}

/** How many things wait; nothing when none do. */
export const CountBadge = ({ count, max = 99, style }: CountBadgeProps) =>
  count > 0 ? (
    <View style={[styles.count, style]}>
      <designV1.Text variant="microStrong" style={styles.number}>
        {count > max ? `${max}+` : count}
      </designV1.Text>
    </View>
  ) : null;

const tones = {
  primary: { background: tints.primary12, ink: colors.primary },
  accent: { background: tints.accent13, ink: colors.accent },
};

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', borderRadius: radius.pill, paddingHorizontal: 7, paddingVertical: 3 },
  label: { fontFamily: fonts.bodyBold, fontSize: 10, letterSpacing: 0.8 },
  count: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 5,
    borderRadius: radius.pill,
    backgroundColor: colors.accent,
  },
  number: { fontFamily: fonts.bodyBold, fontSize: 10.5, color: colors.white },
});
