import { add } from 'date-fns/add';
import { UserRole } from '@/shared-common/schema.generated';
import { DateTime } from '../../DateTime';

type StoredListing = {
  expiresAt?: string | number | null;
  publishedAt?: string | number | null;
  attributes?: { dateOfBirth?: string | number | null } | null;
};

export type ListingExpiryContext = {
  listing?: StoredListing | null;
  user?: { role?: string | null } | null;
  listingSurvivalTimeInDays?: number;
  listingWasPreviouslyExpired?: boolean;
};

export const isAdminOrMod = (role: string | null | undefined): boolean =>
  role === UserRole.Admin || role === UserRole.Moderator;

/** Days are counted in the device's time zone; an unreadable date of publication never counts. */
export const checkIfListingExpiredAlready = (listing: StoredListing, survivalDays?: number): boolean => {
  const now = Date.now();
  const { expiresAt, publishedAt } = listing;
  if (expiresAt && now > new Date(expiresAt).getTime()) return true;
  if (!survivalDays || !publishedAt) return false;
  return now > add(new Date(publishedAt), { days: survivalDays }).getTime();
};

/** Whether a pet's date of birth, given in milliseconds, may be saved: after its advert has expired it stays. */
export const isDateOfBirthAccepted = (
  dateOfBirth: number,
  { listing, user, listingSurvivalTimeInDays, listingWasPreviouslyExpired }: ListingExpiryContext,
): boolean => {
  if (!listing || (!listing.expiresAt && !listing.publishedAt)) return true;
  if (isAdminOrMod(user?.role)) return true;
  const stored = DateTime.toUtcDateTime(Number(listing.attributes?.dateOfBirth))?.getTime();
  if (stored === dateOfBirth) return true;
  return !listingWasPreviouslyExpired && !checkIfListingExpiredAlready(listing, listingSurvivalTimeInDays);
};
