import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import * as designV1 from '@/design/v1';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <designV1.Text variant="label">{title}</designV1.Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: designV1.spacing.sm + designV1.spacing.xs } });
