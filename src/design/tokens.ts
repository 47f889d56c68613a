// Tokens of the current kit. The older kit has tables of the same names with other values: a component reads only its own.

export const colors = {
  ink: '#17201B',
  primary: '#456A63',
  primaryDark: '#33514B',
  primaryInk: '#3A5B55',

  lime: '#DCF29A',
  limeInk: '#2A3A17',
  limeSoft: '#F1F8DC',

  leaf: '#E9F1DC',
  leafInk: '#3F5238',
  leafInkSoft: '#5C6B52',
  leafInkBody: '#3A5232',

  squiggle: '#8FD3A8',

  sky: '#8FB3E0',
  skyInk: '#1B2F48',
  skySoft: '#EDF3FA',

  accent: '#F67E2B',
  accentSquiggle: '#FFD7B8',
  accentInk: '#3A1C05',
  accentInkSoft: '#5A310F',
  accentSoft: '#FEF3E9',
  accentSoftInk: '#A84B0F',
  accentSoftInkStrong: '#C25417',

  success: '#45B988',
  successInk: '#267451',
  successInkSoft: '#2F7657',

  warning: '#FFB836',
  warningSoft: '#FDF0DC',
  warningInk: '#80510B',
  warningInkSoft: '#8A6416',

  error: '#FF6D6D',
  errorSoft: '#FBE6E6',
  errorInk: '#B93434',
  errorInkStrong: '#C23B3B',

  info: '#26A4FF',
  infoSoft: '#E4EEF7',
  infoInk: '#176A9F',

  star: '#F6A609',
  starEmpty: '#E1E4E0',

  background: '#FFFFFF',
  surface: '#FFFFFF',
  surfaceMuted: '#F2F5F0',
  surfaceSubtle: '#F6F8F4',
  surfaceSunken: '#F0F2EE',
  surfaceTrack: '#EDEFEB',
  surfaceSkeleton: '#EEF1EC',
  surfaceDisabled: '#EAECE7',

  text: '#17201B',
  textMuted: '#515B6F',
  textSubtle: '#5D6675',
  textFaint: '#666F7D',
  textDisabled: '#69717D',
  textQuiet: '#607064',
  textPlaceholder: '#596A5D',
  textExample: '#6B736D', // as light as the boxes of fields allow for reading
  textInverse: '#FFFFFF',

  border: 'rgba(37,50,75,0.09)',
  borderCard: '#E3E7E1',
  borderStrong: 'rgba(37,50,75,0.12)',
  borderControl: '#E6E9E3',
  borderDashed: '#C9D2CD',
  borderSoft: '#F0F2EE',
  borderSofter: '#F2F4F0',
  borderInset: '#E7EAE4',
  borderMarker: '#D2D7D0',

  white: '#FFFFFF',
} as const;

/** Colours of monogram tiles. */
export const avatarTones = [
  { background: '#EAF1EC', ink: '#2E6B54' },
  { background: '#FEF3E9', ink: '#C25417' },
  { background: '#EEF2F6', ink: '#1E7FC4' },
  { background: '#F5EFE1', ink: '#B78A34' },
] as const;

/** A colour and its opacity in per cent. */
export const tints = {
  primary05: 'rgba(69,106,99,0.05)',
  primary08: 'rgba(69,106,99,0.08)',
  primary09: 'rgba(69,106,99,0.09)',
  primary10: 'rgba(69,106,99,0.10)',
  primary14: 'rgba(69,106,99,0.14)',
  success13: 'rgba(69,185,136,0.13)',
  success15: 'rgba(69,185,136,0.15)',
  success20: 'rgba(69,185,136,0.20)',
  error10: 'rgba(255,109,109,0.10)',
  ink08: 'rgba(23,32,27,0.08)',
  ink10: 'rgba(23,32,27,0.10)',
  ink16: 'rgba(23,32,27,0.16)',
  ink18: 'rgba(23,32,27,0.18)',
  ink20: 'rgba(23,32,27,0.20)',
  ink30: 'rgba(23,32,27,0.30)',
  onDark10: 'rgba(255,255,255,0.10)',
  onDark12: 'rgba(255,255,255,0.12)',
  onDark14: 'rgba(255,255,255,0.14)',
  onDark16: 'rgba(255,255,255,0.16)',
  onDark20: 'rgba(255,255,255,0.20)',
  onDark28: 'rgba(255,255,255,0.28)',
  onDark30: 'rgba(255,255,255,0.30)',
  onDark40: 'rgba(255,255,255,0.40)',
  onDark60: 'rgba(255,255,255,0.60)',
  onDark70: 'rgba(255,255,255,0.70)',
  onDark72: 'rgba(255,255,255,0.72)',
  onDark80: 'rgba(255,255,255,0.80)',
  onDark82: 'rgba(255,255,255,0.82)',
  onDark85: 'rgba(255,255,255,0.85)',
  onDark90: 'rgba(255,255,255,0.90)',
  onDark95: 'rgba(255,255,255,0.95)',
  scrim: 'rgba(23,32,27,0.45)',
} as const;

export const gradients = {
  footerFade: 'linear-gradient(180deg, rgba(255,255,255,0) 0%, #FFFFFF 30%)',
} as const;

export const spacing = { xs: 4, sm: 8, md: 16, lg: 24, xl: 32 } as const;

export const radius = {
  sm: 10,
  control: 12,
  md: 14,
  lg: 16,
  xl: 18,
  card: 20,
  cardLg: 22,
  hero: 24,
  heroLg: 26,
  heroXl: 28,
  sheet: 32,
  pill: 999,
} as const;

export const controlHeight = { sm: 38, md: 44, lg: 50, xl: 54, cta: 56 } as const;

/** The round end of the call-to-action pill. */
export const ctaToken = { size: 40, inset: 8 } as const;

/** Styles to merge into a component's own. */
export const shadows = {
  card: { boxShadow: '0 1px 2px rgba(23,32,27,0.05), 0 4px 12px -6px rgba(23,32,27,0.10)' },
  floatingNav: { boxShadow: '0 6px 16px -8px rgba(23,32,27,0.18), 0 0 0 1px rgba(37,50,75,0.04)' },
  floating: { boxShadow: '0 8px 24px -14px rgba(23,32,27,0.28)' },
  floatingControl: { boxShadow: '0 4px 12px -4px rgba(37,50,75,0.25)' },
  sheet: { boxShadow: '0 -4px 16px rgba(23,32,27,0.12)' },
} as const;
