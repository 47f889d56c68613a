import { StyleSheet, View } from 'react-native';

import * as designV1 from '@/design/v1';

/** The pricing model is chosen in three places of the catalogue, which share it. */
export interface PricingChoice {
  pricing: string;
  setPricing: (pricing: string) => void;
}

export const PricingChips = ({ pricing, setPricing }: PricingChoice) => (
  <View style={styles.wrap}>
    {pricingModels.map((label) => (
      <designV1.Chip
        key={label}
        label={label}
        selected={label === pricing}
        onPress={() => setPricing(label)}
      />
    ))}
  </View>
);

const pricingModels = ['Per hour', 'Per day', 'Per project', 'Fixed', 'From', 'Quote on visit'];

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: designV1.spacing.sm },
});
