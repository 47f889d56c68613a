import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from './Icon';
import { colors } from './tokens';

/** The round mark at the end of a filled field that opens something. */
export const FilledChevron = ({ icon = 'alt-arrow-down-linear' }: { icon?: IconName }) => (
  <View style={styles.disc}>
    <Icon name={icon} size={17} color={colors.ink} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
