import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { Placeholder } from '@/design/Placeholder';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface SitePhotosProps {
  photos: readonly string[];
}

/** The first photo, as wide as the screen, and how many there are. */
export function SitePhotoHero({ photos }: SitePhotosProps) {
  const t = useTranslate();
  return (
    <View style={styles.hero}>
      {photos.length ? (
        <Image source={photos[0]} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <Icon name="camera-bold" size={30} color={colors.textDisabled} />
          <Text variant="caption" tone="disabled">
            {t('localJobs.photos.empty')}
          </Text>
        </>
      )}
      {photos.length > 1 && (
        <Text variant="microStrong" tone="inverse" style={styles.count}>
          {`1 / ${photos.length}`}
        </Text>
      )}
    </View>
  );
}

/** All photos side by side. The row runs to both edges of a page with this margin. */
export function SitePhotos({ photos, margin }: SitePhotosProps & { margin: number }) {
  const t = useTranslate();
  if (!photos.length) return <Placeholder icon="camera-bold" message={t('localJobs.photos.none')} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap: 10, paddingHorizontal: margin }}
    >
      {photos.map((photo, index) => (
        <Image
          key={photo}
          source={photo}
          contentFit="cover"
          accessibilityLabel={t('localJobs.photos.label', { number: index + 1 })}
          style={styles.photo}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    height: 220,
    backgroundColor: colors.surfaceMuted,
  },
  count: {
    position: 'absolute',
    right: 20,
    bottom: 14,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.pill,
    backgroundColor: tints.scrim,
  },
  photo: { width: 128, height: 96, borderRadius: radius.md, backgroundColor: colors.surfaceMuted },
});
