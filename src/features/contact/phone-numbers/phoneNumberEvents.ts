/*
 * Sends the analytics event for a revealed phone number, with the listing's tracking properties
 * and the place it was revealed from.
 */
import { amplitude } from '@/services/analytics/amplitude';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

export const PhoneRevealSource = {
  ListingDetails: 'ListingDetails',
  UserProfile: 'UserProfile',
  DescriptionCTA: 'DescriptionCTA',
} as const;
export type PhoneRevealSource = (typeof PhoneRevealSource)[keyof typeof PhoneRevealSource];

type Listing = NonNullable<Parameters<typeof getTrackingAdvertProperties>[0]> & {
  isBoosted?: boolean | null;
};

export const phoneRevealedAmplitudeEvent = ({
  listing,
  source,
}: {
  /**
   * May be missing, and 'Is Boosted' is then false, just as for a listing where the flag is null.
   */
  listing?: Listing;
  source: PhoneRevealSource;
}) =>
  amplitude.phoneNumberRevealed({
    ...getTrackingAdvertProperties(listing),
    'Is Boosted': listing?.isBoosted ?? false,
    'Phone Reveal Source': source,
  });
