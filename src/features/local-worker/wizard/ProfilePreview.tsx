import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { VerifiedName } from '@/components/VerifiedName';
import type { InformalWorkerProfile, WorkLocation } from '@/core/worker/records';
import { Chip } from '@/design/Chip';
import { Squiggle } from '@/design/Squiggle';
import { Text } from '@/design/Text';
import { colors, radius, shadows } from '@/design/tokens';
import * as designV1 from '@/design/v1';
import type { Translate } from '@/i18n/keys';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';
import { PROVINCES } from '@/i18n/places';

interface ProfilePreviewProps {
  profile: InformalWorkerProfile;
  name: string;
  phoneVerified: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The worker's card as clients are going to see it. */
export function ProfilePreview({ profile, name, phoneVerified, style }: ProfilePreviewProps) {
  const t = useTranslate();
  const { photo, yearsExperience, serviceOfferings, workLocation } = profile;
  const place = placeOf(workLocation, t);
  return (
    <View style={[styles.card, style]}>
      <View style={styles.cover}>
        <Squiggle shape="shallow" placement="topRight" width={200} opacity={0.55} />
      </View>
      <View style={styles.body}>
        <View style={styles.top}>
          <View style={styles.frame}>
            <designV1.Avatar size={62} tone="accent" name={name} uri={photo} />
          </View>
          <FirstPrice profile={profile} />
        </View>
        <VerifiedName variant="h4" name={name} verified={phoneVerified} tickSize={18} style={styles.name} />
        <Text variant="bodySmStrong" tone="primary">
          {[profile.localizedTitle || profile.title, place].filter(Boolean).join(' · ')}
        </Text>
        <View style={styles.chips}>
          {phoneVerified && (
            <Chip icon="check-circle-bold" iconColor={colors.success} label={t('worker.phoneVerified')} />
          )}
          <Chip
            label={
              yearsExperience >= 1
                ? t('worker.yearsExperience', { count: yearsExperience })
                : t('worker.newToWork')
            }
          />
          <Chip label={t('worker.servicesCount', { count: serviceOfferings.length })} />
        </View>
      </View>
    </View>
  );
}

function FirstPrice({ profile: { serviceOfferings } }: Pick<ProfilePreviewProps, 'profile'>) {
  const t = useTranslate();
  const { formatServicePrice } = useFormat();
  const first = serviceOfferings[0];
  return (
    <View style={[styles.price, first && styles.priced]}>
      <Text variant="numericSm" tone={first ? 'default' : 'subtle'} align="center">
        {first ? formatServicePrice(first.price, first.pricingModel) : t('worker.noPriceYet')}
      </Text>
    </View>
  );
}

/** "Huye, Southern Province"; nothing as long as no district is chosen. */
function placeOf({ areaNames, areaName, city }: Partial<WorkLocation> = {}, t: Translate): string {
  const area = areaNames ? areaNames[0] : areaName;
  const province = PROVINCES.find((name) => name === city);
  return area ? [area, province ? t(`common.provinces.${province}`) : city].filter(Boolean).join(', ') : '';
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: radius.heroLg,
    backgroundColor: colors.surface,
    ...shadows.floating,
  },
  cover: { overflow: 'hidden', height: 80, backgroundColor: colors.primary },
  body: { gap: 6, marginTop: -34, paddingHorizontal: 18, paddingBottom: 18 },
  top: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 10 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 70,
    borderRadius: 22,
    backgroundColor: colors.surface,
  },
  price: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.surfaceMuted,
  },
  priced: { backgroundColor: colors.lime },
  name: { marginTop: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 7, marginTop: 6 },
});
