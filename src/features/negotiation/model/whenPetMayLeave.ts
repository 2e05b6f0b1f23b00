import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { DateTime } from '@/shared-common/DateTime';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

const DAY = 24 * 60 * 60 * 1000;

/** To the nearest day: births are written at midnight in UTC, which summer time moves away from the device's. */
export const getPetAgeInDays = (dateOfBirth: string | null | undefined, today: number): number | null => {
  const born = dateOfBirth ? DateTime.toUtcDateTime(dateOfBirth) : null;
  if (!born) return null;
  // One that is written with its hour counts from the beginning of its day.
  const firstDay = born.getTime() % DAY ? startOfDay(born.getTime()) : born;
  return Math.round((startOfDay(today).getTime() - firstDay.getTime()) / DAY);
};

type Options = {
  marketplace: { negotiation: Pick<MarketplaceConfig['negotiation'], 'minimumPetAgeToLeaveInDays'> };
  category?: string;
  petAge: number | null;
};

/** At least 1, or null when the pet may leave now. */
export const getDaysToCollection = ({ marketplace, category = '', petAge }: Options): number | null => {
  const minimums: Partial<Record<string, number>> = marketplace.negotiation.minimumPetAgeToLeaveInDays;
  const minimum = minimums[category];
  if (minimum === undefined || petAge === null) return null;
  return minimum > petAge ? minimum - petAge : null;
};

export const getRecommendedCollectionDate = (daysToCollection: number | null, today: number): Date | null =>
  daysToCollection === null ? null : addDays(startOfDay(today), daysToCollection);
