import { StyleSheet, View } from 'react-native';

import { MomentScreen } from '@/components/MomentScreen';
import { NextSteps } from '@/components/NextSteps';
import { router } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import type { InformalWorkerProfile } from '@/core/worker/records';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { CodeNotSent } from '@/features/account/sign-up/CodeNotSent';
import { useSendOnboardingCode } from '@/features/account/sign-up/useSendOnboardingCode';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

/** The profile is there: how strong it is, and what happens next. Clients find it once a contact is proved. */
export function PublishedMoment({ profile }: { profile: InformalWorkerProfile }) {
  const t = useTranslate();
  const { formatServiceAreas } = useFormat();
  const { user } = useSession();
  const code = useSendOnboardingCode();
  const isVerified = !!user?.contact_verified;

  const { strengthMetrics, serviceOfferings, workLocation } = profile;
  const areas = formatServiceAreas(workLocation) ?? '';
  const reach = !areas ? 'none' : (workLocation?.areaNames?.length ?? 0) > 1 ? 'across' : 'in';
  const bodies = isVerified ? 'localOnboarding.published.liveBody' : 'localOnboarding.published.verifyBody';
  return (
    <MomentScreen
      mark={<Icon name="check-circle-bold" size={42} color={colors.limeInk} />}
      title={t(isVerified ? 'localOnboarding.published.live' : 'localOnboarding.published.ready')}
      body={reach === 'none' ? t(`${bodies}.none`) : t(`${bodies}.${reach}`, { areas })}
      footer={
        <>
          {code.error && <CodeNotSent error={code.error} />}
          <PillButton
            tone="inkLime"
            label={t(isVerified ? 'localOnboarding.published.dashboard' : 'localOnboarding.published.verify')}
            loading={code.isPending}
            onPress={() => (isVerified ? router.replace('/(worker)') : code.send({ navigation: 'push' }))}
          />
        </>
      }
    >
      <View style={styles.figures}>
        <Figure
          tone="lime"
          value={`${Math.round(strengthMetrics?.overallPercentage ?? 0)}%`}
          label={t('localOnboarding.published.strength')}
        />
        <Figure
          tone="accent"
          value={String(serviceOfferings.length)}
          label={t('localOnboarding.published.servicesReady', { count: serviceOfferings.length })}
        />
      </View>
      <NextSteps
        steps={PUBLISHED_NEXT_STEPS.map(({ key, disc, ink }, index) => ({
          text: t(`localOnboarding.published.steps.${key}`),
          mark: (
            <View style={[styles.disc, { backgroundColor: colors[disc] }]}>
              <Text variant="numericSm" style={{ color: colors[ink] }}>
                {index + 1}
              </Text>
            </View>
          ),
        }))}
      />
    </MomentScreen>
  );
}

interface FigureProps {
  tone: 'lime' | 'accent';
  value: string;
  label: string;
}

const Figure = ({ tone, value, label }: FigureProps) => (
  <View style={[styles.figure, { backgroundColor: colors[tone] }]}>
    <Text variant="statLg">{value}</Text>
    <Text variant="captionStrong" style={{ color: colors[`${tone}Ink`] }}>
      {label}
    </Text>
  </View>
);

const PUBLISHED_NEXT_STEPS = [
  { key: 'discover', disc: 'sky', ink: 'skyInk' },
  { key: 'requests', disc: 'lime', ink: 'limeInk' },
  { key: 'work', disc: 'accent', ink: 'accentInk' },
] as const;

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignSelf: 'stretch', gap: 10, marginTop: 24, marginBottom: 10 },
  figure: { flex: 1, gap: 4, padding: 16, borderRadius: radius.card },
  disc: { alignItems: 'center', justifyContent: 'center', width: 30, height: 30, borderRadius: 15 },
});
