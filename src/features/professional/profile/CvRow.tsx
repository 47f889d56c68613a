import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import { Text } from '@/design/Text';
import { colors, radius, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';
import { openUrl } from '@/platform/links';

import { fileNameOf } from './file-name';

/** The CV that the profile was drafted from, or that there is none. */
export function CvRow({ cvUrl }: { cvUrl?: string | null }) {
  const t = useTranslate();
  const name = cvUrl ? fileNameOf(cvUrl) || t('profile.cv.yours') : t('profile.cv.none');
  return (
    <PressableBox
      label={t('profile.cv.label', { name })}
      accessibilityHint={t('profile.cv.hint')}
      onPress={cvUrl ? () => void openUrl(cvUrl) : undefined}
      style={[styles.row, !cvUrl && styles.none]}
    >
      <View style={[styles.tile, cvUrl ? styles.file : null]}>
        <Icon name="file-text-linear" size={22} color={cvUrl ? colors.errorInk : colors.textDisabled} />
      </View>
      <View style={styles.texts}>
        <Text variant="titleSm" numberOfLines={cvUrl ? 1 : undefined}>
          {name}
        </Text>
        <Text variant="caption" tone="subtle">
          {t(cvUrl ? 'profile.cv.uploaded' : 'profile.cv.noneBody')}
        </Text>
      </View>
      {cvUrl && <Icon name="alt-arrow-right-linear" size={19} color={colors.textDisabled} />}
    </PressableBox>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: radius.card,
    borderColor: colors.borderCard,
    backgroundColor: colors.surface,
  },
  none: { borderColor: colors.surfaceSubtle, backgroundColor: colors.surfaceSubtle },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.control,
    backgroundColor: colors.surfaceMuted,
  },
  file: { backgroundColor: tints.error10 },
  texts: { flex: 1, gap: 2 },
});
