import { StyleSheet, View } from 'react-native';

import { Logo } from '@/components/Logo';
import { Flag } from '@/design/Flag';
import { Icon, type IconName } from '@/design/Icon';
import * as designV1 from '@/design/v1';

import { Card } from '../v1/Card';
import { Section } from './Section';

const { colors, radius, spacing, typography } = designV1;

export const BrandSections = () => (
  <>
    <Section title="Brand">
      <View style={[styles.logo, styles.dark]}>
        <Logo variant="lockupOnDark" height={30} />
      </View>
      <Card variant="flat" style={styles.logo}>
        <Logo variant="lockupOnLight" height={30} />
      </Card>
      <Card variant="flat" style={styles.logo}>
        <Logo variant="mark" height={44} />
      </Card>
    </Section>
    <Section title="Flags">
      <View style={styles.wrap}>
        {countries.map((iso2) => (
          <Flag key={iso2} iso2={iso2} height={22} />
        ))}
      </View>
      <designV1.Text variant="micro" tone="faint">
        Flat 3:2 vector flags, bundled for offline use. The last is the unknown-code placeholder.
      </designV1.Text>
    </Section>
  </>
);

export const ColorSections = () => (
  <>
    <Section title="Brand & core">
      <View style={styles.row}>
        {brand.map(([label, color]) => (
          <View key={label} style={styles.brandCard}>
            <View style={[styles.brandBlock, { backgroundColor: color }]} />
            <View style={styles.brandText}>
              <designV1.Text variant="titleSm">{label}</designV1.Text>
              <designV1.Text variant="micro" tone="faint">
                {color}
              </designV1.Text>
            </View>
          </View>
        ))}
      </View>
    </Section>
    <Section title="Semantic">
      <View style={styles.row}>
        {semantic.map(([label, color]) => (
          <View key={label} style={styles.cell}>
            <View style={[styles.semanticBlock, { backgroundColor: color }]} />
            <designV1.Text variant="micro" tone="subtle" align="center">
              {label}
            </designV1.Text>
          </View>
        ))}
      </View>
    </Section>
    <Section title="Neutrals">
      <View style={styles.strip}>
        {neutrals.map((color) => (
          <View key={color} style={[styles.neutral, { backgroundColor: color }]} />
        ))}
      </View>
    </Section>
  </>
);

export const TypographySection = () => (
  <Section title="Typography">
    <Card variant="flat">
      {(Object.keys(typography) as (keyof typeof typography)[]).map((style) => (
        <View key={style} style={styles.typeRow}>
          <designV1.Text variant={style} numberOfLines={1} style={styles.cell}>
            {style}
          </designV1.Text>
          <designV1.Text variant="micro" tone="faint">
            {typography[style].fontSize}
          </designV1.Text>
        </View>
      ))}
    </Card>
  </Section>
);

export const IconSection = () => (
  <Section title={`Icons · ${glyphs.length} of 96 generated`}>
    <View style={styles.wrap}>
      {glyphs.map((name) => (
        <View key={name} style={styles.glyph}>
          <Icon name={name} size={22} color={colors.primary} />
        </View>
      ))}
    </View>
  </Section>
);

/** The last is no country's code. */
const countries = ['RW', 'GB', 'FR', 'KE', 'UG', 'TZ', 'BI', 'CD', 'US', 'IN', 'CN', 'ZZ'];

const brand = [
  ['Primary', colors.primary],
  ['Secondary', colors.accent],
] as const;

const semantic = [
  ['Success', colors.success],
  ['Warning', colors.warning],
  ['Error', colors.error],
  ['Info', colors.info],
] as const;

const neutrals = [
  colors.neutral900,
  colors.neutral700,
  colors.neutral500,
  colors.neutral300,
  colors.neutral200,
  colors.neutral100,
];

const glyphs: IconName[] = [
  'home-smile-bold',
  'case-round-bold',
  'wrench-bold',
  'buildings-2-bold',
  'map-point-linear',
  'calendar-linear',
  'chat-round-line-linear',
  'bell-bold',
  'verified-check-bold',
  'shield-check-bold',
  'diploma-bold',
  'wallet-money-linear',
  'magnifer-linear',
  'tuning-2-linear',
  'camera-add-bold',
  'cloud-upload-linear',
  'check-circle-bold',
  'close-circle-bold',
  'danger-triangle-linear',
  'info-circle-linear',
  'clock-circle-linear',
  'users-group-rounded-linear',
];

const outlined = { borderWidth: 1, borderColor: colors.border };

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1 },
  logo: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  dark: { backgroundColor: colors.primary, borderRadius: radius.card },
  brandCard: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: colors.surface,
    borderRadius: radius.card,
    ...outlined,
  },
  brandBlock: { height: 58 },
  brandText: { padding: 12 },
  semanticBlock: { height: 44, marginBottom: 6, borderRadius: radius.control },
  strip: { flexDirection: 'row', overflow: 'hidden', borderRadius: radius.control, ...outlined },
  neutral: { flex: 1, height: 40 },
  typeRow: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.borderSoft,
  },
  glyph: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderRadius: radius.control,
    ...outlined,
  },
});
