import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from './Button';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

export interface StateBlockProps {
  title: string;
  icon?: IconName;
  message?: string;
  actionLabel?: string;
  onAction?: () => void;
  secondaryLabel?: string;
  onSecondary?: () => void;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of a screen or section that has nothing normal to show. */
export function StateBlock({ title, icon, message, tone = 'primary', style, ...actions }: StateBlockProps) {
  const { actionLabel, onAction, secondaryLabel, onSecondary } = actions;
  const { well, glyph } = tones[tone];
  return (
    <View style={[styles.block, style]}>
      {icon && (
        <View style={[styles.well, { backgroundColor: well }]}>
          <Icon name={icon} size={28} color={glyph} />
        </View>
      )}
      <Text variant="h5" align="center">
        {title}
      </Text>
      {message ? (
        <Text variant="bodySm" tone="subtle" align="center" style={styles.message}>
          {message}
        </Text>
      ) : null}
      {actionLabel && onAction ? (
        <Button label={actionLabel} size="lg" onPress={onAction} style={styles.action} />
      ) : null}
      {secondaryLabel && onSecondary ? (
        <Button label={secondaryLabel} variant="ghost" onPress={onSecondary} style={styles.secondary} />
      ) : null}
    </View>
  );
}

const tones = {
  primary: { well: colors.leaf, glyph: colors.primary },
  error: { well: tints.error10, glyph: colors.errorInk },
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: spacing.lg, paddingVertical: spacing.xl },
  well: {
    width: 60,
    height: 60,
    borderRadius: radius.xl,
    marginBottom: spacing.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: { marginTop: spacing.sm, maxWidth: 300 },
  action: { marginTop: spacing.lg, minWidth: 200 },
  secondary: { marginTop: spacing.xs },
});
