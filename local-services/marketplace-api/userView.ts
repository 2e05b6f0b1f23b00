import { ListingStatus, PetStatus, type User } from '@/shared-common/schema.generated';
import type { Account } from '../world/records';
import type { Call } from './Call';

const own: (keyof User)[] = [
  'twoFactorAuthentication',
  'notifications',
  'accountCategories',
  'soldListings',
  'lastListingCreationInDays',
  'isTopBreeder',
  'isEligibleForLiveChatUpdates',
  'identityVerificationEnabled',
  'identityStatus',
  'isKYCVerified',
  'payByPinKycVerified',
  'hasPaymentPin',
];

const publicContact = ({ contactDetails }: User): User['contactDetails'] => ({
  ...contactDetails,
  phoneNumber: null,
  secondaryPhoneNumber: null,
  location: { city: contactDetails?.location?.city, coordinates: contactDetails?.location?.coordinates },
  locationV3: { ...contactDetails?.locationV3, raw: null, postalCode: null },
});

const counts = ({ user }: Account, { world }: Call) => {
  const adverts = [...world.adverts.values()].filter(
    ({ sellerId, listing }) => sellerId === user.id && listing.status === ListingStatus.Active,
  );
  const pets = adverts
    .flatMap((advert) => advert.pets)
    .filter(({ status }) => status === PetStatus.Available);
  return { activeListingsCount: adverts.length, activePetsCount: pets.length };
};

/** A person as the caller may see them: whole for the own account, the public side for others. */
export const userView = (account: Account, call: Call): User => {
  const { user } = account;
  const seen = { ...user, ...counts(account, call) };
  if (call.account?.user.id === user.id) return seen;
  return {
    ...seen,
    ...Object.fromEntries(own.map((field) => [field, null])),
    contactDetails: publicContact(user),
    license: user.license && { ...user.license, expiryDate: null, licensePhoto: null, licensePhotoId: null },
    kcLicense: user.kcLicense && {
      ...user.kcLicense,
      expiryDate: null,
      licensePhoto: null,
      licensePhotoId: null,
    },
  };
};
