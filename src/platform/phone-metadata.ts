import examples from 'libphonenumber-js/examples.mobile.json';
import {
  AsYouType,
  getExampleNumber,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
  type CountryCode,
} from 'libphonenumber-js/max';

// The numbering plans of all countries: 150 kB, which only those need who type a phone number.

/** Undefined for what is no phone number. The country is for numbers without a "+". */
export const parseNumber = (text: string, iso2?: string) =>
  parsePhoneNumberFromString(text, iso2 as CountryCode | undefined);

/** A mobile number as it looks in that country, if one is known. */
export const exampleNumber = (iso2: string) => getExampleNumber(iso2 as CountryCode, examples);

/** Undefined when the length is right. */
export const lengthProblem = (internationalNumber: string) => validatePhoneNumberLength(internationalNumber);

/** The digits typed so far, in that country's groups. */
export function groupTyped(iso2: string, digits: string): string {
  try {
    return new AsYouType(iso2 as CountryCode).input(digits);
  } catch {
    return digits; // the library stumbles over "09" in Cape Verde
  }
}
