import { BaseSlider, type SliderProps } from '../base/BaseSlider';
import { colors } from './tokens';

export const Slider = (props: SliderProps) => <BaseSlider {...props} look={look} />;

const look = {
  color: colors.primary,
  trackColor: colors.neutral200,
  trackHeight: 5,
  thumbColor: colors.surface,
};
