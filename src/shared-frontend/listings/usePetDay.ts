import { startOfDay } from 'date-fns/startOfDay';
import { useNow } from '@/platform/useNow';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { DateTime } from '@/shared-common/DateTime';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/** In place of the present moment, for telling a pet's age: the same one for as long as that age stays the same. */
export const getPetDay = (now: number, born?: number) => {
  // A date without a time is that day of the calendar wherever the phone is.
  if (!born || born % DAY === 0) return new Date(now).setHours(12, 0, 0, 0);
  const sinceLastDay = (((now - born) % DAY) + DAY) % DAY;
  return Math.max(startOfDay(now).getTime(), now - sinceLastDay) + MINUTE;
};

/** It changes at midnight and at the hour of the birth, so that cards aren't drawn anew each minute. */
export const usePetDay = (dateOfBirth?: string | null) => {
  const born = DateTime.toUtcDateTime(dateOfBirth)?.getTime();
  return useNow((now) => getPetDay(now, born));
};

export const useListingDay = (listing: WithAttributes) =>
  usePetDay(findListingAttribute(listing, Attribute.dateOfBirth)?.value);
