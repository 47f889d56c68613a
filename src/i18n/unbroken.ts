/** Keeps a short fact, such as "RWF 28,000", on one line. */
export const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');

/** French signs belong to the word beside them. */
export const withFrenchBlanks = (text: string): string => text.replace(/ (?=[?!:;»%])|(?<=«) /g, '\u00a0');
