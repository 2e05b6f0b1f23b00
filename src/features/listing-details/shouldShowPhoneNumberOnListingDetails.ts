/*
 * Decides whether an advert shows a phone number. Its preferred contact must be chat and phone,
 * and with the rescue flag on, the seller must be a rescue charity as well.
 */
import { ListingPreferredContact } from '@/shared-common/schema.generated';
import { isRescueCharity } from '@/shared-frontend/users/sellerStanding';
import type { ListingRecord } from './ListingRecord';

type Options = {
  listing: Pick<ListingRecord, 'generalInformation' | 'user'>;
  shouldShowPhoneNumberForRescue: boolean;
};

/** Some sites keep phone numbers for rescues. */
export const shouldShowPhoneNumberOnListingDetails = ({
  listing: { generalInformation, user },
  shouldShowPhoneNumberForRescue,
}: Options) =>
  generalInformation?.preferredContact === ListingPreferredContact.ChatAndPhone &&
  (!shouldShowPhoneNumberForRescue || isRescueCharity(user));
