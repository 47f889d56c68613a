import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon, type IconName } from '../Icon';
import { Touchable } from '../Touchable';

export interface StarRatingProps {
  /** Up to 5, in fractions too; whole stars are drawn. */
  value: number;
  /** Makes the stars buttons; it receives the number of the pressed one. */
  onChange?: (value: number) => void;
  size?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface StarLook {
  glyph: IconName;
  filled: string;
  empty: string;
  /** Between stars of 24 and more, of 16 and more, and smaller ones. */
  gaps: readonly [large: number, medium: number, small: number];
}

/** Five stars that show a score, or take one. */
export function BaseStarRating({
  value,
  onChange,
  size = 14,
  accessibilityLabel,
  style,
  look,
}: StarRatingProps & { look: StarLook }) {
  const t = useTranslate();
  const gap = look.gaps[size >= 24 ? 0 : size >= 16 ? 1 : 2];
  const filled = Math.round(value);
  const star = (number: number) => (
    <Icon key={number} name={look.glyph} size={size} color={number <= filled ? look.filled : look.empty} />
  );
  if (!onChange) {
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel ?? t('common.rating.outOfFive', { value })}
        style={[styles.row, { gap }, style]}
      >
        {stars.map(star)}
      </View>
    );
  }
  const name = accessibilityLabel ? `${accessibilityLabel}: ` : '';
  const tall = Math.max(0, 48 - size) / 2; // sideways the neighbours leave less room for a finger
  return (
    <View
      accessibilityRole="adjustable"
      aria-valuemin={0}
      aria-valuemax={5}
      aria-valuenow={value}
      style={[styles.row, { gap }, style]}
    >
      {stars.map((number) => (
        <Touchable
          key={number}
          label={name + t('common.rating.stars', { count: number })}
          aria-selected={number <= filled}
          onPress={() => onChange(number)}
          pressedOpacity={0.6}
          hitSlop={{ top: tall, bottom: tall, left: gap / 2, right: gap / 2 }}
        >
          {star(number)}
        </Touchable>
      ))}
    </View>
  );
}

const stars = [1, 2, 3, 4, 5];

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
