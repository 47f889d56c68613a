import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { startOnboardingJourney, trackActionSucceeded } from '@/core/journey/events';
import { setExperienceBranch } from '@/core/journey/experience-session';
import { useJourneyStep } from '@/core/journey/useJourneyStep';
import { router, withParams } from '@/core/links/links';
import { BlockEyebrow } from '@/design/BlockEyebrow';
import { IconButton } from '@/design/IconButton';
import { PillButton } from '@/design/PillButton';
import { Screen } from '@/design/Screen';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

import { goBack } from '../navigation';
import { LANES, ROLE_OPTIONS, type RoleOption } from './role-options';
import { RoleCard } from './RoleCard';
import { useSignupDraft } from './signup-draft';
import { accountTypeDestination } from './signup-goals';

/** The first question of the sign-up: what somebody comes for. */
export function AccountTypeScreen() {
  const t = useTranslate();
  const { draft, update } = useSignupDraft();
  const [selected, setSelected] = useState(
    () => ROLE_OPTIONS.find(({ goal }) => goal === draft.goal) ?? ROLE_OPTIONS[0],
  );
  useEffect(startOnboardingJourney, []); // before its first step is reported
  useJourneyStep('goal');

  const goOn = () => {
    const { goal } = selected;
    update({ goal });
    setExperienceBranch(goal);
    trackActionSucceeded('goal', 'select_goal', { goal });
    router.push(withParams(accountTypeDestination(goal), { mode: 'register' }));
  };

  const cardOf = (option: RoleOption) => ({
    option,
    title: t(`accountType.${option.key}.title`),
    body: t(`accountType.${option.key}.body`),
    popularLabel: t('accountType.popular'),
    selected: option === selected,
    onPress: () => setSelected(option),
  });
  const [first, ...others] = ROLE_OPTIONS;
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <IconButton
        name="arrow-left-linear"
        shape="circle"
        accessibilityLabel={t('common.back')}
        onPress={goBack}
        style={styles.start}
      />
      <View style={styles.introduction}>
        <BlockEyebrow label={t('accountType.eyebrow')} />
        <Text variant="displayLg" accessibilityRole="header">
          {t('accountType.title')}
        </Text>
        <Text tone="subtle">{t('accountType.subtitle')}</Text>
      </View>
      <View accessibilityRole="radiogroup" style={styles.options}>
        <RoleCard {...cardOf(first)} wide />
        <View style={styles.tiles}>
          {others.map((option) => (
            <RoleCard key={option.key} {...cardOf(option)} />
          ))}
        </View>
      </View>
      <View style={styles.spacer} />
      <PillButton
        tone={LANES[selected.lane].pill}
        label={t(`accountType.cta.${selected.key}`)}
        onPress={goOn}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  start: { alignSelf: 'flex-start' },
  introduction: { alignItems: 'flex-start', gap: 10 },
  options: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  spacer: { flexGrow: 1 },
});
