import createElement from 'react-native-web/dist/exports/createElement';

// The browser draws these by itself; only the outermost takes styles and labels like a view.
export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Path = 'path';
export const Pattern = 'pattern';
export const Rect = 'rect';
export const Svg = (props) => createElement('svg', props);
