/*
 * Checks that a pet opens on its own route by petSlug and an advert by slug, with the caller's
 * options merged into the params.
 */
import { listingNavigate } from '@/features/listing-tile/listingNavigate';

const advert = { id: 'a', slug: 'litter', attributes: [] };

test.each([
  ['a pet by its own slug', { ...advert, petId: 'p', petSlug: 'rex' }, 'PetListingDetails', 'rex'],
  ['an advert by its slug', advert, 'ListingDetails', 'litter'],
])('opens %s, with what the caller adds', (_name, listing, route, slug) => {
  const navigate = jest.fn();
  listingNavigate({ listing, navigateFunction: navigate, options: { keyword: 'cockapoo' } });
  // Comparing the whole list of calls also proves that it navigates just once.
  expect(navigate.mock.calls).toEqual([[route, { slug, keyword: 'cockapoo' }]]);
});
