/** The phone knows the names of Kinyarwanda's months and days. */
export const withDayNames = (text: string, _tag: string, _parts: Intl.DateTimeFormatOptions) => text;
