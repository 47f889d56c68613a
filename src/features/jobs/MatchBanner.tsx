import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { clamp } from '@/design/clamp';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { capitalized } from '@/i18n/capitalized';
import { useTranslate } from '@/i18n/LocaleProvider';

import { matchLabel, matchPercent, matchSurface } from './job-match';

interface MatchBannerProps {
  /** Null when the server hasn't scored the job for this person. */
  score: number | null;
  detail?: string | null;
}

/** How well a job suits the person who reads it. */
export function MatchBanner({ score, detail }: MatchBannerProps) {
  const t = useTranslate();
  if (score === null) {
    return (
      <BannerRow
        background={colors.surfaceSubtle}
        badge={colors.surfaceMuted}
        sign={<Icon name="sort-vertical-linear" size={22} color={colors.textSubtle} />}
      >
        <Text variant="titleSm">{t('jobs.match.unscored')}</Text>
        <Text variant="bodySm" tone="subtle">
          {t('jobs.match.unscoredBody')}
        </Text>
      </BannerRow>
    );
  }
  const share = clamp(score, 0, 1);
  const { backgroundColor, badge, badgeInk, ink } = matchSurface(share);
  return (
    <BannerRow
      background={backgroundColor}
      badge={badge}
      sign={
        <>
          <Text variant="stat" maxFontSizeMultiplier={1} style={{ color: badgeInk }}>
            {`${matchPercent(share)}%`}
          </Text>
          <Text variant="nano" maxFontSizeMultiplier={1} style={[styles.word, { color: badgeInk }]}>
            {t('jobs.match.badge')}
          </Text>
        </>
      }
    >
      <Text variant="title" style={{ color: ink }}>
        {matchLabel(share, t)}
      </Text>
      {detail ? (
        <Text variant="bodySm" tone="muted">
          {capitalized(detail)}
        </Text>
      ) : null}
    </BannerRow>
  );
}

interface BannerRowProps {
  background: string;
  badge: string;
  /** In the badge. */
  sign: ReactNode;
  children: ReactNode;
}

const BannerRow = ({ background, badge, sign, children }: BannerRowProps) => (
  <View style={[styles.row, { backgroundColor: background }]}>
    <View style={[styles.badge, { backgroundColor: badge }]}>{sign}</View>
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14, borderRadius: radius.card },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 54,
    height: 54,
    paddingHorizontal: 5,
    borderRadius: radius.lg,
  },
  word: { fontSize: 8, lineHeight: 10 },
  texts: { flex: 1, gap: 3 },
});
