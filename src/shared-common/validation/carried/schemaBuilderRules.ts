import type * as yup from 'yup';
import { isOptional } from '@/shared-common/validation/rules/numberRules';
import { isUuid } from '@/shared-common/validation/rules/textRules';
import { install } from '@/shared-common/validation/schemaBuilder';

type Builder = typeof yup;

export const addIsNumberOptionalValidator = (builder: Builder): Builder => {
  install(builder.NumberSchema, { isOptional });
  return builder;
};

export const addIsUUIDValidator = (builder: Builder): Builder => {
  install(builder.StringSchema, { isUUID: isUuid });
  return builder;
};
