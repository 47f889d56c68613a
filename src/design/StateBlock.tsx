import { BaseStateBlock, type StateBlockProps as BlockProps, type StateLook } from './base/BaseStateBlock';
import { Button } from './Button';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

export type StateBlockProps = BlockProps<keyof typeof tones>;

export const StateBlock = ({ tone = 'primary', ...block }: StateBlockProps) => (
  <BaseStateBlock {...block} tone={tones[tone]} look={look} />
);

const tones = {
  primary: { well: colors.leaf, glyph: colors.primary },
  error: { well: tints.error10, glyph: colors.errorInk },
};

const look: StateLook = {
  block: { paddingHorizontal: spacing.lg, paddingVertical: spacing.xl },
  well: { width: 60, height: 60, borderRadius: radius.xl, marginBottom: spacing.md },
  texts: (title, message) => (
    <>
      <Text variant="h5" align="center">
        {title}
      </Text>
      {message ? (
        <Text variant="bodySm" tone="subtle" align="center" style={{ marginTop: spacing.sm, maxWidth: 300 }}>
          {message}
        </Text>
      ) : null}
    </>
  ),
  action: (label, onPress) => (
    <Button label={label} size="lg" onPress={onPress} style={{ marginTop: spacing.lg, minWidth: 200 }} />
  ),
  secondary: (label, onPress) => (
    <Button label={label} variant="ghost" onPress={onPress} style={{ marginTop: spacing.xs }} />
  ),
};
