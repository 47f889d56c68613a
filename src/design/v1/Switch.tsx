import { BaseSwitch, type SwitchProps } from '../base/BaseSwitch';
import { colors } from './tokens';

export const Switch = (props: SwitchProps) => <BaseSwitch {...props} look={look} />;

const look = { on: colors.primary, off: colors.neutral200, thumb: colors.white };
