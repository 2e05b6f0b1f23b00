import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserPasswordAdministrationInputSchema } from '@/shared-common/validation/carried/passwordSchemas';
import { optionalRecord } from '@/shared-common/validation/fieldRules';
import { dateLaterThan } from '@/shared-common/validation/licenseSchemas';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { UserGeneralInformationsAdminPanelSchema } from './adminUserSchemas';
import { getBaseUserUpdateSchema } from './userUpdateSchemas';

const { boolean, date, mixed, object, string } = schemaBuilder;

const loadedAt = new Date();

const optionalName = mixed()
  .notRequired()
  .test(
    'not required string but min length if exists',
    { key: 'field.minValue', values: { min: 3 } },
    (value) => (value ?? '') === '' || (typeof value === 'string' && value.length >= 3),
  );

const licenseFields = {
  number: optionalName.label('License number'),
  authorityName: optionalName.label('Local authority name'),
  expiryDate: date()
    .notRequired()
    .test(
      'not required date but min if exists',
      dateLaterThan(loadedAt),
      (value) => !value || value >= loadedAt,
    )
    .label('License expiry date'),
  licensePhoto: string().notRequired().isUuid().label('Photo of license'),
};

export const LisenseInputAdminPanelSchema = optionalRecord({
  ...licenseFields,
  isValid: boolean().required(),
});
export const KCLicenseInputAdminPanelSchema = optionalRecord(licenseFields);

export const getUserUpdateByIdSchema = (marketplace: MarketplaceConfig, categoriesInfo: CategoriesInfo) =>
  object({
    id: string().required(),
    ...getBaseUserUpdateSchema(marketplace, categoriesInfo),
    password: UserPasswordAdministrationInputSchema,
    license: LisenseInputAdminPanelSchema,
    kcLicense: KCLicenseInputAdminPanelSchema,
    generalInformations: UserGeneralInformationsAdminPanelSchema(),
  });
