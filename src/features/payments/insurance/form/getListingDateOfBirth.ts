import { DateTime } from '@/shared-common/DateTime';

type Attributes = readonly ({ key?: string | null; value?: string | null } | null)[] | null | undefined;

/** Nothing for a date that is missing, empty or can't be read. */
export const getListingDateOfBirth = (attributes: Attributes): Date | undefined => {
  const value = attributes?.find((attribute) => attribute?.key === 'dateOfBirth')?.value;
  return (value && DateTime.toUtcDateTime(value)) || undefined;
};
