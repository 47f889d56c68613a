import { StyleSheet, View } from 'react-native';

import { BLOCK_TONES, type BlockTone } from '@/design/block-tones';
import { fonts } from '@/design/fonts';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

import type { SentCode } from './CodeEntry';

interface CodeDestinationProps {
  sent: SentCode;
  tone: BlockTone;
  onEdit: () => void;
}

/** Where a code went, with the way to mend that. */
export function CodeDestination({ sent, tone, onEdit }: CodeDestinationProps) {
  const t = useTranslate();
  const color = BLOCK_TONES[tone].body;
  return (
    <View style={styles.line}>
      <Text style={{ color }}>
        {t(sent.isByEmailInstead ? 'otp.emailFallback.sentTo' : 'otp.sentToPrefix')}
        <Text style={[styles.strong, { color }]}>{sent.destination}</Text>
      </Text>
      {!sent.isByEmailInstead && (
        <>
          <Text style={{ color }}>{'  ·  '}</Text>
          <Touchable label={t('common.edit')} onPress={onEdit} hitSlop={14}>
            <Text style={[styles.strong, styles.link, { color }]}>{t('common.edit')}</Text>
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  strong: { fontFamily: fonts.bodyBold },
  link: { textDecorationLine: 'underline' },
});
