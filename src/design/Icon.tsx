import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from '@/platform/svg';

import { renderArtwork } from './artwork';
import type { IconName } from './generated/icon-names';
import { pathsOf } from './icon-paths';
import { colors } from './v1/tokens';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One glyph. It is decoration: the control that holds it carries the label. */
export function Icon({ name, size = 20, color = colors.text, style }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={style}>
      {renderArtwork(pathsOf(name), color)}
    </Svg>
  );
}
