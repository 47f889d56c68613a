import { StyleSheet } from 'react-native';

import { Defs, Pattern, Rect, Svg } from '@/platform/svg';

/** The striped backdrop of a photo's tile, seen until the photo covers it. It fills its parent. */
export const Stripes = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <Pattern
        id="stripes"
        width={24}
        height={24}
        patternUnits="userSpaceOnUse"
        patternTransform="rotate(45)"
      >
        <Rect width={12} height={24} fill="#DFE6E2" />
        <Rect x={12} width={12} height={24} fill="#E7ECE8" />
      </Pattern>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#stripes)" />
  </Svg>
);
