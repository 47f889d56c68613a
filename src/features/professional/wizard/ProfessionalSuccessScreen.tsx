import { StyleSheet, View } from 'react-native';

import { MomentScreen } from '@/components/MomentScreen';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { goToTab } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import { useProfessionalProfileQuery } from '@/data/professional-profile/queries';
import type { ProfessionalProfileRecord } from '@/data/professional-profile/records';
import { Button } from '@/design/Button';
import { Chip } from '@/design/Chip';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { colors } from '@/design/tokens';
import { CodeNotSent } from '@/features/account/sign-up/CodeNotSent';
import { useSendOnboardingCode } from '@/features/account/sign-up/useSendOnboardingCode';
import { firstName } from '@/i18n/first-name';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ProfessionalOnboardingIndex } from './ProfessionalOnboardingIndex';

/** The wizard's end. For somebody who has opened its address without a profile it is the wizard's entry. */
export function ProfessionalSuccessScreen() {
  const { data: profile } = useProfessionalProfileQuery();
  return profile ? <ProfileReady profile={profile} /> : <ProfessionalOnboardingIndex />;
}

/** The profile is there. Others see it once its owner's contact is proved. */
function ProfileReady({ profile }: { profile: ProfessionalProfileRecord }) {
  const t = useTranslate();
  const { user } = useSession();
  const code = useSendOnboardingCode();
  useJourneyStep('success');

  const isVerified = user?.contact_verified === true;
  const name = firstName(user?.name);
  const headline = isVerified ? 'allSet' : 'lastStep';
  // Until the contact is proved, the profile tab can't be opened.
  const missing = profile.strengthMetrics?.sections.filter(({ isComplete }) => !isComplete).length;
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
          {code.error && <CodeNotSent error={code.error} />}
          {isVerified && !!missing && (
            <Button
              variant="outlineOnDark"
              size="lg"
              fullWidth
              label={t('proOnboarding.success.finish', { count: missing })}
              onPress={() => goToTab('/(worker)/profile')}
            />
          )}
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

const styles = StyleSheet.create({ status: { marginTop: 22 } });
