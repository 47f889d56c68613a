import { BaseTabs, type TabsProps } from '@/design/base/BaseTabs';
import * as designV1 from '@/design/v1';

const { colors, shadows, spacing } = designV1;

/** Tabs that share a track. */
export const SegmentedControl = <Value extends string>({ style, ...tabs }: TabsProps<Value>) => (
  <BaseTabs {...tabs} look={segments} style={[track, style]}>
    {({ label }, selected) => (
      <designV1.Text variant="bodySmStrong" align="center" tone={selected ? 'primary' : 'subtle'}>
        {label}
      </designV1.Text>
    )}
  </BaseTabs>
);

/** Tabs side by side, the selected one underlined. */
export const UnderlineTabs = <Value extends string>({ style, ...tabs }: TabsProps<Value>) => (
  <BaseTabs {...tabs} look={underlined} style={[{ gap: spacing.lg }, style]}>
    {({ label }, selected) => (
      <designV1.Text variant="titleSm" align="center" tone={selected ? 'default' : 'subtle'}>
        {label}
      </designV1.Text>
    )}
  </BaseTabs>
);

const track = { padding: 4, borderRadius: 12, backgroundColor: colors.surfaceInset };
const segments = {
  tab: { flex: 1, minWidth: 0, justifyContent: 'center', borderRadius: 9, paddingVertical: spacing.sm },
  selected: { backgroundColor: colors.surface, ...shadows.raised },
} as const;
const underlined = {
  tab: { paddingBottom: 12, borderBottomWidth: 2.5, borderColor: 'transparent' },
  selected: { borderColor: colors.primary },
};
