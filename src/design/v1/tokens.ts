// Tokens of the older kit. The current kit has tables of the same names with other values: a component reads only its own.

import { typeScale } from '../fonts';

export const colors = {
  primary: '#456A63',
  primaryDark: '#33514B',
  primarySoft: '#ECF3F2',
  primaryInk: '#3A5B55',
  primaryHalo: '#C9DBD3',

  accent: '#F67E2B',
  accentSoft: '#FDEFE4',
  accentInk: '#A84B0F',
  accentInkSoft: '#C97A4A',

  success: '#45B988',
  availability: '#7DE0B0',
  warning: '#FFB836',
  star: '#FFCB57',
  error: '#FF6D6D',
  info: '#26A4FF',
  successInk: '#267451',
  warningInk: '#80510B',
  errorInk: '#B93434',
  infoInk: '#176A9F',
  infoInkStrong: '#1C4A6E',
  infoInkMuted: '#3B6C90',

  neutral900: '#25324B',
  neutral700: '#515B6F',
  neutral500: '#5D6675',
  neutral400: '#666F7D',
  neutral300: '#69717D',
  neutral200: '#E4E5E7',
  neutral100: '#F4F6F2',

  canvas: '#E9E7DF',
  background: '#F4F6F2',
  surface: '#FFFFFF',
  surfaceSunken: '#F0F2EE',
  surfaceInset: '#EAEDE8',
  surfaceTrack: '#E9ECE8',
  surfaceChip: '#EEEFEA',
  surfaceSkeleton: '#EEF1EC',
  surfaceDisabled: '#EAECE7',

  text: '#25324B',
  textMuted: '#515B6F',
  textSubtle: '#5D6675',
  textFaint: '#666F7D',
  textInverse: '#FFFFFF',

  border: '#E4E5E7',
  borderMuted: '#EAECE7',
  borderSoft: '#F0F2EE',
  borderCard: 'rgba(69,106,99,0.10)',
  borderDashed: '#C9D2CD',

  white: '#FFFFFF',
} as const;

/** A base colour and its opacity in per cent. */
export const tints = {
  primary08: 'rgba(69,106,99,0.08)',
  primary10: 'rgba(69,106,99,0.10)',
  primary12: 'rgba(69,106,99,0.12)',
  primary14: 'rgba(69,106,99,0.14)',
  primary30: 'rgba(69,106,99,0.30)',
  accent08: 'rgba(246,126,43,0.08)',
  accent13: 'rgba(246,126,43,0.13)',
  accent16: 'rgba(246,126,43,0.16)',
  success06: 'rgba(69,185,136,0.06)',
  success08: 'rgba(69,185,136,0.08)',
  success12: 'rgba(69,185,136,0.12)',
  success14: 'rgba(69,185,136,0.14)',
  success30: 'rgba(69,185,136,0.30)',
  availability30: 'rgba(125,224,176,0.30)',
  warning08: 'rgba(255,184,54,0.08)',
  warning14: 'rgba(255,184,54,0.14)',
  warning16: 'rgba(255,184,54,0.16)',
  warning30: 'rgba(255,184,54,0.30)',
  error09: 'rgba(255,109,109,0.09)',
  error13: 'rgba(255,109,109,0.13)',
  error30: 'rgba(255,109,109,0.30)',
  info07: 'rgba(38,164,255,0.07)',
  info12: 'rgba(38,164,255,0.12)',
  info18: 'rgba(38,164,255,0.18)',
  onDark04: 'rgba(255,255,255,0.04)',
  onDark06: 'rgba(255,255,255,0.06)',
  onDark12: 'rgba(255,255,255,0.12)',
  onDark14: 'rgba(255,255,255,0.14)',
  onDark68: 'rgba(255,255,255,0.68)',
  onDark30: 'rgba(255,255,255,0.30)',
  onDark72: 'rgba(255,255,255,0.72)',
  onDark82: 'rgba(255,255,255,0.82)',
  scrim: 'rgba(37,50,75,0.45)',
} as const;

export const gradients = {
  hero: 'linear-gradient(160deg, #4E756D 0%, #456A63 45%, #3B5C55 100%)',
  heroAngled: 'linear-gradient(135deg, #456A63 0%, #3A5B55 100%)',
  footerFade: 'linear-gradient(180deg, rgba(244,246,242,0) 0%, #F4F6F2 30%)',
} as const;

export const spacing = { xs: 4, sm: 8, md: 16, lg: 24, xl: 32 } as const;

export const radius = {
  xs: 6,
  sm: 8,
  control: 12,
  md: 14,
  card: 16,
  lg: 18,
  preview: 20,
  xl: 22,
  pill: 999,
} as const;

export const controlHeight = { sm: 40, md: 44, lg: 52, xl: 54 } as const;

export const shadows = {
  card: { boxShadow: '0 1px 2px rgba(37,50,75,0.04)' },
  raised: { boxShadow: '0 1px 2px rgba(37,50,75,0.08)' },
  sheet: { boxShadow: '0 -4px 16px rgba(37,50,75,0.12)' },
  floating: { boxShadow: '0 8px 24px -14px rgba(37,50,75,0.28)' },
  stickyHeader: { boxShadow: '0 6px 14px -12px rgba(37,50,75,0.25)' },
} as const;

/** Face, size, line height, letter spacing. */
export const typography = typeScale({
  display: ['displayBold', 26, 32, -0.52],
  h1: ['displayBold', 24, 30, -0.48],
  h2: ['displayBold', 22, 28, -0.44],
  h3: ['displaySemiBold', 18, 24],
  title: ['displaySemiBold', 16, 22],
  titleSm: ['displaySemiBold', 14.5, 20],
  body: ['bodyRegular', 14, 21],
  bodyStrong: ['bodyMedium', 14, 21],
  bodySm: ['bodyRegular', 13, 19],
  bodySmStrong: ['bodyMedium', 13, 19],
  caption: ['bodyRegular', 12.5, 17],
  label: ['bodyMedium', 12.5, 17],
  micro: ['bodyRegular', 11.5, 15],
  microStrong: ['bodyMedium', 11.5, 15],
  overline: ['displayBold', 11, 14, 1.4],
  button: ['displaySemiBold', 15.5, 20],
  buttonSm: ['displaySemiBold', 14, 18],
  numeric: ['displayBold', 14, 19],
});
