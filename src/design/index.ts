// The current kit in one import. What runs before the first screen imports single files instead.
export { Icon, type IconName } from './Icon';
export { Text, type TextTone } from './Text';
export { renderArtwork, type Artwork, type ArtworkNode } from './artwork';
export { fonts, responsiveSize, responsiveTypeSize } from './fonts';
export { easedFade, gradient } from './gradient';
export * from './tokens';
export { typography, type TypeVariant } from './typography';
