import {
  type ContactDetailsInput,
  type InputMaybe,
  type LocationInput,
  type Maybe,
  type MutationAddMyContactInformationArgs,
  type MutationDeletePhoneNumberArgs,
  type MutationUpdate2FaSettingArgs,
  type MutationUpdatePhoneNumberArgs,
  type MutationUpdateUserArgs,
  type PhoneNumberInput,
  type UserContactDetails,
  type UserPhoneNumber,
  UserStatus,
} from '@/shared-common/schema.generated';
import { siteData } from '../demo-data/siteData';
import { codeOf } from '../maps/geocoded';
import type { Account } from '../world/records';
import { siteOf, type World } from '../world/World';
import { ApiError } from './ApiError';
import { sendActivation } from './activation';
import { type Answer, type Call, signedIn } from './Call';
import { locationAnswers } from './locations';
import { accountOfEmail } from './signIn';
import { fileImage } from './uploads';
import { userView } from './userView';

/** The members that were given; a left-out or empty one changes nothing. */
const given = <Values extends object>(values?: InputMaybe<Values>) =>
  Object.fromEntries(Object.entries(values ?? {}).filter(([, value]) => value != null)) as Partial<Values>;

const phoneNumber = (held?: Maybe<UserPhoneNumber>, input?: InputMaybe<PhoneNumberInput>) => {
  if (!input) return held;
  if (!input.number) return { ...held, preferredContactMethod: input.preferredContactMethod };
  const isSame = held?.number === input.number && held.countryCode === input.countryCode;
  return { ...input, verified: isSame && held.verified };
};

/** The site's own country, and on one site its neighbours. */
const isServed = (world: World, country: string) => {
  const { countryCode, supportedCountryCodes } = siteData[siteOf(world)].marketplace;
  const code = codeOf(country).toLowerCase();
  return [countryCode, ...supportedCountryCodes].some((served) => served.toLowerCase() === code);
};

const addressOf = (world: World, input: LocationInput) => {
  const { latitude, longitude } = input.coordinates ?? {};
  if (latitude == null || longitude == null || (input.country && !isServed(world, input.country)))
    throw new ApiError('location.incorrectLocation');
  const town = locationAnswers.findNearestSearchLocationV3(
    { input: { latitude, longitude } },
    { world, origin: '' },
  );
  const { formatted: _, ...location } = input;
  return {
    location,
    locationV3: {
      country: town?.country,
      adminRegion1: town?.adminRegion1,
      adminRegion2: town?.adminRegion2,
      postalTown: town?.postalTown,
      postalCode: input.postalCode,
      raw: input.raw,
      coordinates: { latitude, longitude },
    },
  };
};

const contactDetails = (
  world: World,
  held: UserContactDetails,
  input: ContactDetailsInput,
): UserContactDetails => {
  const { email: _, location, primaryPhoneNumber, secondaryPhoneNumber, ...plain } = input;
  return {
    ...held,
    ...given(plain),
    phoneNumber: phoneNumber(held.phoneNumber, primaryPhoneNumber),
    secondaryPhoneNumber: phoneNumber(held.secondaryPhoneNumber, secondaryPhoneNumber),
    ...(location && addressOf(world, location)),
  };
};

const isSameNumber = (held: Maybe<UserPhoneNumber> | undefined, { countryCode, number }: PhoneNumberInput) =>
  held?.number === number && held.countryCode === countryCode;

const confirmEmail = (world: World, account: Account, email: string) => {
  if (accountOfEmail(world, email)) throw new ApiError('email.exists');
  sendActivation(world, { account, email, subject: 'Confirm your new e-mail address' });
};

export const accountAnswers = {
  updateUser: ({ input }: MutationUpdateUserArgs, call: Call) => {
    const { world } = call;
    const account = signedIn(call);
    const { user } = account;
    const details = user.contactDetails ?? {};
    const email = input.contactDetails?.email?.trim();
    const emailChanged = Boolean(email && email !== details.email);
    if (email && emailChanged) confirmEmail(world, account, email);
    const { type, ...names } = input.generalInformations ?? {};
    account.user = {
      ...user,
      about: input.about ?? user.about,
      profileImage: input.profileImageId ? fileImage(world, input.profileImageId) : user.profileImage,
      generalInformations: {
        ...user.generalInformations,
        ...given(names),
        ...(type && { userType: { type } }),
      },
      contactDetails: input.contactDetails ? contactDetails(world, details, input.contactDetails) : details,
    };
    return { user: userView(account, { ...call, account }), emailChanged };
  },
  update2FASetting: ({ input: { setting } }: MutationUpdate2FaSettingArgs, call: Call) => {
    signedIn(call).user.twoFactorAuthentication = setting;
    return { stored: true, twoFactorAuthSetting: setting };
  },
  updatePhoneNumber: ({ input }: MutationUpdatePhoneNumberArgs, call: Call) => {
    const { user } = signedIn(call);
    user.contactDetails = { ...user.contactDetails, phoneNumber: { ...input.phoneNumber, verified: true } };
    return true;
  },
  deletePhoneNumber: ({ input }: MutationDeletePhoneNumberArgs, call: Call) => {
    const { user } = signedIn(call);
    const { phoneNumber: first, secondaryPhoneNumber: second } = user.contactDetails ?? {};
    if (isSameNumber(second, input.phoneNumber))
      user.contactDetails = { ...user.contactDetails, secondaryPhoneNumber: null };
    else if (isSameNumber(first, input.phoneNumber))
      user.contactDetails = { ...user.contactDetails, phoneNumber: second, secondaryPhoneNumber: null };
    else throw new ApiError('user.phoneNumberNotExists');
    return true;
  },
  getMyContactInformation: (_: object, call: Call) => {
    const { contactDetails: details } = signedIn(call).user;
    const { street, city, postalCode } = details?.location ?? {};
    return {
      address: [street, city, postalCode].filter(Boolean).join(', ') || null,
      phoneNumbers: [details?.phoneNumber, details?.secondaryPhoneNumber].filter(Boolean),
    };
  },
  addMyContactInformation: ({ input }: MutationAddMyContactInformationArgs, call: Call) => {
    const { user } = signedIn(call);
    user.contactDetails = contactDetails(call.world, user.contactDetails ?? {}, {
      location: input.address,
      primaryPhoneNumber: input.phoneNumber,
    });
    return true;
  },
  getMembership: (_: object, call: Call) => signedIn(call).membership,
  closeMyAccount: (_: object, call: Call) => {
    signedIn(call).status = UserStatus.Closed;
    return true;
  },
} satisfies Record<string, Answer>;
