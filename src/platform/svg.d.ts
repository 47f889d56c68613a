export { Circle, Defs, Ellipse, G, Path, Pattern, Rect, Svg } from 'react-native-svg';
