import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserRole, UserStatus } from '@/shared-common/schema.generated';
import { ContactDetailsInputSchema } from '@/shared-common/validation/ContactDetailsInputSchema';
import { UserPasswordInputSchema } from '@/shared-common/validation/carried/passwordSchemas';
import { optionalRecord } from '@/shared-common/validation/fieldRules';
import { getKcLicenseInputSchema, getLicenseInputSchema } from '@/shared-common/validation/licenseSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { UserAboutSchema } from '@/shared-common/validation/UserAboutSchema';
import { UserGeneralInformationsSchema } from '@/shared-common/validation/UserGeneralInformationsSchema';
import { selectOf } from './selectOf';

const { boolean, object, string } = schemaBuilder;

const optionalChoice = boolean().notRequired();

export const NotificationInputSchema = optionalRecord({
  myAdverts: optionalChoice.label('My adverts'),
  newMessages: optionalChoice.label('New message'),
  followsMe: optionalChoice.label('Follows me'),
  newsletter: optionalChoice.label('Newsletter'),
});

/** Fields for the schemas that change a user. */
export const getBaseUserUpdateSchema = (marketplace: MarketplaceConfig, categoriesInfo: CategoriesInfo) => ({
  role: selectOf(UserRole).notRequired().label('Role'),
  status: selectOf(UserStatus).notRequired().label('Status'),
  profileImageId: string().isUuid().notRequired(),
  password: UserPasswordInputSchema,
  license: getLicenseInputSchema(marketplace, categoriesInfo),
  kcLicense: getKcLicenseInputSchema(marketplace),
  contactDetails: ContactDetailsInputSchema.notRequired(),
  notifications: NotificationInputSchema,
  about: UserAboutSchema,
});

export const getUserUpdateSchema = (marketplace: MarketplaceConfig, categoriesInfo: CategoriesInfo) =>
  object({
    ...getBaseUserUpdateSchema(marketplace, categoriesInfo),
    generalInformations: UserGeneralInformationsSchema(),
  });
