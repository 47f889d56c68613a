import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Screen } from '@/design/Screen';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';

interface MomentScreenProps {
  /** A glyph or spinner in the lime tile. */
  mark?: ReactNode;
  title: string;
  body?: string;
  children?: ReactNode;
  footer?: ReactNode;
}

/** A whole screen for one moment: sent, posted, reviewed. */
export function MomentScreen({ mark, title, body, children, footer }: MomentScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Screen
      backgroundColor={colors.primary}
      safeAreaEdges={[]}
      statusBarStyle="light"
      contentContainerStyle={momentContent(top, bottom)}
    >
      <Squiggle
        opacity={0.3}
        width={300}
        placement="bottomLeft"
        style={{ bottom: 'auto', top: top + 34, left: -20 }}
      />
      <View style={styles.centre}>
        <View style={styles.mark}>{mark}</View>
        <Text variant="displayXl" tone="inverse">
          {title}
        </Text>
        {body && <Text style={styles.body}>{body}</Text>}
        {children}
      </View>
      {footer && <View style={styles.footer}>{footer}</View>}
    </Screen>
  );
}

/** The frame that the screen shares with its placeholder. */
export const momentContent = (top: number, bottom: number) => ({
  gap: 0,
  paddingHorizontal: 20,
  paddingTop: top + 40,
  paddingBottom: Math.max(bottom, spacing.md) + 20,
});

const styles = StyleSheet.create({
  centre: { flexGrow: 1, justifyContent: 'center', alignItems: 'flex-start' },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    marginBottom: 22,
    borderRadius: radius.cardLg,
    backgroundColor: colors.lime,
  },
  body: { maxWidth: 320, marginTop: 12, color: tints.onDark85 },
  footer: { gap: 10, marginTop: spacing.lg },
});
