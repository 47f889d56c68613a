import { StyleSheet, View } from 'react-native';

import { router } from '@/core/links/links';
import { useSession } from '@/core/session/useSession';
import type { ProfessionalProfileRecord } from '@/data/professional-profile/records';
import { Card } from '@/design/Card';
import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { profileSummary } from './profile-summary';

/** The profile that the employer gets, and the way to change it first. */
export function ProfileSentAlong({ profile }: { profile: ProfessionalProfileRecord }) {
  const t = useTranslate();
  const { user } = useSession();
  return (
    <Card tone="leaf" style={styles.card}>
      <designV1.Avatar name={profile.user?.name || user?.name} size={44} tone="accent" />
      <View style={styles.texts}>
        <Text variant="titleSm">{t('jobs.apply.usingProfile')}</Text>
        <Text variant="caption" tone="subtle">
          {profileSummary(profile, t)}
        </Text>
      </View>
      <Touchable label={null} hitSlop={16} onPress={() => router.push('/(worker)/profile')}>
        <Text variant="buttonSm" tone="primary">
          {t('common.edit')}
        </Text>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
