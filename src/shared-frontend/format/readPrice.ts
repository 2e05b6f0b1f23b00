const aroundThePrice = /[\s'’\p{Sc}]|kr\.?$/giu;
/** "1,000", "12.345.678,90": a slip such as "1,,000" or "12,34,567" is none of these, and no other price either. */
const inGroups = /^-?[1-9]\d{0,2}([.,])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d{0,2})?$/;
/** Behind a lone zero three digits are decimals: nobody writes "0,500" for five hundred. */
const plainNumber = /^-?(?:\d+(?:[.,]\d{0,2})?|0?[.,]\d+)$/;

/** Arabic and Persian keyboards have digits and separators of their own. The digits' codes end in their value. */
const toLatin = (text: string) =>
  text
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replaceAll('٫', '.')
    .replaceAll('٬', ',');

/** A price as people write it: "1,000" and "1.000" are a thousand, "99,5" is 99.5. Undefined when it is none. */
export const readPrice = (text: string): number | undefined => {
  const price = toLatin(text).replace(aroundThePrice, '');
  const [, separator] = price.match(inGroups) ?? [];
  if (separator) return Number(price.replaceAll(separator, '').replace(',', '.'));
  return plainNumber.test(price) ? Number(price.replace(',', '.')) : undefined;
};

/** The text of a price once its field is left. What can't be read stays as it was typed. */
export const tidyPrice = (text: string, isWhole = false): string => {
  const price = readPrice(text);
  if (price === undefined) return text.trim();
  return String(isWhole ? Math.trunc(price) : price);
};
