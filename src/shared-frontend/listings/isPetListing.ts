/** One pet of a litter, rather than the advert itself. Only its record names the pet. */
export const isPetListing = <TListing extends object>(
  listing: TListing,
): listing is Extract<TListing, { petSlug?: unknown }> => 'petSlug' in listing;
