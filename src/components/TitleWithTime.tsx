import { StyleSheet, View } from 'react-native';

import { Text, type AppTextProps } from '@/design/Text';
import { spacing } from '@/design/tokens';
import { useFormat } from '@/i18n/LocaleProvider';

interface TitleWithTimeProps extends AppTextProps {
  at: string;
  /** How the time looks. */
  time: AppTextProps;
}

/** A title, and how long ago it was: at the end of the line, or below where the two don't fit into one. */
export function TitleWithTime({ at, time, ...title }: TitleWithTimeProps) {
  const { formatRelativeTime } = useFormat();
  return (
    <View style={styles.line}>
      <Text numberOfLines={2} {...title} style={styles.title} />
      <Text {...time}>{formatRelativeTime(at)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm, rowGap: 2 },
  title: { flexGrow: 1, flexShrink: 1 },
});
