/** In digits, without the country's code. */
export const phoneNumberLength = { min: 8, max: 10 };
