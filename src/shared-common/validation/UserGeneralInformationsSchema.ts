import { UserTypeEnum } from '@/shared-common/schema.generated';
import { optionalRecord, requiredFor, requiredPersonName } from './fieldRules';
import { schemaBuilder } from './schemaBuilder';
import { ProfileNameSchema } from './UserTypeSchema';
import { websiteValidator } from './website';

const { boolean, string } = schemaBuilder;

const optionalName = string().notRequired().max(50).trim();

export const FirstNameSchema = requiredPersonName.label('First name');
export const LastNameSchema = requiredPersonName.label('Last name');
export const CompanyNameSchema = optionalName.label('Company name');
export const CompanyIdSchema = optionalName.label('Company id');
export const CharityNameSchema = optionalName.label('Charity name');
export const CharityIdSchema = optionalName.label('Charity id');

export const availabilityValidator = string().notRequired();
export const notAvailableOnSundaysValidator = boolean().notRequired().default(false);

export const companiesUserTypes: readonly UserTypeEnum[] = [
  UserTypeEnum.CompanyFree,
  UserTypeEnum.CompanyLarge,
  UserTypeEnum.CompanyMedium,
  UserTypeEnum.CompanySmall,
];
const neededByCompanies = requiredFor(companiesUserTypes);
const neededByRescues = requiredFor([UserTypeEnum.Rescue]);

/** What users tell of themselves in their profile; stricter than at sign-up. */
export const UserGeneralInformationsSchema = () =>
  optionalRecord({
    type: string().oneOf(Object.values(UserTypeEnum)).required(),
    firstName: FirstNameSchema.config({ testId: 'first-name' }),
    lastName: LastNameSchema.config({ testId: 'last-name' }),
    profileName: ProfileNameSchema.when('type', requiredFor([UserTypeEnum.Breeder])).config({
      testId: 'profile-name',
    }),
    companyName: CompanyNameSchema.when('type', neededByCompanies).config({ testId: 'company-name' }),
    companyId: CompanyIdSchema.when('type', neededByCompanies).config({ testId: 'company-id' }),
    charityName: CharityNameSchema.when('type', neededByRescues).config({ testId: 'charity-name' }),
    charityId: CharityIdSchema.when('type', neededByRescues).config({ testId: 'charity-id' }),
    website: websiteValidator,
    availability: availabilityValidator,
    notAvailableOnSundays: notAvailableOnSundaysValidator,
  });
