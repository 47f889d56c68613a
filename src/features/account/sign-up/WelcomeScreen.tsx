import { ScrollView, StyleSheet, View } from 'react-native';
import { router } from '@/core/links/links';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/components/Logo';
import {
  useOpenGigCountQuery,
  usePlatformStatsQuery,
  useProfessionalProfileCountQuery,
  usePublishedWorkerCountQuery,
} from '@/data/statistics/queries';
import { AdaptiveStatusBar } from '@/design/AdaptiveStatusBar';
import { Button } from '@/design/Button';
import { Icon } from '@/design/Icon';
import { PillButton } from '@/design/PillButton';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import { guestEntry } from '../guest-entry';
import { StatCard } from './StatCard';
import { cardFigures } from './welcome-counts';

/** The first screen of somebody who is signed out. */
export function WelcomeScreen() {
  const t = useTranslate();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <AdaptiveStatusBar style="light" />
      <Squiggle placement="topRight" width={130} />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + spacing.md, paddingBottom: insets.bottom + spacing.md },
        ]}
      >
        <Logo variant="lockupOnDark" height={30} />
        <View style={styles.body}>
          <Text variant="displayXl" tone="inverse">
            {t('welcome.headline')}
          </Text>
          <PublicFigures />
          {lanes.map((lane) => (
            <View key={lane.titleKey} style={styles.lane}>
              <View style={[styles.well, { backgroundColor: lane.well }]}>
                <Icon name={lane.icon} size={20} color={lane.ink} />
              </View>
              <View style={styles.laneText}>
                <Text variant="bodyStrong" tone="inverse">
                  {t(lane.titleKey)}
                </Text>
                <Text variant="caption" style={{ color: tints.onDark85 }}>
                  {t(lane.bodyKey)}
                </Text>
              </View>
            </View>
          ))}
        </View>
        <View style={styles.footer}>
          <PillButton tone="inkLime" label={t('welcome.getStarted')} onPress={guestEntry.join} />
          <Button
            variant="outlineOnDark"
            size="lg"
            fullWidth
            label={t('welcome.haveAccount')}
            onPress={guestEntry.login}
          />
        </View>
      </ScrollView>
    </View>
  );
}

function PublicFigures() {
  const t = useTranslate();
  const { approximateCount } = useFormat();
  const stats = usePlatformStatsQuery();
  const jobs = cardFigures(
    [{ ...stats, data: stats.data?.jobsPosted }, useOpenGigCountQuery()],
    approximateCount,
  );
  const people = cardFigures(
    [useProfessionalProfileCountQuery(), usePublishedWorkerCountQuery()],
    approximateCount,
  );
  return (
    <View style={styles.cards}>
      <StatCard
        tone="lime"
        value={jobs.total}
        label={t('welcome.openJobs')}
        hint={t('welcome.browseJobs')}
        onPress={() => router.navigate('/(auth)/explore/jobs')}
        rows={[
          { icon: 'case-round-bold', label: t('welcome.split.professional'), value: jobs.lines[0] },
          { icon: 'wrench-bold', label: t('welcome.split.gigs'), value: jobs.lines[1] },
        ]}
      />
      <StatCard
        tone="glass"
        value={people.total}
        label={t('welcome.profiles')}
        hint={t('welcome.meetPeople')}
        onPress={() => router.navigate('/(auth)/explore/people')}
        rows={[
          { icon: 'case-round-bold', label: t('welcome.split.professional'), value: people.lines[0] },
          { icon: 'wrench-bold', label: t('welcome.split.local'), value: people.lines[1] },
        ]}
      />
    </View>
  );
}

const lanes = [
  {
    icon: 'case-round-bold',
    well: colors.sky,
    ink: colors.skyInk,
    titleKey: 'welcome.lanes.professional.title',
    bodyKey: 'welcome.lanes.professional.body',
  },
  {
    icon: 'wrench-bold',
    well: colors.lime,
    ink: colors.limeInk,
    titleKey: 'welcome.lanes.local.title',
    bodyKey: 'welcome.lanes.local.body',
  },
  {
    icon: 'users-group-rounded-bold',
    well: colors.accent,
    ink: colors.accentInk,
    titleKey: 'welcome.lanes.hire.title',
    bodyKey: 'welcome.lanes.hire.body',
  },
] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.primary },
  content: { flexGrow: 1, paddingHorizontal: spacing.lg, gap: spacing.lg },
  body: { flexGrow: 1, justifyContent: 'center', gap: spacing.md },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm + 4 },
  lane: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm + 4 },
  well: {
    width: 40,
    height: 40,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  laneText: { flex: 1 },
  footer: { gap: spacing.sm + 4 },
});
