/** Countries in which a 0 stands before a number, and goes when the country's code does. */
const codesWithLeading0 = new Set(
  '31 32 33 40 41 43 44 46 49 353 358 359 370 385 386 421 423'.split(' ').map((code) => `+${code}`),
);

const MAX_DIGITS = 10;

/** What follows the country's code, in a number as people and autofill write it: "07700 900555", "+44 7700 900555". */
export const readPhoneNumber = (text: string, countryCode = ''): string => {
  const written = text.replace(/[\s()./-]/g, '').replace(/^00/, '+');
  const code = countryCode.slice(1);
  let number = written;
  if (code && written.startsWith(countryCode)) number = written.slice(countryCode.length);
  // Without its plus the code is known only by what is too much.
  else if (code && written.length > MAX_DIGITS && written.startsWith(code))
    number = written.slice(code.length);
  return codesWithLeading0.has(countryCode) ? number.replace(/^0/, '') : number;
};
