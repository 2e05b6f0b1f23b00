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

// The builder's own rule lets "a@b" pass.
export const optionalEmail = string()
  .isCustomEmail()
  .trim()
  .email()
  .notRequired()
  .label('E-mail')
  .config({ testId: 'email' });

export const requiredEmail = optionalEmail.required();

/** What the names that people sign up with have in common. */
export const sharedNameRules = string().trim().required().max(50);

/** A person's first or last name. */
export const requiredPersonName = sharedNameRules.lettersWithSpecialCharacters();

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
