// Making one of the platform's formats takes milliseconds on a cheap phone, and a list asks for dozens.
const numberFormats = new Map<string | undefined, Intl.NumberFormat>();
const dateFormats = new Map<string, Intl.DateTimeFormat>();

/** Whole numbers, grouped; by the phone's own habit if no tag is given. */
export function numberFormat(tag?: string): Intl.NumberFormat {
  const held = numberFormats.get(tag) ?? new Intl.NumberFormat(tag, { maximumFractionDigits: 0 });
  numberFormats.set(tag, held);
  return held;
}

export function dateFormat(tag: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = tag + JSON.stringify(options);
  const held = dateFormats.get(key) ?? new Intl.DateTimeFormat(tag, options);
  dateFormats.set(key, held);
  return held;
}
