import { format } from 'date-fns/format';
import { marketplace } from '@/sites';
import type { InsuranceDataFormValues, OwnerValues, PetValues } from './InsuranceDataFormValues';

type Message = { key: string };
export type InsuranceFieldRule = {
  type: 'string' | 'date';
  required?: Message;
  maxLength?: Message & { max: number };
  isCorrectPostCode?: Message;
  isNotToday?: Message;
};
export type InsuranceFieldError = { key: string; max?: number };
export type InsuranceErrors = { [Name in keyof OwnerValues]?: InsuranceFieldError } & {
  pets: { [Name in keyof PetValues]?: InsuranceFieldError }[];
};

const required = { key: 'validation:field.required' };
const text = (max: number): InsuranceFieldRule => ({
  type: 'string',
  required,
  maxLength: { key: 'validation:field.maxLength', max },
});

export const ownerFormSchema: Record<keyof OwnerValues, InsuranceFieldRule> = {
  honorific: text(25),
  forename: text(100),
  surname: text(100),
  address: text(100),
  postcode: { ...text(15), isCorrectPostCode: { key: 'validation:field.incorrectLocation' } },
  phoneNumber: text(16),
};

export const petFormSchema: Record<keyof PetValues, InsuranceFieldRule> = {
  name: text(60),
  dob: { type: 'date', required, isNotToday: { key: 'validation:field.isToday' } },
  gender: { type: 'string', required },
};

const dayOf = (date: Date) => format(date, 'yyyy-MM-dd');

const validateText = (value: string, { maxLength, isCorrectPostCode }: InsuranceFieldRule) => {
  if (maxLength && value.length > maxLength.max) return maxLength;
  return value && isCorrectPostCode && !marketplace.postcodeRegex.test(value) ? isCorrectPostCode : undefined;
};

export const validateField = (
  value: string | Date | undefined,
  rule: InsuranceFieldRule,
  { allowEmpty }: { allowEmpty: boolean },
): InsuranceFieldError | undefined => {
  if (!value && rule.required && !allowEmpty) return rule.required;
  if (typeof value === 'string') return validateText(value, rule);
  return value && rule.isNotToday && dayOf(value) === dayOf(new Date()) ? rule.isNotToday : undefined;
};

const validateRecord = <TValues extends object>(
  values: TValues,
  rules: { [Name in keyof TValues]-?: InsuranceFieldRule },
  options: { allowEmpty: boolean },
) => {
  const errors: { [Name in keyof TValues]?: InsuranceFieldError } = {};
  for (const name of Object.keys(rules) as (keyof TValues)[]) {
    const error = validateField(values[name] as string | Date | undefined, rules[name], options);
    if (error) errors[name] = error;
  }
  return errors;
};

export const validateForm = (
  { pets, ...owner }: InsuranceDataFormValues,
  options: { allowEmpty: boolean },
): InsuranceErrors => ({
  ...validateRecord<OwnerValues>(owner, ownerFormSchema, options),
  pets: pets.map((pet) => validateRecord<PetValues>(pet, petFormSchema, options)),
});

export const hasErrors = ({ pets, ...owner }: InsuranceErrors) =>
  [owner, ...pets].some((errors) => Object.keys(errors).length > 0);
