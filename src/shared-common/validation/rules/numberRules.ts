import { type NumberSchema, number } from 'yup';
import { messageWithParams } from '../validationMessage';

const locationRequired = messageWithParams('field.locationRequired');
const currentYear = new Date().getFullYear();

export const isOptional = (schema: NumberSchema) =>
  schema.nullable().transform((value) => (Number.isNaN(Number(value ?? Number.NaN)) ? null : value));

export const numberRules = {
  isOptional,
  numberOfPets: () => number().integer().min(0).max(999).nullable(),
  defaultYearRange: () =>
    number()
      .integer()
      .min(currentYear - 30)
      .max(currentYear),
  isInteger: () =>
    isOptional(number()).test({
      name: 'not-integer',
      message: { key: 'field.notInteger' },
      skipAbsent: true,
      test: Number.isInteger,
    }),
  isValidLatitude: () => number().min(-90).max(90).required(locationRequired),
  isValidLongitude: () => number().min(-180).max(180).required(locationRequired),
};
