import type { Schema } from 'yup';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { plainApostrophes } from '@/shared-common/validation/plainApostrophes';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string, boolean } = schemaBuilder;

/** The apostrophe that phones type is none to the server's rules for names. */
const name = string()
  .trim()
  .transform((text) => (typeof text === 'string' ? plainApostrophes(text) : text));

/** The account's type is no field of the form: it comes as the context's `type`. */
const requiredFor = (type: UserTypeEnum) =>
  name.when('$type', ([given], schema: Schema) => (given === type ? schema.required() : schema));

export const NameSchema = object({
  firstName: name.label('First name').required(),
  lastName: name.label('Last name').required(),
  profileName: requiredFor(UserTypeEnum.Breeder),
  charityName: requiredFor(UserTypeEnum.Rescue),
  charityId: requiredFor(UserTypeEnum.Rescue),
  companyName: requiredFor(UserTypeEnum.CompanyFree),
  companyId: requiredFor(UserTypeEnum.CompanyFree),
  receiveNewsletter: boolean(),
});
