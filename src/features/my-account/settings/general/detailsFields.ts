import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import {
  type MyAccountProfileFormField,
  MyAccountProfileFormFieldRenderAs as RenderAs,
} from '../../form/MyAccountProfileFormField';

const detailNames = [
  'firstName',
  'lastName',
  'profileName',
  'companyName',
  'companyId',
  'charityName',
  'charityId',
] as const;
export type DetailName = (typeof detailNames)[number];
export type DetailsValues = { type?: UserTypeEnum | '' } & Record<DetailName, string>;

/** What is known of the user's identity. Names that a check has set can't be changed by hand. */
export type IdVerification = {
  identityVerified: boolean;
  identityVerificationPending: boolean;
  /** Names that were checked already, and that the user can't mend: they stop no save. */
  validationFreeFields: string[];
  isUserIdVerifiedByPaymentProvider: boolean;
};
export const areNamesLocked = (
  check: Pick<IdVerification, 'identityVerified' | 'isUserIdVerifiedByPaymentProvider'>,
) => check.identityVerified || check.isUserIdVerifiedByPaymentProvider;

const person: DetailName[] = ['firstName', 'lastName'];
const company: DetailName[] = [...person, 'companyName', 'companyId'];
const namesByType: Partial<Record<UserTypeEnum, DetailName[]>> = {
  [UserTypeEnum.Individual]: person,
  [UserTypeEnum.Rescue]: [...person, 'charityName', 'charityId'],
  [UserTypeEnum.Breeder]: person,
  [UserTypeEnum.CompanyFree]: company,
  [UserTypeEnum.CompanyLarge]: company,
  [UserTypeEnum.CompanyMedium]: company,
  [UserTypeEnum.CompanySmall]: company,
  [UserTypeEnum.Marketer]: ['profileName'],
};

/** A breeder names the profile elsewhere, but has to name it when becoming one. */
export const getDetailNames = (type?: UserTypeEnum | '', includeProfileName = false): DetailName[] => {
  const names = (type && namesByType[type]) || [];
  return includeProfileName && type === UserTypeEnum.Breeder ? [...names, 'profileName'] : names;
};

export const getNamesToValidate = (names: DetailName[], { validationFreeFields }: IdVerification) =>
  names.filter((name) => !validationFreeFields.includes(name));

export const getDetailFields = (names: DetailName[], check: IdVerification): MyAccountProfileFormField[] => [
  {
    name: 'disabledNameChangeInfo',
    renderAs: RenderAs.InfoText,
    info: { tip: 'myAccount:profile.disabledNameChangeInfo' },
    hidden: !check.identityVerified || !names.includes('firstName'),
  },
  ...names.map((name) => ({
    name,
    placeholder: `myAccount:profile.${name}Placeholder`,
    ...(name === 'lastName' && { description: 'myAccount:profile.lastNameDescription' }),
    disabled: person.includes(name) && areNamesLocked(check),
  })),
];

export const toDetailsValues = ({ generalInformations: held }: MinimalUserFragment): DetailsValues => ({
  type: held?.userType?.type ?? '',
  firstName: held?.firstName ?? '',
  lastName: held?.lastName ?? '',
  profileName: held?.profileName ?? '',
  companyName: held?.companyName ?? '',
  companyId: held?.companyId ?? '',
  charityName: held?.charityName ?? '',
  charityId: held?.charityId ?? '',
});
