import { ListingTypeKeysToListingTypeMap } from '../listingTypeKeys';

export const ListingTypesArray: readonly string[] = Object.keys(ListingTypeKeysToListingTypeMap);
