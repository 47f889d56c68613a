import { StyleSheet, View } from 'react-native';

import type { Interview } from '@/data/applications/records';
import { Card } from '@/design/Card';
import { Placeholder } from '@/design/Placeholder';
import { Text } from '@/design/Text';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

/** Whom the job seeker will meet. */
export function InterviewerCard({ interviewers }: Pick<Interview, 'interviewers'>) {
  const t = useTranslate();
  const named = interviewers.filter(({ name }) => name?.trim());
  return (
    <Card style={styles.card}>
      <Text variant="overline" tone="disabled" uppercase>
        {t('interviews.interviewers', { count: named.length })}
      </Text>
      {!named.length && <Placeholder message={t('interviews.noInterviewers')} />}
      {named.map(({ id, name, image, position }) => (
        <View key={id} style={styles.person}>
          <designV1.Avatar name={name} uri={image} size={40} />
          <View style={styles.texts}>
            <Text variant="titleSm" numberOfLines={1}>
              {name}
            </Text>
            {!!position?.trim() && (
              <Text variant="caption" tone="subtle" numberOfLines={1}>
                {position}
              </Text>
            )}
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
