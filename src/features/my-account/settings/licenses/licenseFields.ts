import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UploadType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../../form/MyAccountProfileFormField';

type Prefix = 'license' | 'kcLicense';

const text = (name: string, prefix: Prefix, key: string): MyAccountProfileFormField => ({
  name,
  placeholder: `myAccount:profile.${prefix}${key}Placeholder`,
});

const commonFields = (
  prefix: Prefix,
  { hasIssuingAuthority, hasExpiryDate }: { hasIssuingAuthority: boolean; hasExpiryDate: boolean },
): MyAccountProfileFormField[] => [
  text('number', prefix, 'Number'),
  ...(hasIssuingAuthority ? [text('authorityName', prefix, 'AuthorityName')] : []),
  ...(hasExpiryDate ? [{ ...text('expiryDate', prefix, 'ExpiryDate'), renderAs: RenderAs.Datepicker }] : []),
];

const photo = (prefix: Prefix, uploadType: UploadType): MyAccountProfileFormField => ({
  name: 'licensePhoto',
  renderAs: RenderAs.UploadMedia,
  label: `myAccount:profile.${prefix}PhotoLabel`,
  uploadType,
});

export const getKcLicenseFields = ({ kcLicense }: MarketplaceConfig) => [
  ...commonFields('kcLicense', kcLicense),
  photo('kcLicense', UploadType.BreederKcLicense),
];

export const getLicenseFields = ({ breedersLicense }: MarketplaceConfig): MyAccountProfileFormField[] => [
  {
    name: 'isValid',
    renderAs: RenderAs.Checkbox,
    label: 'myAccount:profile.licenseIsValidLabel',
    i18nValues: { licenseName: t(breedersLicense.licenseName) },
  },
  ...commonFields('license', breedersLicense),
  ...(breedersLicense.hasDocument ? [photo('license', UploadType.BreederLicense)] : []),
];
