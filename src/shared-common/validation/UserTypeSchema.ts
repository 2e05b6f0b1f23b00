import { UserTypeEnum } from '@/shared-common/schema.generated';
import { requiredFor, requiredPersonName } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';

const { string } = schemaBuilder;

export const PROFILE_NAME_MAX_CHARS_LIMIT = 50;

export const ProfileNameSchema = string()
  .notRequired()
  .trim()
  .max(PROFILE_NAME_MAX_CHARS_LIMIT)
  .noEmojis()
  .label('Profile name');

const breederName = ProfileNameSchema.lettersWithSpecialCharacters({ excludeEmptyString: true });
const anyName = string().notRequired().label('Profile name').config({ testId: 'profile-name' });
const optionalName = string().notRequired().max(50).trim();
const neededByCompanies = requiredFor([UserTypeEnum.CompanyFree]);
const neededByRescues = requiredFor([UserTypeEnum.Rescue]);

/** What each type of user tells of themselves at sign-up: fields for the schemas of registration. */
export const UserTypeSchema = {
  type: string().oneOf(Object.values(UserTypeEnum)).required(),
  firstName: requiredPersonName.label('First name').config({ testId: 'first-name' }),
  lastName: requiredPersonName.label('Last name').config({ testId: 'last-name' }),
  profileName: anyName.when('type', ([type], schema) =>
    type === UserTypeEnum.Breeder ? schema.concat(breederName) : schema,
  ),
  companyName: optionalName
    .when('type', neededByCompanies)
    .label('Company name')
    .config({ testId: 'company-name' }),
  companyId: optionalName
    .when('type', neededByCompanies)
    .label('Company id')
    .config({ testId: 'company-id' }),
  charityName: optionalName
    .when('type', neededByRescues)
    .label('Charity name')
    .config({ testId: 'charity-name' }),
  charityId: optionalName.when('type', neededByRescues).label('Charity id').config({ testId: 'charity-id' }),
};
