import { StyleSheet, View } from 'react-native';

import { CheckDot } from '@/design/CheckDot';
import { Icon, type IconName } from '@/design/Icon';
import { IconTile, type IconTileTone } from '@/design/IconTile';
import { PressableBox } from '@/design/PressableBox';
import { StatusChip } from '@/design/StatusChip';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface VerificationRowProps {
  icon: IconName;
  tone?: IconTileTone;
  glyph?: string;
  title: string;
  caption: string;
  /** Only an item that is still to do can be pressed. */
  state?: 'done' | 'pending' | 'action';
  onPress?: () => void;
}

/** One thing that makes clients trust a worker, and how far it has come. */
export function VerificationRow({
  icon,
  tone = 'sky',
  glyph,
  title,
  caption,
  state = 'action',
  onPress,
}: VerificationRowProps) {
  const t = useTranslate();
  const isDone = state === 'done';
  return (
    <PressableBox
      label={null}
      onPress={state === 'action' ? onPress : undefined}
      style={[styles.row, isDone && styles.done]}
    >
      <IconTile icon={icon} tone={isDone ? 'lime' : tone} glyph={isDone ? undefined : glyph} />
      <View style={styles.texts}>
        <Text variant="titleSm">{title}</Text>
        <Text variant="caption" tone={isDone ? 'leaf' : 'subtle'}>
          {caption}
        </Text>
      </View>
      {isDone && <CheckDot selected />}
      {state === 'pending' && (
        <StatusChip tone="warning" label={t('status.booking.PENDING')} style={styles.centred} />
      )}
      {state === 'action' && (
        <View style={styles.well}>
          <Icon name="alt-arrow-right-linear" size={17} color={colors.ink} />
        </View>
      )}
    </PressableBox>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 13,
    padding: 14,
    borderWidth: 1,
    borderRadius: radius.cardLg,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  done: { borderColor: colors.limeSoft, backgroundColor: colors.limeSoft },
  texts: { flex: 1, gap: 2 },
  centred: { alignSelf: 'center' },
  well: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.surfaceMuted,
  },
});
