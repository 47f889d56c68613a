import { StyleSheet, View } from 'react-native';

import type { ServiceOffering } from '@/core/worker/records';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

interface ServiceCardProps {
  offering: ServiceOffering;
  /** Opens the service for editing. */
  onPress?: () => void;
}

/** A service with its price, as clients see it. */
export function ServiceCard({ offering, onPress }: ServiceCardProps) {
  const t = useTranslate();
  const { servicePriceLabel } = useFormat();
  const { title, description } = offering;
  return (
    <Card
      accessibilityLabel={t('onboarding.services.edit', { title })}
      onPress={onPress}
      style={styles.service}
    >
      <View style={styles.texts}>
        <Text variant="titleSm">{title}</Text>
        {description ? (
          <Text variant="caption" tone="subtle">
            {description}
          </Text>
        ) : null}
      </View>
      <Text variant="numericSm" tone="primary" align="right" style={styles.price}>
        {servicePriceLabel(offering)}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  // A long price, or a large one, stands below the texts: beside them it would break in the middle of a word.
  service: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', gap: 3 },
  price: { flexShrink: 1, marginStart: 'auto' },
});
