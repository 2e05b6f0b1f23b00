import { UserTypeEnum } from '@/shared-common/schema.generated';
import { slugify } from './slugify';

export type PublicUser = {
  id: string;
  generalInformations?: {
    firstName?: string | null;
    lastName?: string | null;
    userType?: { type?: string | null } | null;
    charityName?: string | null;
    companyName?: string | null;
    profileName?: string | null;
  } | null;
};

export class UserMissingGeneralInformations extends Error {
  override readonly name = 'UserMissingGeneralInformations';
}

export const firstLetter = (text?: string | null): string => text?.charAt(0) ?? '';

export const firstLetterToLowerCase = (text: string): string =>
  firstLetter(text).toLowerCase() + text.slice(1);

const handleFields: Readonly<Record<string, 'charityName' | 'companyName'>> = {
  [UserTypeEnum.Rescue]: 'charityName',
  [UserTypeEnum.FeaturedRescue]: 'charityName',
  [UserTypeEnum.CompanyFree]: 'companyName',
  [UserTypeEnum.CompanySmall]: 'companyName',
  [UserTypeEnum.CompanyMedium]: 'companyName',
  [UserTypeEnum.CompanyLarge]: 'companyName',
};

/** The name under which others see a user: never the full one. */
export const makeUserHandle = ({ id, generalInformations }: PublicUser): string => {
  if (!generalInformations) {
    throw new UserMissingGeneralInformations(`[makeUserHandle]: User ${id} is missing generalInformations`);
  }
  const { firstName, lastName, userType, profileName } = generalInformations;
  const shortName = `${firstName ?? ''} ${firstLetter(lastName)}.`;
  const field = handleFields[userType?.type ?? ''];
  if (field) return generalInformations[field] ?? shortName;
  return profileName?.trim() ? profileName : shortName;
};

export const slugForUser = (user: PublicUser): string =>
  `${slugify(makeUserHandle(user)) || 'user'}-${user.id}`;

/** The id is a UUID: the last five groups, whatever the number of words before it. */
export const extractIdFromUserSlug = (slug: string): string => slug.split('-').slice(1).slice(-5).join('-');
