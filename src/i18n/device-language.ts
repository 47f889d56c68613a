import { getLocales } from 'expo-localization';

/** The tag of the language that the person put first in the phone's settings. */
export const deviceLanguageTag = (): string | undefined => getLocales()[0]?.languageTag;
