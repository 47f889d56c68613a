import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CV_MIME_TYPES } from '@/data/cv/service';
import { Icon } from '@/design/Icon';
import { IconTile } from '@/design/IconTile';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';
import { pickDocument } from '@/platform/pick-document';

import { checkedCv } from './cv-file';
import type { CvFile } from './professional-draft';

/** Opens the phone's documents, and hands over what can be a CV. */
export function CvDropzone({ onPicked }: { onPicked: (file: CvFile) => void }) {
  const t = useTranslate();
  const [error, setError] = useState<string>();
  const isPickingRef = useRef(false);

  const pick = () => {
    if (isPickingRef.current) return;
    isPickingRef.current = true;
    setError(undefined);
    pickDocument(CV_MIME_TYPES)
      .then((document) => {
        if (!document) return;
        const cv = checkedCv(document, t);
        if (cv.file) onPicked(cv.file);
        else setError(cv.error);
      })
      .catch(() => setError(t('common.errors.generic')))
      .finally(() => (isPickingRef.current = false));
  };
  return (
    <View style={styles.field}>
      <Touchable label={t('proOnboarding.dropzone.label')} onPress={pick} style={styles.zone}>
        <IconTile icon="cloud-upload-bold" tone="sky" size={62} />
        <View style={styles.texts}>
          <Text variant="h4" align="center">
            {t('proOnboarding.dropzone.title')}
          </Text>
          <Text variant="caption" tone="subtle" align="center">
            {t('proOnboarding.dropzone.caption')}
          </Text>
        </View>
        <View style={styles.cta}>
          <Text variant="button" tone="inverse" style={styles.label}>
            {t('proOnboarding.dropzone.cta')}
          </Text>
          <View style={styles.disc}>
            <Icon name="add-circle-linear" size={19} color={colors.ink} />
          </View>
        </View>
      </Touchable>
      {error && (
        <Text variant="caption" tone="error" accessibilityRole="alert">
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.sm },
  zone: {
    alignItems: 'center',
    gap: 18,
    paddingHorizontal: 20,
    paddingVertical: 30,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.borderDashed,
    borderRadius: radius.heroLg,
    backgroundColor: colors.surfaceSubtle,
  },
  texts: { gap: 5 },
  cta: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingStart: 20,
    paddingEnd: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
  label: { flexShrink: 1 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colors.sky,
  },
});
