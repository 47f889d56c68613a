import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import type { StatusDisplay } from '@/design/StatusChip';
import { colors, radius, tints } from '@/design/tokens';

import { ListCard, ListCardHead } from './ListCard';

export interface ActionItemProps {
  icon: IconName;
  tone?: keyof typeof tones;
  title: string;
  caption: string;
  chip?: StatusDisplay;
  onPress: () => void;
}

/** Something that waits for the person, or that they wait for. */
export function ActionItem({ icon, tone = 'primary', title, caption, chip, onPress }: ActionItemProps) {
  const { well, glyph } = tones[tone];
  return (
    <ListCard label={`${title}. ${caption}`} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <ListCardHead
            leading={
              <View style={[styles.well, { backgroundColor: well }]}>
                <Icon name={icon} size={18} color={glyph} />
              </View>
            }
            title={title}
            subline={caption}
            status={chip}
          />
        </View>
        {!chip && <Icon name="alt-arrow-right-linear" size={18} color={colors.textDisabled} />}
      </View>
    </ListCard>
  );
}

const tones = {
  primary: { well: tints.primary09, glyph: colors.primary },
  accent: { well: colors.accentSoft, glyph: colors.accentSoftInk },
  warning: { well: colors.warningSoft, glyph: colors.warningInk },
  quiet: { well: colors.surfaceSubtle, glyph: colors.textMuted },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  well: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.control,
  },
  texts: { flex: 1 },
});
