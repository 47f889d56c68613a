import { StyleSheet, View } from 'react-native';

import { VerifiedName } from '@/components/VerifiedName';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import type { Translate } from '@/i18n/keys';
import { useTranslate } from '@/i18n/LocaleProvider';

import { inOneLine } from './job-labels';

interface CompanyCardProps {
  name: string;
  logo?: string | null;
  industry?: string;
  location?: string;
  /** How many jobs it offers at present. */
  openJobs?: number;
  verified?: boolean;
  /** Without it the card only shows. */
  onPress?: () => void;
}

/** Who offers a job. */
export function CompanyCard({
  name,
  logo,
  industry,
  location,
  openJobs,
  verified = false,
  onPress,
}: CompanyCardProps) {
  const t = useTranslate();
  const caption = companyCaption([industry, location, openJobsLabel(openJobs, t)]);
  return (
    <View style={styles.section}>
      <Text variant="h5">{t('jobs.company.about', { name })}</Text>
      <Card accessibilityLabel={inOneLine(name, caption)} onPress={onPress}>
        <View style={styles.row}>
          <designV1.Avatar name={name} uri={logo} size={46} />
          <View style={styles.texts}>
            <VerifiedName variant="titleSm" {...{ name, verified }} />
            {caption && (
              <Text variant="caption" tone="subtle" numberOfLines={3}>
                {caption}
              </Text>
            )}
          </View>
          {onPress && <Icon name="alt-arrow-right-linear" color={colors.textDisabled} />}
        </View>
      </Card>
    </View>
  );
}

const companyCaption = (texts: (string | null | undefined)[]): string | null => inOneLine(...texts) || null;

const openJobsLabel = (count: number | undefined, t: Translate): string | null =>
  count ? t('jobs.company.openJobs', { count }) : null;

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
});
