import type { MinimalUserFragment } from '@/services/user/user.generated';
import type {
  ContactDetailsInput,
  LocationInput,
  PreferredContactMethod,
} from '@/shared-common/schema.generated';

type ContactDetails = NonNullable<MinimalUserFragment['contactDetails']>;
type StoredNumber = ContactDetails['phoneNumber'] | ContactDetails['secondaryPhoneNumber'];

export type PhoneValues = { countryCode: string; number: string; extension: string };
/** Each of them is changed, and followed, as a whole. */
export type ContactValues = {
  phoneNumber: PhoneValues;
  preferredContactMethod?: PreferredContactMethod;
  secondaryPhoneNumber: PhoneValues;
  secondaryContactMethod?: PreferredContactMethod;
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
});

export const toContactValues = (
  details: ContactDetails | null | undefined,
  siteCode?: string,
): ContactValues => ({
  phoneNumber: toPhoneValues(details?.phoneNumber, siteCode),
  preferredContactMethod: details?.phoneNumber?.preferredContactMethod ?? undefined,
  secondaryPhoneNumber: toPhoneValues(details?.secondaryPhoneNumber, siteCode),
  secondaryContactMethod: details?.secondaryPhoneNumber?.preferredContactMethod ?? undefined,
  availability: details?.availability ?? '',
  notAvailableOnSundays: details?.notAvailableOnSundays ?? false,
  phoneCallsOnly: details?.phoneCallsOnly ?? false,
  location: mapLocationValues(details?.locationV3),
  email: details?.email ?? '',
});

const none = { countryCode: '', number: '', extension: '' };

/** The first number never travels here: it changes only once it is proved. */
export const toContactInput = (
  {
    phoneNumber: _,
    secondaryPhoneNumber,
    preferredContactMethod,
    secondaryContactMethod,
    ...others
  }: Partial<ContactValues>,
  values: ContactValues,
  saved: ContactDetails | null | undefined,
): ContactDetailsInput => {
  const isSecondChanged = secondaryPhoneNumber || secondaryContactMethod;
  const { secondaryPhoneNumber: second, secondaryContactMethod: method } = values;
  return {
    ...others,
    ...(preferredContactMethod && { primaryPhoneNumber: { ...none, preferredContactMethod } }),
    ...(isSecondChanged &&
      second.number && {
        secondaryPhoneNumber: {
          ...second,
          countryCode: saved?.phoneNumber?.countryCode || second.countryCode,
          ...(method && { preferredContactMethod: method }),
        },
      }),
  };
};
