import { StyleSheet, View } from 'react-native';

import { MomentScreen } from '@/components/MomentScreen';
import { getApiErrorMessage } from '@/core/api/error-message';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { goToTab } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import { useProfessionalProfileQuery } from '@/data/professional-profile/queries';
import { Banner } from '@/design/Banner';
import { Button } from '@/design/Button';
import { Chip } from '@/design/Chip';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { colors } from '@/design/tokens';
import { useSendOnboardingCode } from '@/features/account/sign-up/useSendOnboardingCode';
import { firstName } from '@/i18n/first-name';
import { useTranslate } from '@/i18n/LocaleProvider';

/** The profile is there. Others see it once its owner's contact is proved. */
export function ProfessionalSuccessScreen() {
  const t = useTranslate();
  const { user } = useSession();
  const code = useSendOnboardingCode();
  useJourneyStep('success');

  const isVerified = user?.contact_verified === true;
  const name = firstName(user?.name);
  const headline = isVerified ? 'allSet' : 'lastStep';
  return (
    <MomentScreen
      mark={
        <Icon name={isVerified ? 'check-circle-bold' : 'shield-check-bold'} size={40} color={colors.ink} />
      }
      title={
        name ? t(`proOnboarding.success.${headline}Named`, { name }) : t(`proOnboarding.success.${headline}`)
      }
      body={t(`proOnboarding.success.${isVerified ? 'publishedBody' : 'readyBody'}`)}
      footer={
        <>
          {isVerified ? (
            <PillButton
              tone="inkLime"
              label={t('proOnboarding.success.seeJobs')}
              onPress={() => goToTab('/(worker)')}
            />
          ) : (
            <PillButton
              tone="inkLime"
              label={t('proOnboarding.success.verify')}
              loading={code.isPending}
              onPress={() => code.send({ navigation: 'push' })}
            />
          )}
          {code.error && <Banner tone="error" message={getApiErrorMessage(code.error, t)} />}
          <FinishButton />
        </>
      }
    >
      <View style={styles.status}>
        <Chip
          tone="onDark"
          size="md"
          icon="case-round-bold"
          iconColor={colors.lime}
          label={t(`proOnboarding.success.${isVerified ? 'published' : 'ready'}`)}
        />
      </View>
    </MomentScreen>
  );
}

/** To what the profile still lacks. */
function FinishButton() {
  const t = useTranslate();
  const { data: profile } = useProfessionalProfileQuery();
  const count = profile?.strengthMetrics.sections.filter(({ isComplete }) => !isComplete).length;
  if (!count) return null;
  return (
    <Button
      variant="outlineOnDark"
      size="lg"
      fullWidth
      label={t('proOnboarding.success.finish', { count })}
      onPress={() => goToTab('/(worker)/profile')}
    />
  );
}

const styles = StyleSheet.create({ status: { marginTop: 22 } });
