import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CV_STAGES, type CvStage } from '@/data/cv/records';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { stageCaption, stageLabel, stageStates, type CvStageState } from './cv-stages';
import type { ReportedStages } from './useCvParse';

interface ParseChecklistProps {
  reported: ReportedStages;
  /** The reading has ended: nothing is at work any more. */
  settled: boolean;
}

/** The stages of the reading, ticked off as the server reports them. */
export function ParseChecklist({ reported, settled }: ParseChecklistProps) {
  const t = useTranslate();
  const states = stageStates(Object.keys(reported) as CvStage[]);
  return (
    <View style={styles.panel}>
      {CV_STAGES.map((stage, index) => {
        const state = settled && states[index] === 'active' ? 'upcoming' : states[index]!;
        const caption = state === 'done' && stageCaption(stage, reported[stage] ?? {}, t);
        return (
          <View
            key={stage}
            style={[styles.row, index > 0 && styles.rule, state === 'upcoming' && styles.upcoming]}
          >
            <StageDot state={state} />
            <View style={styles.texts}>
              <Text variant="titleSm" tone="inverse">
                {stageLabel(stage, t)}
              </Text>
              {caption && (
                <Text variant="caption" numberOfLines={2} style={{ color: tints.onDark85 }}>
                  {caption}
                </Text>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const StageDot = ({ state }: { state: CvStageState }) => (
  <View style={[styles.dot, styles[state === 'upcoming' ? 'ring' : state]]}>
    {state === 'done' && <Icon name="check-rounded" size={15} color={colors.ink} />}
    {state === 'active' && <ActivityIndicator size={14} color={colors.ink} />}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    marginTop: spacing.lg,
    paddingHorizontal: 18,
    borderRadius: radius.card,
    backgroundColor: tints.ink20,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 62, paddingVertical: 11 },
  rule: { borderTopWidth: 1, borderColor: tints.onDark10 },
  upcoming: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  dot: { alignItems: 'center', justifyContent: 'center', width: 26, height: 26, borderRadius: 13 },
  done: { backgroundColor: colors.lime },
  active: { backgroundColor: colors.accent },
  ring: { borderWidth: 2, borderColor: tints.onDark40 },
});
