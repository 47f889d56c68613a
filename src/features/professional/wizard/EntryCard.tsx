import { StyleSheet, View } from 'react-native';

import { initialsOf } from '@/design/initials';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

import { RemoveButton } from './RemoveButton';

interface EntryCardProps {
  title: string;
  caption: string;
  /** What is missing, in place of the caption. */
  problem?: string;
  /** The employer or school, whose initials are shown. */
  monogram?: string;
  /** Decides the colour. */
  index: number;
  onEdit: () => void;
  onRemove: () => void;
}

/** A role or study that was found in a CV. */
export function EntryCard({ title, caption, problem, monogram, index, onEdit, onRemove }: EntryCardProps) {
  const t = useTranslate();
  return (
    <View style={[styles.card, problem && styles.incomplete]}>
      <Touchable
        label={`${title}. ${problem ?? caption}`}
        accessibilityHint={t('proOnboarding.history.editHint')}
        onPress={onEdit}
        style={styles.body}
      >
        <View style={[styles.monogram, { backgroundColor: tileColors[index % tileColors.length] }]}>
          <Text variant="titleSm">{initialsOf(monogram) || '·'}</Text>
        </View>
        <View style={styles.texts}>
          <Text variant="titleSm" numberOfLines={2}>
            {title}
          </Text>
          <Text variant="caption" tone={problem ? 'error' : 'subtle'}>
            {problem ?? caption}
          </Text>
        </View>
      </Touchable>
      <RemoveButton name={title} onPress={onRemove} />
    </View>
  );
}

const tileColors = [colors.accent, colors.sky, colors.lime];

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderWidth: 1.5,
    borderColor: 'transparent', // so that nothing moves once the entry is complete
    borderRadius: radius.card,
    backgroundColor: colors.surfaceSubtle,
  },
  incomplete: { borderColor: colors.errorInk },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  monogram: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.control,
  },
  texts: { flex: 1, gap: 2 },
});
