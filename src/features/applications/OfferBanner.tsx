import { StyleSheet } from 'react-native';

import { Text } from '@/design/Text';
import { colors, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { PressableBanner, type BannerTone } from './PressableBanner';

interface OfferBannerProps {
  /** Opens the chat with the employer, where an offer is answered. */
  onPress: () => void;
  tone?: BannerTone;
}

export function OfferBanner({ onPress, tone = 'soft' }: OfferBannerProps) {
  const t = useTranslate();
  const look = looks[tone];
  return (
    <PressableBanner
      icon="document-add-bold"
      look={look}
      label={t('applications.offer.label')}
      hint={t('applications.offer.hint')}
      onPress={onPress}
    >
      <Text variant="captionStrong" style={[styles.text, { color: look.text }]}>
        {t('applications.offer.body')}
      </Text>
      <Text variant="microStrong" style={{ color: look.action }}>
        {t('messages.composer.label')}
      </Text>
    </PressableBanner>
  );
}

const looks = {
  soft: {
    background: colors.leaf,
    glyph: colors.successInk,
    text: colors.successInk,
    action: colors.successInk,
  },
  onDark: {
    background: tints.ink20,
    glyph: colors.lime,
    text: colors.textInverse,
    action: colors.lime,
  },
};

const styles = StyleSheet.create({ text: { flex: 1 } });
