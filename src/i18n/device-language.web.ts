/** The tag of the language that the person put first in the browser's settings. */
export const deviceLanguageTag = (): string | undefined => navigator.languages[0];
