import type { StyleProp, ViewStyle } from 'react-native';

import { useLoadFailure, type LoadFailure } from './base/BaseStateBlock';
import { StateBlock } from './StateBlock';

interface ErrorStateProps extends LoadFailure {
  style?: StyleProp<ViewStyle>;
}

/** Something could not be loaded. */
export const ErrorState = ({ style, ...failure }: ErrorStateProps) => (
  <StateBlock {...useLoadFailure(failure)} style={style} />
);
