import type { MinimalUserFragment } from '@/services/user/user.generated';
import type {
  ContactDetailsInput,
  LocationInput,
  PhoneNumberInput,
  PreferredContactMethod,
} from '@/shared-common/schema.generated';

type ContactDetails = NonNullable<MinimalUserFragment['contactDetails']>;
type StoredNumber = ContactDetails['phoneNumber'] | ContactDetails['secondaryPhoneNumber'];

export type PhoneValues = {
  countryCode: string;
  number: string;
  extension: string;
  preferredContactMethod?: PreferredContactMethod;
};
export type ContactValues = {
  phoneNumber: PhoneValues;
  secondaryPhoneNumber: PhoneValues;
  availability: string;
  notAvailableOnSundays: boolean;
  phoneCallsOnly: boolean;
  location?: LocationInput;
  email: string;
};

const withoutTags = (value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  const { __typename: _, ...members } = value as Record<string, unknown>;
  return Object.fromEntries(Object.entries(members).map(([name, member]) => [name, withoutTags(member)]));
};

/** A stored address as a form holds it: nothing where the API says null, and no type names. */
export const mapLocationValues = (location?: ContactDetails['locationV3']): LocationInput | undefined =>
  location ? (withoutTags(location) as LocationInput) : undefined;

/** Never null: the fields write their first values themselves, and the form would count as changed. */
export const toPhoneValues = (held: StoredNumber, siteCode = ''): PhoneValues => ({
  countryCode: held?.countryCode || siteCode,
  number: held?.number ?? '',
  extension: held?.extension ?? '',
  preferredContactMethod: held?.preferredContactMethod ?? undefined,
});

export const toContactValues = (
  details: ContactDetails | null | undefined,
  siteCode?: string,
): ContactValues => ({
  phoneNumber: toPhoneValues(details?.phoneNumber, siteCode),
  secondaryPhoneNumber: toPhoneValues(details?.secondaryPhoneNumber, siteCode),
  availability: details?.availability ?? '',
  notAvailableOnSundays: details?.notAvailableOnSundays ?? false,
  phoneCallsOnly: details?.phoneCallsOnly ?? false,
  location: mapLocationValues(details?.locationV3),
  email: details?.email ?? '',
});

const toNumberInput = (
  { number, extension, preferredContactMethod }: PhoneValues,
  countryCode: string,
): PhoneNumberInput => ({
  number,
  countryCode,
  extension,
  ...(preferredContactMethod && { preferredContactMethod }),
});

export const toPhoneNumberInput = (values: PhoneValues) => toNumberInput(values, values.countryCode);

/** The first number never travels here: it changes only once it is proved. */
export const toContactInput = (
  values: ContactValues,
  saved: ContactDetails | null | undefined,
): ContactDetailsInput => {
  const { phoneNumber, secondaryPhoneNumber: secondary } = values;
  return {
    email: values.email || saved?.email,
    availability: values.availability,
    notAvailableOnSundays: values.notAvailableOnSundays,
    phoneCallsOnly: values.phoneCallsOnly,
    location: values.location,
    primaryPhoneNumber: toNumberInput({ ...phoneNumber, number: '', extension: '' }, ''),
    ...(secondary.number && {
      secondaryPhoneNumber: toNumberInput(
        secondary,
        saved?.phoneNumber?.countryCode || secondary.countryCode,
      ),
    }),
  };
};
