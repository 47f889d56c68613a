import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fonts } from '@/design/fonts';
import { Icon, type IconName } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import * as designV1 from '@/design/v1';

import { glyphTones } from './glyph-tones';

const { colors, radius, shadows, spacing } = designV1;

interface StatTileProps {
  value: string | number;
  label: string;
  icon?: IconName;
  tone?: 'primary' | 'accent' | 'success' | 'info' | 'neutral';
  iconTreatment?: 'well' | 'plain';
  caption?: string;
  captionIcon?: IconName;
  captionTone?: keyof typeof captionInks;
  badge?: string;
  /** Draws figure and border in the tone's colour. */
  emphasis?: boolean;
  layout?: 'stacked' | 'inline';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One figure in a tile. Tiles side by side share the width. */
export function StatTile({ onPress, style, ...tile }: StatTileProps) {
  const {
    value,
    label,
    icon,
    tone = 'primary',
    iconTreatment = 'well',
    badge,
    emphasis,
    layout,
    caption,
  } = tile;
  const { glyph, well } = glyphTones[tone];
  const inline = layout === 'inline';
  return (
    <PressableBox
      label={`${value} ${label}${caption ? `. ${caption}` : ''}`}
      onPress={onPress}
      pressedOpacity={0.82}
      style={[styles.tile, emphasis && { borderColor: glyph }, style]}
    >
      <View style={styles.head}>
        {icon && iconTreatment === 'plain' && <Icon name={icon} size={22} color={glyph} />}
        {icon && iconTreatment === 'well' && (
          <View style={[styles.well, { backgroundColor: well }]}>
            <Icon name={icon} size={18} color={glyph} />
          </View>
        )}
        {badge && (
          <View style={styles.badge}>
            <designV1.Text variant="microStrong" tone="faint">
              {badge}
            </designV1.Text>
          </View>
        )}
      </View>
      <View style={inline ? styles.inline : styles.stacked}>
        <designV1.Text style={[styles.value, emphasis && { color: glyph }]}>{value}</designV1.Text>
        <designV1.Text
          variant={inline ? 'label' : 'micro'}
          tone={inline ? 'default' : 'subtle'}
          style={styles.shrinking}
        >
          {label}
        </designV1.Text>
      </View>
      <Caption {...tile} />
    </PressableBox>
  );
}

const Caption = ({ caption, captionIcon, captionTone = 'subtle' }: StatTileProps) =>
  caption ? (
    <View style={styles.caption}>
      {captionIcon && <Icon name={captionIcon} size={13} color={captionInks[captionTone]} />}
      <designV1.Text variant="micro" style={[styles.shrinking, { color: captionInks[captionTone] }]}>
        {caption}
      </designV1.Text>
    </View>
  ) : null;

const captionInks = { subtle: colors.textFaint, accent: colors.accentInk, success: colors.successInk };

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: spacing.xs,
    padding: 14,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.borderCard,
    borderRadius: radius.card,
    ...shadows.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  well: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  badge: { paddingHorizontal: 8, paddingVertical: 3, backgroundColor: colors.background, borderRadius: 8 },
  stacked: { gap: spacing.xs },
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 6, marginTop: spacing.xs },
  value: { fontFamily: fonts.displayBold, fontSize: 22, lineHeight: 27 },
  shrinking: { flexShrink: 1 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
