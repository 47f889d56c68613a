import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

/** The photos of the finished work, to look at. */
export function CompletionPhotoStrip({ photos }: { photos: string[] }) {
  const t = useTranslate();
  if (!photos.length) {
    return (
      <View style={styles.none}>
        <Icon name="camera-bold" size={20} color={colors.textDisabled} />
        <Text variant="caption" tone="subtle" style={styles.noneText}>
          {t('bookings.photos.none')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.grid}>
      {photos.map((photo) => (
        <Image key={photo} source={photo} contentFit="cover" style={styles.photo} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  none: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm + 2,
    padding: spacing.md,
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceSubtle,
  },
  noneText: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  photo: {
    flexBasis: '40%',
    flexGrow: 1,
    maxWidth: '49%',
    height: 100,
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceMuted,
  },
});
