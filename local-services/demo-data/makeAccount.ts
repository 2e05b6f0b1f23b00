import {
  KcLicenseStatus,
  LicenseStatus,
  MyIdVerificationStatus,
  PreferredContactMethod,
  TwoFactorAuthType,
  type User,
  UserStatus,
  UserTypeEnum,
} from '@/shared-common/schema.generated';
import { geocoded } from '../maps/geocoded';
import { dice } from '../pictures/shapes.mjs';
import type { Account } from '../world/records';
import { setIdentity } from '../world/setIdentity';
import { day } from '../world/time';
import { about, firstName, kennelName, lastName } from './names';
import { portraitAddress } from './pictureAddress';
import type { Town } from './towns';
import { uuidOf } from './uuidOf';

export type Wanted = {
  email: string;
  type: UserTypeEnum;
  town: Town;
  now: number;
  phone: { countryCode: string; number: string };
  /** Trust that shows: licences, identity, verified phone. */
  isTrusted?: boolean;
};

const iso = (time: number) => new Date(time).toISOString();

export const isBreeder = (type?: UserTypeEnum | null) =>
  type === UserTypeEnum.Breeder || type === UserTypeEnum.FeaturedBreeder;

const namesOf = (type: UserTypeEnum, roll: ReturnType<typeof dice>) => {
  const person = { firstName: firstName(roll), lastName: lastName(roll) };
  if (isBreeder(type)) return { ...person, profileName: kennelName(roll, 'Kennels') };
  if (type === UserTypeEnum.Rescue || type === UserTypeEnum.FeaturedRescue)
    return { ...person, charityName: kennelName(roll, 'Animal Rescue'), charityId: '1048213' };
  if (type.startsWith('Company'))
    return { ...person, companyName: kennelName(roll, 'Stables'), companyId: '5566778899' };
  return person;
};

const paper = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 72"><path fill="#f3f2ee" d="M0 0h96v72H0z"/><path fill="#0b6639" d="M12 10h42v6H12z"/><path fill="#b1a384" d="M12 21h70v3H12zm0 8h70v3H12zm0 8h49v3H12z"/></svg>`;
const photo = {
  licensePhoto: `data:image/svg+xml,${encodeURIComponent(paper)}`,
  licensePhotoId: uuidOf('licence photo'),
};

const licencesOf = (type: UserTypeEnum, authority: string, names: ReturnType<typeof namesOf>) =>
  isBreeder(type)
    ? {
        license: {
          isValid: true,
          status: LicenseStatus.Approved,
          number: 'AWL-20418',
          authorityName: `${authority} Council`,
          expiryDate: '2030-03-31',
          ...photo,
          licensePhotoThumbnail: photo.licensePhoto,
        },
        kcLicense: {
          status: KcLicenseStatus.Approved,
          number: 'profileName' in names ? names.profileName : '',
          authorityName: `${names.firstName} ${names.lastName}`,
          ...photo,
        },
      }
    : {};

const locationOf = (town: Town) => {
  const { postalTown, adminRegion1, adminRegion2, country, postalCode, ...coordinates } = town;
  const raw = JSON.stringify(geocoded(town));
  return {
    location: {
      raw,
      street: '12 Mill Lane',
      city: postalTown,
      locality: postalTown,
      areaLevel1: adminRegion1,
      areaLevel2: adminRegion2,
      country,
      postalCode,
      coordinates,
    },
    locationV3: { raw, country, adminRegion1, adminRegion2, postalTown, postalCode, coordinates },
  };
};

export const makeAccount = ({ email, type, town, now, phone, isTrusted = true }: Wanted): Account => {
  const roll = dice(`person ${email}`);
  const createdAt = now - roll.between(40, 1900) * day;
  const lastActive = now - roll.between(0.01, 6) * day;
  const names = namesOf(type, roll);
  const user: User = {
    id: uuidOf(email),
    createdAt: iso(createdAt),
    lastActive: iso(lastActive),
    profileImage: { id: `portrait-${email}`, originalImage: portraitAddress(email) },
    generalInformations: { ...names, userType: { type } },
    contactDetails: {
      email,
      showPhoneNumber: roll.chance(0.6),
      phoneNumber: {
        ...phone,
        verified: isTrusted,
        preferredContactMethod: PreferredContactMethod.TextAndCall,
      },
      notAvailableOnSundays: roll.chance(0.2),
      phoneCallsOnly: false,
      isTransportAllowed: roll.chance(0.3),
      ...locationOf(town),
    },
    about: about(roll, isBreeder(type)),
    ...(isTrusted && licencesOf(type, town.adminRegion2, names)),
    verifications: {
      email: true,
      phoneNumber: isTrusted,
      facebook: roll.chance(0.2),
      gmail: roll.chance(0.4),
    },
    breederDirectory: { about: '', breeds: [], breedTypes: [] },
    breederMedia: { images: [], videos: [] },
    isUserIdentityVerified: isTrusted && roll.chance(0.6),
    isFullServiceBreeder: false,
    isTransportAllowed: roll.chance(0.3),
    paymentsConfirmed: isTrusted,
    averageResponseTime: Math.round(roll.between(600, 40000)),
    sellerReviewsCount: 0,
    twoFactorAuthentication: TwoFactorAuthType.Off,
    notifications: { newsletter: false },
    accountCategories: { level1Categories: ['pets'], level2Categories: [] },
    soldListings: 0,
    isTopBreeder: false,
    isEligibleForLiveChatUpdates: false,
    identityVerificationEnabled: true,
    isKYCVerified: false,
    payByPinKycVerified: false,
    hasPaymentPin: false,
  };
  const account: Account = {
    user,
    password: 'Demo1234!',
    status: UserStatus.Active,
    tokenGeneration: 0,
    favouriteListings: new Set(),
    favouritePets: new Set(),
    savedSearches: [],
    petParents: [],
    reviews: [],
    phoneReveals: [],
  };
  if (user.isUserIdentityVerified) setIdentity(account, MyIdVerificationStatus.Verified, createdAt);
  return account;
};
