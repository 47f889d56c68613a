import { BaseDivider, type DividerProps } from '../base/BaseDivider';
import { Text } from './Text';
import { colors } from './tokens';

export const Divider = ({ label, tone = 'default', ...rule }: DividerProps<keyof typeof tones>) => (
  <BaseDivider {...rule} color={tones[tone]}>
    {label && (
      <Text variant="micro" tone="faint">
        {label}
      </Text>
    )}
  </BaseDivider>
);

const tones = { default: colors.border, soft: colors.borderSoft };
