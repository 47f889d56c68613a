import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { OfflineWait } from '@/components/OfflineWait';
import { trackJourneyResumed } from '@/core/journey/events';
import { Redirect } from '@/core/links/links';
import { resumedStep, startVerdict } from '@/core/session/shell-verdict';
import { useSession } from '@/core/session/useSession';
import { colors, spacing } from '@/design/v1/tokens';

let resumeReported = false; // once in a run of the app

/** "/": where the app opens, where screens send an account that isn't finished, and where unknown links end. */
export function StartScreen() {
  const session = useSession();
  const step = resumedStep(session);
  useEffect(() => {
    if (!step || resumeReported) return;
    resumeReported = true;
    trackJourneyResumed(step);
  }, [step]);

  const verdict = startVerdict(session);
  if (verdict !== 'wait') return <Redirect href={verdict.redirectTo} />;
  return (
    <View style={styles.booting}>
      <ActivityIndicator size="large" color={colors.primary} />
      <OfflineWait />
    </View>
  );
}

const styles = StyleSheet.create({
  booting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.lg,
    backgroundColor: colors.background,
  },
});
