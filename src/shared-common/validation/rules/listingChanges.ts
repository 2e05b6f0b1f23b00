import { isValid } from 'date-fns/isValid';
import type { AnySchema } from 'yup';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { ListingStatus } from '@/shared-common/enums/ListingStatus';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { DateTime } from '../../DateTime';
import { messageWithParams } from '../validationMessage';

type Attributes = Readonly<Record<string, unknown>>;
type Listing = {
  id?: string | null;
  category?: string | null;
  status?: string | null;
  attributes?: Attributes | null;
  /** A list where the litter is described pet by pet. */
  petsInLitter?: unknown;
};

/** A form that holds the listing as it was loaded and as it is now. */
export type FrontendValidationContext = { listingState: Listing; initialListingState?: Listing | null };

/** A check against what is stored. */
export type BackendValidationContext = {
  listing?: Listing | null;
  savedListing?: { status?: string | null } | null;
  savedListingCategoryAttributes?: readonly { name: string; value?: unknown }[] | null;
  userPetParents?: unknown;
  validationOverrides?: {
    skipDateOfBirthChangedValidation?: boolean;
    skipNumberOfPetsValidation?: boolean;
  } | null;
};

export const draftListingStatuses: readonly string[] = [ListingStatus.Draft, ListingStatus.PendingPayment];

/** Weeks of age below which the numbers of pets in a litter may still change. */
export const weeksToAllowPetCategoryToBeEdited: Readonly<Record<string, number>> = {
  [PetsSubcategory.Dogs]: 3,
  [PetsSubcategory.Cats]: 6,
};
const weeksOfOtherCategories = 6;

const numbersOfPets: readonly string[] = [Attribute.numberOfMales, Attribute.numberOfFemales];

const holdsOneOf = (context: unknown, names: readonly string[]) =>
  names.some((name) => (Object(context)[name] ?? null) !== null);

export const isFrontendContext = (context: unknown): context is FrontendValidationContext =>
  holdsOneOf(context, ['listingState']);

export const isBackendContext = (context: unknown): context is BackendValidationContext =>
  holdsOneOf(context, ['listing', 'savedListingCategoryAttributes', 'userPetParents']);

export const isListingActive = (status: string): boolean => !draftListingStatuses.includes(status);

// biome-ignore lint/suspicious/noDoubleEquals: forms and the server write one number as 3 and as "3".
const isSame = (a: unknown, b: unknown) => a == b;

export const dateOfBirthAttributeChangedValidator = (newValue: unknown, storedValue: unknown): boolean => {
  const [date, stored] = [newValue, storedValue].map(DateTime.toUtcDateTime);
  return Boolean(date && stored) && date?.getTime() === stored?.getTime();
};

export const isPetDateOfBirthIsLessThanAllowedWeeksToBeChanged = (listing?: Listing | null): boolean => {
  const dateOfBirth = listing?.attributes?.[Attribute.dateOfBirth];
  if (!listing?.id || !dateOfBirth) return true;
  const written = new Date(dateOfBirth as string | number | Date);
  const date = isValid(written) ? written : new Date(Number(dateOfBirth));
  const limit = weeksToAllowPetCategoryToBeEdited[listing.category ?? ''] ?? weeksOfOtherCategories;
  return !isValid(date) || DateTime.differenceInWeeks(new Date(), date) < limit;
};

export const isChangeAllowedBasedOnDateOfBirth = (
  listing: Listing,
  newValue: unknown,
  initialValue: unknown,
): boolean =>
  isSame(newValue, initialValue) ||
  Boolean(listing.status && !isListingActive(listing.status)) ||
  Boolean(
    listing.attributes?.[Attribute.dateOfBirth] && isPetDateOfBirthIsLessThanAllowedWeeksToBeChanged(listing),
  );

const isAcceptedInForm = (field: string, value: unknown, context: FrontendValidationContext): boolean => {
  const initial = context.initialListingState?.attributes?.[field];
  if (initial == null) return true;
  if (field === Attribute.dateOfBirth) return dateOfBirthAttributeChangedValidator(value, initial);
  return numbersOfPets.includes(field)
    ? isChangeAllowedBasedOnDateOfBirth(context.listingState, value, initial)
    : isSame(value, initial);
};

const sum = (values: readonly unknown[]) =>
  values.reduce<number>((total, value) => total + Number(value || 0), 0);

/** Young pets may still turn out to be of the other sex, but none may join or leave the litter. */
const isLitterAccepted = ({ listing, savedListingCategoryAttributes }: BackendValidationContext): boolean => {
  if (!listing) return false;
  if (Array.isArray(listing.petsInLitter)) return true;
  const stored = (savedListingCategoryAttributes ?? []).filter(({ name }) => numbersOfPets.includes(name));
  return (
    isPetDateOfBirthIsLessThanAllowedWeeksToBeChanged(listing) &&
    sum(numbersOfPets.map((name) => listing.attributes?.[name])) === sum(stored.map(({ value }) => value))
  );
};

const isAcceptedByStore = (field: string, value: unknown, context: BackendValidationContext): boolean => {
  const { savedListingCategoryAttributes, validationOverrides } = context;
  const isDateOfBirth = field === Attribute.dateOfBirth;
  const isNumberOfPets = numbersOfPets.includes(field);
  if (isDateOfBirth && validationOverrides?.skipDateOfBirthChangedValidation) return true;
  if (isNumberOfPets && validationOverrides?.skipNumberOfPetsValidation) return true;
  const stored = savedListingCategoryAttributes?.find(({ name }) => name === field)?.value;
  if (stored == null) return true;
  if (isDateOfBirth) return dateOfBirthAttributeChangedValidator(value, stored);
  return isSame(stored, value) || (isNumberOfPets && isLitterAccepted(context));
};

const isAttributeChangeAccepted = (field: string, value: unknown, context: unknown): boolean => {
  if (isFrontendContext(context)) return isAcceptedInForm(field, value, context);
  if (!isBackendContext(context)) return true;
  const status = context.savedListing?.status;
  return !status || !isListingActive(status) || isAcceptedByStore(field, value, context);
};

/** What buyers have seen of a published listing stays as it is. */
export const isAttributeUnchanged = <TSchema extends AnySchema>(
  schema: TSchema,
  fieldName: string,
): TSchema =>
  schema.test(
    'is-unchanged-for-active-listing',
    messageWithParams('field.cannotBeChangedForActiveListing'),
    function (value: unknown) {
      return isAttributeChangeAccepted(fieldName, value, this.options.context);
    },
  );
