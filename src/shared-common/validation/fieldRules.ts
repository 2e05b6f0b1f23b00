import type { ObjectShape, StringSchema } from 'yup';
import { isRelativeUrl } from '@/shared-common/urls/isRelativeUrl';
import { schemaBuilder } from './schemaBuilder';

const { object, string } = schemaBuilder;

type OptionalText = StringSchema<string | null | undefined>;

/** For `when('type', …)`: a text that users of some types have to give. */
export const requiredFor =
  (types: readonly string[]) =>
  ([type]: string[], schema: OptionalText): OptionalText =>
    types.includes(type ?? '') ? schema.required() : schema;

// The builder's own rule lets "a@b" pass. Keyboards put a space behind an address that they complete.
export const requiredEmail = string()
  .trim()
  .isCustomEmail()
  .email()
  .required()
  .label('E-mail')
  .config({ testId: 'email' });

export const requiredPassword = string()
  .isPassword()
  .required()
  .label('Password')
  .config({ testId: 'password', inputType: 'password' });

export const redirectUrl = string()
  .notRequired()
  .test('relative-url-only', 'Invalid redirect URL', isRelativeUrl);

/** Without the default, an absent record would be checked as an empty one. */
const record = <TFields extends ObjectShape>(fields: TFields) => object(fields).default(undefined);

export const requiredRecord = <TFields extends ObjectShape>(fields: TFields) => record(fields).required();
export const optionalRecord = <TFields extends ObjectShape>(fields: TFields) => record(fields).notRequired();

export const selectOf = (choices: Readonly<Record<string, string>>) => {
  const values = Object.values(choices);
  return string()
    .oneOf(values)
    .config({ inputType: 'select', options: values.map((value) => ({ value, label: value })) });
};
