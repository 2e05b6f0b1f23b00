import { Share } from 'react-native';
import { makeSharableListingUrl, type SharedListing } from './makeSharableListingUrl';

export const shareListing = async (listing: SharedListing) => {
  try {
    await Share.share({ message: makeSharableListingUrl(listing) });
  } catch (error) {
    // Nobody is told: a browser also "fails" when the person closes its share sheet.
    console.log(error instanceof Error ? error.message : error);
  }
};
