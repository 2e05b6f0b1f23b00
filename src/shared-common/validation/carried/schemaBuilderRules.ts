import { isOptional } from '@/shared-common/validation/rules/numberRules';
import { isUuid } from '@/shared-common/validation/rules/textRules';
import { type Builder, install } from '@/shared-common/validation/schemaBuilder';

export const addIsNumberOptionalValidator = (builder: Builder): Builder => {
  install(builder.NumberSchema, { isOptional });
  return builder;
};

export const addIsUUIDValidator = (builder: Builder): Builder => {
  install(builder.StringSchema, { isUUID: isUuid });
  return builder;
};
