import { routing } from '@/sites';
import { useRedirectToWeb } from './useRedirectToWeb';

/** Adverts are written on the web site. */
export const useAddListingRedirectToWeb = () =>
  useRedirectToWeb({ redirectUrl: routing.createNewListing(), name: 'Add Listing' });
