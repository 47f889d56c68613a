import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '@/design/Button';

/** What a banner suggests. Long labels wrap, so that the message keeps its room. */
export const BannerButton = (button: Pick<ButtonProps, 'label' | 'disabled' | 'onPress'>) => (
  <Button {...button} size="sm" variant="outline" style={styles.button} />
);

const styles = StyleSheet.create({ button: { flexShrink: 1, maxWidth: 124, paddingHorizontal: 14 } });
