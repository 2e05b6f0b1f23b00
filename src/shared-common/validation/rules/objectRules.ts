import {
  type AnyObjectSchema,
  type AnySchema,
  type ArraySchema,
  type BooleanSchema,
  type Message,
  object,
} from 'yup';
import type { SchemaConfig } from '../SchemaConfig';
import { messageWithValue } from '../validationMessage';
import { numberRules } from './numberRules';

export const objectRules = {
  empty: (schema: AnyObjectSchema) =>
    schema.test(
      'is-empty',
      ({ path }) => `${path} should be empty`,
      (value) => Object.keys(value ?? {}).length === 0,
    ),
  /** Unknown keys are a fault of the caller, not of the user: the validation ends with an exception. */
  onlyDefined: (schema: AnyObjectSchema) =>
    schema.test(
      'is-empty',
      ({ path }) => `${path} should be empty`,
      function (value) {
        const allowed: readonly string[] = this.options.context?.allowedKeys ?? [];
        const known = [...Object.keys(this.schema.fields), ...allowed];
        const unknown = Object.keys(value ?? {}).filter((key) => !known.includes(key));
        if (unknown.length === 0) return true;
        throw new Error(`Unknown key${unknown.length > 1 ? 's' : ''}: ${unknown.join(', ')}`);
      },
    ),
  isValidCoordinateObject: () =>
    object({ latitude: numberRules.isValidLatitude(), longitude: numberRules.isValidLongitude() }),
};

export const booleanRules = {
  /** Unlike the builder's own rule of this name, an absent value fails. */
  isTrue: (schema: BooleanSchema, message: Message = messageWithValue('field.booleanTrue')) =>
    schema.test('is-true', message, (value) => value === true),
};

export const arrayRules = {
  takeStringArray: (schema: ArraySchema<unknown[] | undefined, unknown>) =>
    schema.transform((value) => (typeof value === 'string' ? value.split(',') : value)),
};

export const anyKindRules = {
  config: (schema: AnySchema, fields?: SchemaConfig) =>
    fields ? schema.clone({ meta: { ...schema.spec.meta, ...fields } }) : schema.spec.meta,
  meta: () => {
    throw new Error(
      'Please use the `config` method instead of `meta`. It has the same interface but is type safe',
    );
  },
};
