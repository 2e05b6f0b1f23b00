/*
 * Makes a details screen by handing `makeDetailsScreen` the hook `usePetListing`.
 */
import { makeDetailsScreen } from './makeDetailsScreen';
import { usePetListing } from './usePetListing';

export const PetListingDetails = makeDetailsScreen(usePetListing);
