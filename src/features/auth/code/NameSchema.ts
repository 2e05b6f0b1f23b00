import type { Schema } from 'yup';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

const { object, string, boolean } = schemaBuilder;

/** The account's type is no field of the form: it comes as the context's `type`. */
const requiredFor = (type: UserTypeEnum) =>
  string()
    .trim()
    .when('$type', ([given], schema: Schema) => (given === type ? schema.required() : schema));

export const NameSchema = object({
  firstName: string().trim().label('First name').required(),
  lastName: string().trim().label('Last name').required(),
  profileName: requiredFor(UserTypeEnum.Breeder),
  charityName: requiredFor(UserTypeEnum.Rescue),
  charityId: requiredFor(UserTypeEnum.Rescue),
  companyName: requiredFor(UserTypeEnum.CompanyFree),
  companyId: requiredFor(UserTypeEnum.CompanyFree),
  receiveNewsletter: boolean(),
});
