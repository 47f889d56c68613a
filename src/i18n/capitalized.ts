/** A text that begins in lower case, as it can stand inside a sentence, where it stands alone. */
export const capitalized = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
