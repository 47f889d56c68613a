import { BaseSlider, type SliderProps } from './base/BaseSlider';
import { colors } from './tokens';

export const Slider = ({ color = colors.primary, ...slider }: SliderProps & { color?: string }) => (
  <BaseSlider
    {...slider}
    look={{ color, trackColor: colors.surfaceTrack, trackHeight: 6, thumbColor: colors.surface }}
  />
);
