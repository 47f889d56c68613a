import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius, tints } from '@/design/tokens';

/** A marker in its circle, with the districts beside it. */
export const ServiceAreaArt = ({ label }: { label?: string }) => (
  <View style={styles.band}>
    <View aria-hidden style={styles.ring}>
      <View style={styles.disc}>
        <View style={styles.marker}>
          <Icon name="map-point-bold" size={24} color={colors.sky} />
        </View>
      </View>
    </View>
    {label && (
      <View style={styles.label}>
        <Text variant="captionStrong" numberOfLines={1}>
          {label}
        </Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', height: 170, marginTop: 6 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 160,
    height: 160,
    borderRadius: 80,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: tints.onDark70,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 112,
    height: 112,
    borderRadius: 56,
    backgroundColor: tints.onDark28,
  },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: colors.ink,
  },
  label: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    maxWidth: '70%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
});
