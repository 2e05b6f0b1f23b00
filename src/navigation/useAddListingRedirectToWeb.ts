import { useRedirectToWeb } from './useRedirectToWeb';

/** Adverts are written on the web site. */
export const useAddListingRedirectToWeb = () =>
  useRedirectToWeb({ redirectUrl: '/create-new-listing/', name: 'Add Listing' });
