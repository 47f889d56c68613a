import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors, radius, tints } from './tokens';

export type ChipTone = keyof typeof tones;

interface ChipProps {
  label: string;
  tone?: ChipTone;
  size?: keyof typeof sizes;
  icon?: IconName;
  iconColor?: string;
  /** The colour of a dot before everything else. */
  dot?: string;
  /** Makes the whole chip a button that removes it. */
  onRemove?: () => void;
  removeColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A word or two in a pill, that tell of what they stand by. What is chosen by a press is a `FilterChip`. */
export function Chip({ label, tone = 'neutral', size = 'sm', onRemove, style, ...marks }: ChipProps) {
  const t = useTranslate();
  const { background, ink } = tones[tone];
  const { icon, iconColor = ink, dot, removeColor = ink } = marks;
  const look = [
    styles.pill,
    { backgroundColor: background },
    styles[size],
    onRemove && size === 'md' && styles.removable,
    style,
  ];
  const content = (
    <>
      {dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
      {icon && <Icon name={icon} size={14} color={iconColor} />}
      <Text variant={sizes[size]} style={[styles.label, { color: ink }]}>
        {label}
      </Text>
      {onRemove && <Icon name="close-circle-bold" size={16} color={removeColor} />}
    </>
  );
  if (!onRemove) return <View style={look}>{content}</View>;
  return (
    <Touchable label={t('common.removeNamed', { name: label })} onPress={onRemove} hitSlop={10} style={look}>
      {content}
    </Touchable>
  );
}

const tones = {
  neutral: { background: colors.surfaceMuted, ink: colors.textMuted },
  success: { background: tints.success15, ink: colors.successInk },
  warning: { background: colors.warningSoft, ink: colors.warningInk },
  info: { background: colors.infoSoft, ink: colors.infoInk },
  error: { background: colors.errorSoft, ink: colors.errorInk },
  primary: { background: tints.primary09, ink: colors.primary },
  area: { background: colors.accentSoft, ink: colors.accentSoftInk },
  lime: { background: colors.lime, ink: colors.limeInk },
  onDark: { background: tints.onDark16, ink: colors.textInverse },
  ink: { background: colors.ink, ink: colors.textInverse },
  limeSoft: { background: colors.limeSoft, ink: colors.leafInk },
  skySoft: { background: colors.skySoft, ink: colors.skyInk },
};

const sizes = { sm: 'microStrong', md: 'captionStrong' } as const;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%', // what people typed themselves may need two lines
    borderRadius: radius.pill,
  },
  sm: { gap: 5, paddingHorizontal: 11, paddingVertical: 5 },
  md: { gap: 7, paddingLeft: 14, paddingRight: 14, paddingVertical: 8 },
  removable: { paddingRight: 11 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { flexShrink: 1 },
});
