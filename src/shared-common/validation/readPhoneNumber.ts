import { phoneNumberLength } from './phoneNumberLength';

/** Countries in which a 0 stands before a number, and goes when the country's code does. */
const codesWithLeading0 = new Set(
  '31 32 33 40 41 43 44 46 49 353 358 359 370 385 386 421 423'.split(' ').map((code) => `+${code}`),
);

const withoutSigns = (text: string) => text.replace(/[\s()./-]/g, '');

/** A number that begins with the country's code, without it. Any other text stays as it is. */
export const withoutCountryCode = (text: string, countryCode: string): string => {
  const written = withoutSigns(text).replace(/^00/, '+');
  const code = countryCode.slice(1);
  if (!code) return text;
  if (written.startsWith(countryCode)) return written.slice(countryCode.length);
  // Without its plus the code is known only by what is too much.
  return written.length > phoneNumberLength.max && written.startsWith(code)
    ? written.slice(code.length)
    : text;
};

/** What follows the country's code, in a number as people and autofill write it: "07700 900555", "+44 7700 900555". */
export const readPhoneNumber = (text: string, countryCode = ''): string => {
  const number = withoutSigns(withoutCountryCode(text, countryCode));
  return codesWithLeading0.has(countryCode) ? number.replace(/^0/, '') : number;
};
