/*
 * Prepares the way to a listing's web page; a missing slug is passed on as an empty string.
 */
import { useRedirectToWeb } from '@/navigation/useRedirectToWeb';
import { routing } from '@/sites';

export const useListingDetailsRedirectToWeb = ({ slug }: { slug?: string | null }) =>
  useRedirectToWeb({ redirectUrl: routing.listingDetails({ slug: slug ?? '' }), name: 'Listing Details' });
