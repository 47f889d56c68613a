// The current kit in one import. What runs before the first screen imports single files instead.
export { AdaptiveStatusBar } from './AdaptiveStatusBar';
export { Button, type ButtonProps } from './Button';
export { EmptyState } from './EmptyState';
export { ErrorState } from './ErrorState';
export { Icon, type IconName } from './Icon';
export { IconButton } from './IconButton';
export { PillButton, type PillTone } from './PillButton';
export { Screen, type ScreenProps } from './Screen';
export { StateBlock, type StateBlockProps } from './StateBlock';
export { Text, type TextTone } from './Text';
export { Touchable } from './Touchable';
export { renderArtwork, type Artwork, type ArtworkNode } from './artwork';
export { fonts, responsiveSize, responsiveTypeSize } from './fonts';
export { easedFade, gradient } from './gradient';
export { statusBarStyleFor } from './status-bar-style';
export * from './tokens';
export { typography, type TypeVariant } from './typography';
export { useReducedMotion } from './useReducedMotion';
