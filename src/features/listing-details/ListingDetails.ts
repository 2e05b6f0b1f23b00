import { makeDetailsScreen } from './makeDetailsScreen';
import { useListing } from './useListing';

export const ListingDetails = makeDetailsScreen(useListing);
