import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getApiErrorMessage } from '@/core/api/error-message';
import { goBackOr } from '@/core/links/links';
import { useExplorePeopleQuery } from '@/data/explore/queries';
import { useProfessionalProfileCountQuery, usePublishedWorkerCountQuery } from '@/data/statistics/queries';
import { AdaptiveStatusBar } from '@/design/AdaptiveStatusBar';
import { Button } from '@/design/Button';
import { Chip } from '@/design/Chip';
import { easedFade, gradient } from '@/design/gradient';
import { IconButton } from '@/design/IconButton';
import { PillButton } from '@/design/PillButton';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, spacing, tints } from '@/design/tokens';
import { guestEntry } from '@/features/account/guest-entry';
import { cardFigures } from '@/features/account/sign-up/welcome-counts';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import { PeopleMosaic } from './PeopleMosaic';
import { PeopleMosaicSkeleton } from './PeopleMosaicSkeleton';

/** Who is here already, for somebody without an account: a wall of people between a headline and the way in. */
export function ExplorePeopleScreen() {
  const insets = useSafeAreaInsets();
  const [top, setTop] = useState(insets.top + 190);
  const [bottom, setBottom] = useState(insets.bottom + 250);
  return (
    <View style={styles.screen}>
      <AdaptiveStatusBar backgroundColor={colors.limeSoft} style="dark" />
      <View style={StyleSheet.absoluteFill}>
        <People clear={{ paddingTop: top, paddingBottom: bottom }} />
      </View>
      <View style={[styles.veil, styles.topVeil, { height: top }]} />
      <View style={[styles.taper, fadeDown, { top }]} />
      <View style={[styles.veil, styles.bottomVeil, { height: bottom }]} />
      <View style={[styles.taper, fadeUp, { bottom }]} />
      <Headline onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.height)} />
      <WayIn onLayout={({ nativeEvent }) => setBottom(nativeEvent.layout.height)} />
    </View>
  );
}

interface PeopleProps {
  /** Keeps a notice out of what lies over the wall. */
  clear: { paddingTop: number; paddingBottom: number };
}

function People({ clear }: PeopleProps) {
  const t = useTranslate();
  const { data: people, isPending, error, refetch } = useExplorePeopleQuery();
  const notice = (text: string, action?: ReactNode) => (
    <View style={[styles.notice, clear]}>
      <Text variant="bodySm" tone="leaf" align="center">
        {text}
      </Text>
      {action}
    </View>
  );
  if (people?.length) return <PeopleMosaic people={people} />;
  if (isPending) return <PeopleMosaicSkeleton label={t('explore.people.loading')} />;
  if (people) return notice(t('explore.people.empty'));
  return notice(
    getApiErrorMessage(error, t),
    <Button variant="outline" size="sm" label={t('common.retry')} onPress={() => void refetch()} />,
  );
}

interface BlockProps {
  onLayout: (event: LayoutChangeEvent) => void;
}

function Headline({ onLayout }: BlockProps) {
  const t = useTranslate();
  const { approximateCount } = useFormat();
  const { top } = useSafeAreaInsets();
  const counts = [useProfessionalProfileCountQuery(), usePublishedWorkerCountQuery()];
  const { total } = cardFigures(counts, approximateCount);
  return (
    <View onLayout={onLayout} style={[styles.headline, { paddingTop: top + 8 }]}>
      <Squiggle
        shape="shallow"
        placement="topRight"
        width={240}
        color={colors.lime}
        opacity={1}
        style={{ right: -30, top }} // beside the way back, clear of the title
      />
      <View style={styles.bar}>
        <IconButton
          name="arrow-left-linear"
          shape="circle"
          tone="soft"
          color={colors.ink}
          accessibilityLabel={t('common.goBack')}
          onPress={leave}
          style={styles.back}
        />
        {total && (
          <Chip tone="ink" label={t('explore.people.count', { count: total })} style={styles.count} />
        )}
      </View>
      <Text variant="displayLg" accessibilityRole="header">
        {t('explore.people.title')}
      </Text>
    </View>
  );
}

function WayIn({ onLayout }: BlockProps) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  return (
    <View onLayout={onLayout} style={[styles.wayIn, { paddingBottom: bottom + spacing.lg }]}>
      <View>
        <Text variant="h2" tone="inverse">
          {t('explore.people.ctaTitle')}
        </Text>
        <Text variant="bodySm" style={styles.pitch}>
          {t('explore.people.ctaBody')}
        </Text>
      </View>
      <PillButton tone="inkLime" label={t('explore.people.cta')} onPress={guestEntry.join} />
      <Button
        variant="outlineOnDark"
        size="lg"
        fullWidth
        label={t('welcome.haveAccount')}
        onPress={guestEntry.login}
      />
    </View>
  );
}

const leave = () => goBackOr('/(auth)/welcome');

const VEILED = 0.96;
const fadeDown = gradient(easedFade('241,248,220', 180, VEILED)); // of colors.limeSoft
const fadeUp = gradient(easedFade('69,106,99', 0, VEILED)); // of colors.primary

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.limeSoft },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 26 },
  veil: { position: 'absolute', left: 0, right: 0, opacity: VEILED, pointerEvents: 'none' },
  topVeil: { top: 0, backgroundColor: colors.limeSoft },
  bottomVeil: { bottom: 0, backgroundColor: colors.primary },
  taper: { position: 'absolute', left: 0, right: 0, height: 150, pointerEvents: 'none' },
  headline: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: spacing.md,
    paddingHorizontal: 22,
    paddingBottom: spacing.sm,
    pointerEvents: 'box-none',
  },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  back: { backgroundColor: tints.ink08 },
  count: { alignSelf: 'center', flexShrink: 1 },
  wayIn: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    gap: 12,
    paddingHorizontal: 26,
    paddingTop: spacing.sm,
  },
  pitch: { marginTop: 6, color: tints.onDark85 },
});
