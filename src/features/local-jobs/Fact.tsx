import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';

export interface FactProps {
  icon: IconName;
  label: string;
  value: string;
}

/** One fact of a job. Stands in `Facts`. */
export const Fact = ({ icon, label, value }: FactProps) => (
  <View style={styles.fact}>
    <View style={styles.label}>
      <Icon name={icon} size={14} color={colors.textSubtle} />
      <Text variant="micro" tone="subtle" style={styles.shrinking}>
        {label}
      </Text>
    </View>
    <Text variant="titleXs">{value}</Text>
  </View>
);

/** Two facts in a row. */
export const Facts = ({ facts }: { facts: readonly FactProps[] }) => (
  <View style={styles.facts}>
    {facts.map((fact) => (
      <Fact key={fact.label} {...fact} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  fact: {
    flexBasis: '45%',
    flexGrow: 1,
    gap: 6,
    padding: 14,
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceSubtle,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
});
