import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Path, Svg } from '@/platform/svg';

import { colors } from './tokens';

export type SquigglePlacement = keyof typeof placements;

interface SquiggleProps {
  width?: number;
  shape?: keyof typeof shapes;
  placement?: SquigglePlacement;
  opacity?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A wavy stroke laid over coloured blocks, as decoration. */
export function Squiggle({
  width = 240,
  shape = 'deep',
  placement = 'bottomRight',
  opacity = 0.5,
  color = colors.squiggle,
  style,
}: SquiggleProps) {
  const { height, path } = shapes[shape];
  return (
    <View
      aria-hidden
      style={[
        styles.stroke,
        placements[placement],
        { width, height: (width * height) / boxWidth, opacity },
        style,
      ]}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${boxWidth} ${height}`} fill="none">
        <Path d={path} stroke={color} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </View>
  );
}

const boxWidth = 240;

const shapes = {
  deep: { height: 120, path: 'M0 72C40 72 44 26 84 26C124 26 128 88 168 88C202 88 208 46 244 46' },
  shallow: { height: 90, path: 'M0 50C36 50 40 14 76 14C112 14 116 62 152 62C186 62 192 24 226 24' },
};

const placements = {
  bottomRight: { bottom: -8, right: -14 },
  topRight: { top: -6, right: -8 },
  bottomLeft: { bottom: -10, left: -20 },
};

const styles = StyleSheet.create({ stroke: { position: 'absolute', pointerEvents: 'none' } });
