/*
 * Pins down the exact addresses that the link makers give, first for a bare template and then for
 * the routing built from default words. Expected values are written out in full, so a change in
 * encoding, letter case or query order shows up here.
 */
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { makeClientRouting } from './clientRouting';
import { generateLink } from './generateLink';
import type { PublicUser } from './userHandle';

/**
 * The cast hides that this is the one setting given; routing code that reads another gets
 * undefined.
 */
const marketplace = {
  indexedUserProfileTypes: ['Breeder', 'FeaturedBreeder'] as const,
} as unknown as MarketplaceConfig;
const routing = makeClientRouting({}, marketplace, {});
const id = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';
/**
 * The user type is what varies: the cases below expect "Breeder" under /breeder/ and "Rescue"
 * under /user/, both with the surname cut to its initial.
 */
const anna = (type: string): PublicUser => ({
  id,
  generalInformations: { firstName: 'Anna', lastName: 'Smith', userType: { type } },
});

// A hole stays in the link when its value is missing, empty or made up of nothing but "..", while
// 0 does fill it. The "$&" case matters because String.replace reads that text in a replacement
// string as the matched part. The query follows the order of the values passed, not of the names
// declared.
test.each([
  ['capital letters', { slug: 'Two-Beagles' }, '/ads/two-beagles/'],
  ['a path', { slug: 'a/b' }, '/ads/a/b/'],
  ['a way out of its place', { slug: '../../admin' }, '/ads/admin/'],
  ['nothing but a way out', { slug: '..' }, '/ads/[slug]/'],
  ['the empty text', { slug: '' }, '/ads/[slug]/'],
  ['zero', { slug: 0 }, '/ads/0/'],
  ['signs with a meaning in addresses', { slug: 'a&b?c#d' }, '/ads/a%26b%3Fc%23d/'],
  ['a pattern of replacement', { slug: '$&' }, '/ads/%24%26/'],
  ['a hole for another value', { slug: '[page]', page: 2 }, '/ads/%5Bpage%5D/?page=2'],
  ['a query in the order given', { page: 2, token: 'A+b/c=' }, '/ads/[slug]/?page=2&token=A%2Bb/c%3D'],
  ['a name that the route lacks', { slug: 'x', other: 'y' }, '/ads/x/'],
])('a link filled with %s', (_case, values, expected) => {
  // Skipping the transform for "token" keeps its capitals, which the slug loses.
  const link = generateLink('/ads/[slug]/', ['token', 'page'], { skipTransform: ['token'] });
  expect(link(values)).toBe(expected);
});

// These links are made while the table is being built, so one that throws stops the file from
// loading instead of failing its own case. The redirect token keeps its capitals, while the chat
// channel is lower-cased.
test.each([
  ['a template that has a query', generateLink('/a/?b=1', ['c'])({ c: 2 }), '/a/?b=1&c=2'],
  [
    'a shared listing',
    routing.petDetails({ slug: 'x', ostrell_source: 'share' }),
    '/classifieds/pets/x/?ostrell_source=share',
  ],
  [
    'the one-time token of the web hand-off',
    routing.redirect({ token: 'Ab+c&d' }),
    '/redirect/?token=Ab%2Bc%26d',
  ],
  ['a conversation', routing.chat({ channel: 'Messaging-ID' }), '/chat/?channel=messaging-id'],
  ['a route without its values', routing.listingDetails(), '/classifieds/[slug]/'],
  ['a breeder', routing.user(anna('Breeder'), null, 'Share'), `/breeder/anna-s-${id}/?ostrell_source=Share`],
  ['the reviews of a rescue', routing.user(anna('Rescue'), 'reviews'), `/user/anna-s-${id}/#reviews`],
  ['a user known by slug', routing.user('anna-s-1'), '/user/anna-s-1/'],
  ['an advert to edit', routing.editNewListing({ slug: 'My ad?' }), '/edit-new-listing/Myad%3F'],
  [
    'a pet to edit, without its slug',
    routing.editPet({ petId: 'P1', redirectTo: '/a/?b' }),
    '/edit-pet/P1?redirectTo=%2Fa%2F%3Fb',
  ],
])('%s', (_case, link, expected) => {
  expect(link).toBe(expected);
});

test('breeds are listed under a translated word, the first page without a number', () => {
  const breeds = { translate: (key: string) => `${key.split('.')[1]}-Breeds`, breedType: 'Dogs' };
  expect(routing.breedList({ ...breeds, page: 1 })).toBe('/dogs-breeds/');
  expect(routing.breedList({ ...breeds, page: 2 })).toBe('/dogs-breeds/?page=2');
  expect(routing.breedGroupList({ ...breeds, groupSlug: 'toy' })).toBe('/dogs-breeds/group/toy/');
});
