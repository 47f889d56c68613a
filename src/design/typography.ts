import { Platform } from 'react-native';

import { typeScale } from './fonts';

/** The current kit's type scale: face, size, line height, letter spacing. */
export const typography = typeScale({
  displayXl: ['displayBold', 34, 35, -1.02],
  displayLg: ['displayBold', 31, 33, -0.93],
  display: ['displayBold', 28, 30, -0.56],
  h1: ['displayBold', 26, 31, -0.52],
  h2: ['displayBold', 24, 29, -0.48],
  h3: ['displayBold', 21, 25, -0.21],
  h4: ['displayBold', 19, 24, -0.19],
  h5: ['displayBold', 16, 22],
  h6: ['displayBold', 15, 20],
  field: ['displayMedium', 16, 21],
  title: ['displaySemiBold', 16, 21],
  titleSm: ['displaySemiBold', 15, 20],
  titleXs: ['displaySemiBold', 14.5, 19],
  body: ['bodyRegular', 14, 21],
  bodyStrong: ['bodyMedium', 14, 21],
  bodyRelaxed: ['bodyRegular', 14, 23],
  bodySm: ['bodyRegular', 13.5, 19],
  bodySmStrong: ['bodyMedium', 13.5, 19],
  caption: ['bodyRegular', 12.5, 17],
  captionStrong: ['bodyMedium', 12.5, 17],
  label: ['bodyMedium', 13, 18],
  micro: ['bodyRegular', 11.5, 15],
  microStrong: ['bodyMedium', 11.5, 15],
  nano: ['bodyMedium', 11, 14],
  overline: ['displayBold', 11, 14, 0.88],
  overlineWide: ['displayBold', 10.5, 13, 1.26],
  buttonLg: ['displaySemiBold', 16, 21],
  button: ['displaySemiBold', 14.5, 19],
  buttonSm: ['displaySemiBold', 13, 17],
  tab: ['displaySemiBold', 10.5, 13],
  statLg: ['displayBold', 28, 28, -0.28],
  stat: ['displayBold', 19, 22],
  numeric: ['displayBold', 15, 20],
  numericLg: ['displayBold', 24, 29, -0.24],
  numericSm: ['displayBold', 14, 19],
});

export type TypeVariant = keyof typeof typography;

// Android cuts off what letters draw beyond their lines. Where these are low, tails and accents get room that
// takes up none.
const room = { paddingVertical: 4, top: -4, marginBottom: -8 };
if (Platform.OS === 'android') {
  for (const variant of ['displayXl', 'displayLg', 'display'] as const)
    Object.assign(typography[variant], room);
}
