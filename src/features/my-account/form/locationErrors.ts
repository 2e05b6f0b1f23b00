import type { FieldError } from '@/mobile-ui-library/form/FormContract';
import { getGraphQLErrors, isCustomApolloError } from '@/services/graphql/serverErrors';

const parts = [
  'street',
  'city',
  'locality',
  'areaLevel1',
  'areaLevel2',
  'areaLevel3',
  'areaLevel4',
  'areaLevel5',
  'country',
  'postalCode',
  'formatted',
  'coordinates',
  'raw',
] as const;
type PartErrors = Partial<Record<(typeof parts)[number], FieldError>>;

/** A place has one field, so that the first error of its parts stands for all. */
export const getLocationError = (error?: FieldError & PartErrors): FieldError | undefined => {
  const part = parts.find((name) => error?.[name]);
  return part ? error?.[part] : error;
};

/** Whether the server refused an address because it lies outside of the site's country. */
export const hasIncorrectLocation = (failure: unknown): boolean =>
  isCustomApolloError(failure) &&
  getGraphQLErrors(failure).some(({ translationKey }) => translationKey?.includes('incorrectLocation'));
