import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { MomentScreen } from '@/components/MomentScreen';
import { getApiErrorMessage } from '@/core/api/error-message';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { goBackTo, Redirect, router } from '@/core/links/links';
import type { CvParseResult } from '@/data/cv/records';
import { useLanguageOptionsQuery } from '@/data/professional-profile/queries';
import { useSkillCatalogQuery, useTitleOptionsQuery } from '@/data/taxonomy/queries';
import { Button } from '@/design/Button';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, controlHeight, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { isPartlyRead } from './activation';
import { withParsedCv } from './parsed-cv';
import { ParseChecklist } from './ParseChecklist';
import { useProfessionalDraft, type CvFile, type ProfessionalDraft } from './professional-draft';
import { useCvParse } from './useCvParse';

const UPLOAD = '/(auth)/onboarding/professional/cv-upload';

/** The chosen CV on its way and being read, stage by stage. */
export function CvProgressScreen() {
  const { draft } = useProfessionalDraft();
  const [own] = useState(draft);
  useJourneyStep('professional_activation');
  // The next step needs these lists at once.
  useTitleOptionsQuery('professional');
  useSkillCatalogQuery();
  useLanguageOptionsQuery();
  return own.file ? <Reading own={own} file={own.file} /> : <Redirect href={UPLOAD} />;
}

function Reading({ own, file }: { own: ProfessionalDraft; file: CvFile }) {
  const t = useTranslate();
  const { reported, result, error } = useCvParse(file);
  useNextStep(own, result);

  const settled = !!(result || error);
  if (result?.parsingAvailable) {
    return (
      <MomentScreen
        mark={<Icon name="check-rounded" size={36} color={colors.ink} />}
        title={t(
          isPartlyRead(result.parsedData)
            ? 'proOnboarding.cv.failure.partial.title'
            : 'proOnboarding.progress.doneTitle',
        )}
        body={t('proOnboarding.progress.doneBody')}
        footer={<View style={styles.noButton} />} // nothing moves when the button goes
      >
        <ParseChecklist reported={reported} settled={settled} />
      </MomentScreen>
    );
  }
  return (
    <MomentScreen
      mark={
        error ? (
          <Icon name="danger-triangle-linear" size={36} color={colors.ink} />
        ) : (
          <ActivityIndicator size="large" color={colors.ink} />
        )
      }
      title={t(error ? 'common.loadFailed' : 'proOnboarding.progress.title')}
      body={error ? undefined : t('proOnboarding.progress.body')}
      footer={
        <>
          {!!error && (
            <PillButton
              tone="inkLime"
              label={t('proOnboarding.progress.retry')}
              onPress={() => goBackTo(UPLOAD)}
            />
          )}
          <Button
            variant="outlineOnDark"
            size="lg"
            fullWidth
            label={t('proOnboarding.progress.skip')}
            onPress={() => router.replace('/(auth)/onboarding/professional/manual')}
          />
        </>
      }
    >
      <ParseChecklist reported={reported} settled={settled} />
      {error ? (
        <Text tone="inverse" accessibilityRole="alert" style={styles.note}>
          {getApiErrorMessage(error, t)}
        </Text>
      ) : (
        <Text variant="caption" style={[styles.note, { color: tints.onDark85 }]}>
          {t('proOnboarding.progress.note')}
        </Text>
      )}
    </MomentScreen>
  );
}

/** Takes over what was read, and leads on after a moment to see it, unless something else was opened meanwhile. */
function useNextStep(own: ProfessionalDraft, result?: CvParseResult) {
  const { update } = useProfessionalDraft();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (result) update(withParsedCv(own, result));
  }, [own, result, update]);

  useEffect(() => {
    if (!result || !isFocused) return;
    const next = result.parsingAvailable ? 'cv-review' : 'manual';
    const pause = setTimeout(() => router.replace(`/(auth)/onboarding/professional/${next}`), 600);
    return () => clearTimeout(pause);
  }, [result, isFocused]);
}

const styles = StyleSheet.create({ note: { marginTop: 14 }, noButton: { height: controlHeight.lg } });
