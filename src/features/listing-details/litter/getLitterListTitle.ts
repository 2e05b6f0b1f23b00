/*
 * Picks the translation key for the heading over a litter: a pet's page speaks of the others in
 * it, any other listing of the litter itself.
 */
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import type { ListingRecord } from '../ListingRecord';

/**
 * Categories that aren't listed here, or are missing, get the general wording for pets.
 */
const othersOf: Record<string, string | undefined> = {
  [PetsSubcategory.Dogs]: 'listingDetails:otherPuppiesInLitter',
  [PetsSubcategory.Cats]: 'listingDetails:otherKittensInLitter',
};

export const getLitterListTitle = (listing: ListingRecord) =>
  isPetListing(listing)
    ? (othersOf[listing.category ?? ''] ?? 'listingDetails:otherPetsInLitter')
    : 'listingDetails:litter';
