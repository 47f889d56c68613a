import { StyleSheet } from 'react-native';

import { Banner, type BannerTone } from '@/design/Banner';
import { Button, type ButtonProps } from '@/design/Button';

interface ActionBannerProps extends Pick<ButtonProps, 'label' | 'disabled' | 'onPress'> {
  message: string;
  tone?: BannerTone;
}

/** Says something and suggests what to do. Both have lines of their own, so that large text stays whole. */
export const ActionBanner = ({ message, tone, ...button }: ActionBannerProps) => (
  <Banner
    tone={tone}
    message={message}
    style={styles.banner}
    action={<Button {...button} size="sm" variant="outline" style={styles.button} />}
  />
);

const styles = StyleSheet.create({ banner: { flexWrap: 'wrap' }, button: { flexBasis: '100%' } });
