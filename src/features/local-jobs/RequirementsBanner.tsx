import { StyleSheet, View } from 'react-native';

import { IconTile } from '@/design/IconTile';
import { Text } from '@/design/Text';
import { colors, radius } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { requirementsDetail, requirementsHeadline, type JobRequirements } from './local-job';

/** How far the worker's profile suits the job. */
export function RequirementsBanner({ requirements }: { requirements: JobRequirements }) {
  const t = useTranslate();
  const isMet = requirements.met.length > 0 && !requirements.unmet.length;
  return (
    <View style={[styles.banner, isMet && styles.met]}>
      {isMet ? (
        <IconTile icon="verified-check-bold" tone="primary" />
      ) : (
        <IconTile icon="info-circle-linear" tone="white" glyph={colors.textSubtle} />
      )}
      <View style={styles.texts}>
        <Text variant="titleSm">{requirementsHeadline(requirements, t)}</Text>
        <Text variant="caption" tone={isMet ? 'leaf' : 'muted'}>
          {requirementsDetail(requirements, t)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 13,
    padding: 14,
    borderRadius: radius.card,
    backgroundColor: colors.surfaceMuted,
  },
  met: { backgroundColor: colors.leaf },
  texts: { flex: 1, gap: 3 },
});
