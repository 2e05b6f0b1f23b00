const aroundThePrice = /[\s'’\p{Sc}]|kr\.?$/giu;
/** Behind a lone zero it is the decimal point: nobody writes "0,500" for five hundred. */
const thousandsSeparator = /(?<!^0)[.,](?=\d{3}(?!\d))/g;
const plainNumber = /^-?(\d+\.?\d*|\.\d+)$/;

/** A price as people write it: "1,000" and "1.000" are a thousand, "99,5" is 99.5. Undefined when it is none. */
export const readPrice = (text: string): number | undefined => {
  const number = text.replace(aroundThePrice, '').replace(thousandsSeparator, '').replace(',', '.');
  return plainNumber.test(number) ? Number(number) : undefined;
};
