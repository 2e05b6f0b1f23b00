import type * as yup from 'yup';
import { messageWithParams } from '../validationMessage';

const required = messageWithParams('field.required');
const booleanTrue = messageWithParams('field.booleanTrue');

/** Makes the builder's own rules answer with keys of the string table. */
export const addLocaleConfig = (builder: typeof yup): typeof yup => {
  builder.setLocale({
    mixed: {
      required,
      defined: required,
      notNull: required,
      notType: required,
      oneOf: messageWithParams('field.oneOf'),
    },
    string: {
      email: messageWithParams('field.email'),
      max: messageWithParams('field.maxLength'),
      min: messageWithParams('field.minLength'),
      url: messageWithParams('field.url'),
      length: messageWithParams('field.length'),
    },
    number: {
      min: messageWithParams('field.minValue'),
      max: messageWithParams('field.maxValue'),
      integer: messageWithParams('field.integer'),
    },
    array: {
      min: messageWithParams('field.minArrayLength'),
      max: messageWithParams('field.maxArrayLength'),
    },
  });
  // The builder has no message of its own for a boolean out of a list.
  builder.addMethod(builder.BooleanSchema, 'oneOf', function (values, message = booleanTrue) {
    return builder.Schema.prototype.oneOf.call(this, values, message);
  });
  return builder;
};
