type Listing = { id?: string | null; petId?: string | null };
export type FoundListings = { boostedListings: readonly Listing[]; listings: readonly Listing[] };

const identify = ({ id, petId }: Listing) => petId ?? id ?? '';

/** What was found, under the names that tell pets from litters. */
export const describeListings = ({ boostedListings, listings }: FoundListings) => {
  const found = listings.map(identify);
  const boosted = boostedListings.map(identify);
  return listings.some((listing) => 'petId' in listing)
    ? { 'Pets List': found, 'Boosted Pets List': boosted }
    : { 'Listings List': found, 'Boosted Listings': boosted };
};
