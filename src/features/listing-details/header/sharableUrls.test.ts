/*
 * Checks the links made for listings, pets and users against literal addresses, and that a missing
 * user gives null instead of a link.
 */
import { Config } from '@/config/Config';
import { makeSharableUserUrl } from '@/navigation/makeSharableUserUrl';
import { routing } from '@/sites';
import { makeSharableListingUrl } from './makeSharableListingUrl';

// The same links are expected for both site addresses, so a slash at the end must not be doubled.
// 'Calm-Pup-1' must also come out in lower case.
test.each(['https://site.example', 'https://site.example/'])('links on %s', (siteUrl) => {
  jest.replaceProperty(Config, 'SITE_URL', siteUrl);
  expect([
    makeSharableListingUrl({ slug: 'Calm-Pup-1', routingPath: routing.listingDetails }),
    makeSharableListingUrl({ slug: 'rex-2', routingPath: routing.petDetails }),
    makeSharableUserUrl({ id: 'a-b-c-d-e', generalInformations: { firstName: 'Ann', lastName: 'Lee' } }),
  ]).toEqual([
    'https://site.example/classifieds/calm-pup-1/?ostrell_source=share',
    'https://site.example/classifieds/pets/rex-2/?ostrell_source=share',
    'https://site.example/user/ann-l-a-b-c-d-e/',
  ]);
});

// An empty object stands for a user whose id hasn't arrived.
test('nobody to share', () => {
  expect([makeSharableUserUrl(null), makeSharableUserUrl({} as { id: string })]).toEqual([null, null]);
});
