import * as yup from 'yup';
import { anyKindDateRules, dateRules, textDateRules } from './rules/dateRules';
import { addLocaleConfig } from './rules/errorLocale';
import { isAttributeUnchanged } from './rules/listingChanges';
import { numberRules } from './rules/numberRules';
import { anyKindRules, arrayRules, booleanRules, objectRules } from './rules/objectRules';
import { numberPriceRules, textPriceRules } from './rules/priceRules';
import './rules/schemaMethods';
import { textRules } from './rules/textRules';

type Kind = { prototype: object };
type Rules = Readonly<Record<string, (schema: never, ...options: never[]) => unknown>>;

export const install = (kind: Kind, rules: Rules) => {
  for (const [name, rule] of Object.entries(rules)) {
    Object.assign(kind.prototype, {
      [name](...options: never[]) {
        return rule(this as never, ...options);
      },
    });
  }
};

install(yup.Schema, { ...anyKindRules, ...anyKindDateRules });
install(yup.ObjectSchema, objectRules);
install(yup.StringSchema, { ...textRules, ...textDateRules, ...textPriceRules, isAttributeUnchanged });
install(yup.NumberSchema, { ...numberRules, ...numberPriceRules, isAttributeUnchanged });
install(yup.DateSchema, { ...dateRules, isAttributeUnchanged });
install(yup.BooleanSchema, booleanRules);
install(yup.ArraySchema, arrayRules);

/** The one builder of all schemas: yup with this app's rules, its messages being keys of the string table. */
export const schemaBuilder = addLocaleConfig(yup);

export default schemaBuilder;
