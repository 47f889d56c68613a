import { StyleSheet, View } from 'react-native';

import { Text } from './Text';
import { colors, radius, tints } from './tokens';

interface BlockEyebrowProps {
  label: string;
  color?: string;
  outline?: string;
}

/** The outlined capitals above a block's title. */
export const BlockEyebrow = ({ label, color = colors.ink, outline = tints.ink20 }: BlockEyebrowProps) => (
  <View style={[styles.pill, { borderColor: outline }]}>
    <Text variant="overlineWide" uppercase style={{ color }}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: { borderRadius: radius.pill, borderWidth: 1.5, paddingHorizontal: 12, paddingVertical: 5 },
});
