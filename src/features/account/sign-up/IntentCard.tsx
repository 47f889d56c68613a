import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { IconTile } from '@/design/IconTile';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';

interface IntentCardProps {
  title: string;
  body: string;
  icon: IconName;
  lane: keyof typeof lanes;
  onPress: () => void;
}

export function IntentCard({ title, body, icon, lane, onPress }: IntentCardProps) {
  const { background, ink, hasSquiggle } = lanes[lane];
  return (
    <Touchable
      label={title}
      accessibilityHint={body}
      onPress={onPress}
      pressedOpacity={0.9}
      style={[styles.card, { backgroundColor: background }]}
    >
      {hasSquiggle && (
        <Squiggle
          shape="shallow"
          placement="topRight"
          width={200}
          color={colors.white}
          opacity={0.8}
          style={styles.wave}
        />
      )}
      <View style={styles.top}>
        <IconTile icon={icon} tone="ink" glyph={background} />
        <View style={styles.token}>
          <Icon name="arrow-right-up-linear" size={18} color={colors.white} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text variant="h3">{title}</Text>
        <Text variant="caption" style={{ color: ink }}>
          {body}
        </Text>
      </View>
    </Touchable>
  );
}

const lanes = {
  lime: { background: colors.lime, ink: colors.leafInk, hasSquiggle: true },
  sky: { background: colors.sky, ink: colors.skyInk, hasSquiggle: false },
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    justifyContent: 'space-between',
    gap: spacing.lg,
    minHeight: 180,
    padding: 20,
    borderRadius: radius.heroXl,
  },
  wave: { top: 10, right: -18 }, // behind the row of the icon, clear of the texts
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  token: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    backgroundColor: colors.ink,
  },
  texts: { gap: spacing.xs, maxWidth: 260 },
});
