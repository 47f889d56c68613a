import type { Translate } from '@/i18n/keys';

/** The compliments that can go with a rating. They travel in English, whatever the language of the app. */
const RATING_TAG_KEYS = {
  Punctual: 'punctual',
  'Tidy work': 'tidy',
  'Great communication': 'communication',
  'Fair pricing': 'pricing',
} as const;

type RatingTag = keyof typeof RATING_TAG_KEYS;

export const RATING_TAG_VALUES = Object.keys(RATING_TAG_KEYS) as RatingTag[];

/** A tag that the server holds beyond these is shown as it came. */
export const ratingTagLabel = (tag: string, t: Translate) =>
  isKnown(tag) ? t(`bookings.rate.tags.${RATING_TAG_KEYS[tag]}`) : tag;

const isKnown = (tag: string): tag is RatingTag => Object.hasOwn(RATING_TAG_KEYS, tag);
