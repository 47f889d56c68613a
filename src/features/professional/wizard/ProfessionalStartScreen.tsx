import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReturnToLane } from '@/components/ReturnToLane';
import { SignOutButton } from '@/components/SignOutButton';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { router } from '@/core/links/links';
import { Icon } from '@/design/Icon';
import { IconTile } from '@/design/IconTile';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { ProfessionalStepShell } from './ProfessionalStepShell';

/** The two roads to a profile: a CV, or three fields. */
export function ProfessionalStartScreen() {
  const t = useTranslate();
  useJourneyStep('professional_activation');
  return (
    <ProfessionalStepShell
      eyebrow={t('proOnboarding.start.eyebrow')}
      heading={t('proOnboarding.start.heading')}
      subheading={t('proOnboarding.start.subheading')}
      footer={<SignOutButton />}
    >
      <PrimaryRoute />
      <SecondaryRoute />
      <ReturnToLane wizard="PROFESSIONAL" />
    </ProfessionalStepShell>
  );
}

function PrimaryRoute() {
  const t = useTranslate();
  const title = t('proOnboarding.start.import.title');
  const body = t('proOnboarding.start.import.body');
  return (
    <Touchable
      label={`${title}. ${body}`}
      pressedOpacity={0.9}
      onPress={() => router.push('/(auth)/onboarding/professional/cv-upload')}
      style={styles.primary}
    >
      <Squiggle width={190} />
      <View style={styles.top}>
        <IconTile icon="upload-square-bold" glyph={colors.ink} size={52} />
        <View style={styles.recommended}>
          <Text variant="overline" uppercase style={{ color: colors.lime }}>
            {t('proOnboarding.start.recommended')}
          </Text>
        </View>
      </View>
      <View>
        <Text variant="h2" tone="inverse">
          {title}
        </Text>
        <Text style={styles.body}>{body}</Text>
        <View style={styles.cta}>
          <Text variant="button">{t('proOnboarding.start.import.cta')}</Text>
          <Disc background={colors.white}>
            <Icon name="arrow-right-linear" size={17} color={colors.ink} />
          </Disc>
        </View>
      </View>
    </Touchable>
  );
}

function SecondaryRoute() {
  const t = useTranslate();
  const title = t('proOnboarding.start.manual.title');
  const body = t('proOnboarding.start.manual.body');
  return (
    <Touchable
      label={`${title}. ${body}`}
      pressedOpacity={0.9}
      onPress={() => router.push('/(auth)/onboarding/professional/manual')}
      style={styles.secondary}
    >
      <IconTile icon="pen-new-square-bold" tone="sky" size={48} />
      <View style={styles.texts}>
        <Text variant="title">{title}</Text>
        <Text variant="caption" tone="subtle">
          {body}
        </Text>
      </View>
      <Disc background={colors.white}>
        <Icon name="alt-arrow-right-linear" size={17} color={colors.ink} />
      </Disc>
    </Touchable>
  );
}

const Disc = ({ background, children }: { background: string; children: ReactNode }) => (
  <View style={[styles.disc, { backgroundColor: background }]}>{children}</View>
);

const styles = StyleSheet.create({
  primary: {
    overflow: 'hidden',
    justifyContent: 'space-between',
    gap: spacing.lg,
    minHeight: 210,
    padding: 20,
    borderRadius: radius.heroLg,
    backgroundColor: colors.primary,
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  recommended: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
  body: { marginTop: 6, color: tints.onDark85 },
  cta: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: spacing.md,
    paddingVertical: 6,
    paddingStart: 18,
    paddingEnd: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.lime,
  },
  secondary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: spacing.md,
    borderRadius: radius.cardLg,
    backgroundColor: colors.surfaceSubtle,
  },
  texts: { flex: 1, gap: 3 },
  disc: { alignItems: 'center', justifyContent: 'center', width: 34, height: 34, borderRadius: 17 },
});
