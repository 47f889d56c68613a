import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '@/i18n/LocaleProvider';

import { BLOCK_TONES, type BlockTone } from './block-tones';
import { Icon, type IconName } from './Icon';
import { IconButton } from './IconButton';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { radius } from './tokens';

export interface BlockHeaderProps {
  onBack?: () => void;
  backLabel?: string;
  backIcon?: IconName;
  /** Turns the round back button into a pill with this text. */
  backText?: string;
  headerRight?: ReactNode;
  progress?: { current: number; total: number };
}

/** The top row of a block: the way back, the steps done, and what stands at its end. */
export function BlockHeader({
  tone,
  onBack,
  progress,
  headerRight,
  ...back
}: BlockHeaderProps & { tone: BlockTone }) {
  if (!onBack && !progress && !headerRight) return null;
  return (
    <View style={styles.row}>
      {onBack && <BackControl {...back} tone={tone} onBack={onBack} />}
      {progress ? <BlockProgress {...progress} tone={tone} /> : <View style={styles.spacer} />}
      {headerRight}
    </View>
  );
}

interface BackControlProps extends Pick<BlockHeaderProps, 'backLabel' | 'backIcon' | 'backText'> {
  tone: BlockTone;
  onBack: () => void;
}

function BackControl({
  tone,
  onBack,
  backLabel = 'Back',
  backIcon = 'arrow-left-linear',
  backText,
}: BackControlProps) {
  const { control, controlInk } = BLOCK_TONES[tone];
  const background = { backgroundColor: control };
  if (!backText) {
    return (
      <IconButton
        name={backIcon}
        shape="circle"
        tone="soft"
        color={controlInk}
        accessibilityLabel={backLabel}
        onPress={onBack}
        style={background}
      />
    );
  }
  return (
    <Touchable
      label={backLabel}
      onPress={onBack}
      pressedOpacity={0.8}
      hitSlop={2}
      style={[styles.backPill, background]}
    >
      <Icon name={backIcon} size={18} color={controlInk} />
      <Text variant="buttonSm" style={{ color: controlInk }}>
        {backText}
      </Text>
    </Touchable>
  );
}

function BlockProgress({ current, total, tone }: { current: number; total: number; tone: BlockTone }) {
  const { fill, track, title } = BLOCK_TONES[tone];
  const t = useTranslate();
  return (
    <>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('common.stepOf', { current, total })}
        aria-valuemin={0}
        aria-valuemax={total}
        aria-valuenow={current}
        style={styles.steps}
      >
        {Array.from({ length: total }, (_, index) => (
          <View key={index} style={[styles.step, { backgroundColor: index < current ? fill : track }]} />
        ))}
      </View>
      <Text variant="numericSm" style={{ color: title }}>
        {`${current}/${total}`}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  spacer: { flex: 1 },
  backPill: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    borderRadius: radius.pill,
    paddingStart: 12,
    paddingEnd: 16,
  },
  steps: { flex: 1, flexDirection: 'row', gap: 5 },
  step: { flex: 1, height: 6, borderRadius: radius.pill },
});
