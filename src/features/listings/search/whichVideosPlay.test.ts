/*
 * Checks which film of which listing plays by itself, and that the choice fits the lists that
 * `withoutEmbeddedVideos` gives. Most cases are small boosted and regular lists with the expected
 * map from listing to video index. The last test runs both steps in a row, as the search does.
 */
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { withoutEmbeddedVideos } from './feedResult';
import { makeListingsVideoAutoplayConfig } from './whichVideosPlay';

/**
 * Builds a listing that may play: each string is the url of one film, and the count follows from
 * them. `changes` comes last, so a case can override any of it.
 */
const premium = (id: string, videos: string[], changes: object = {}) =>
  ({
    id,
    listingPackage: 'Premium',
    videosCount: videos.length,
    isAutoplayedVideoOnSearch: null,
    videos: videos.map((url) => ({ id: url, url, type: 'video/mp4' })),
    ...changes,
    // Only what the choice reads.
  }) as unknown as ListingCard;

// In the third case `a` takes film 1, so `b` finds its index 0 used and gets 1. In the fourth, the
// second `a` finds nothing unused and leaves the entry of the first as it is.
test.each<[string, ListingCard[], ListingCard[], Record<string, number>]>([
  ['the first film', [premium('a', ['1', '2'])], [], { a: 0 }],
  ['a film that several adverts share, once', [premium('a', ['1'])], [premium('b', ['1'])], { a: 0 }],
  [
    'the next one where the first is taken',
    [premium('a', ['1'])],
    [premium('b', ['1', '2'])],
    { a: 0, b: 1 },
  ],
  [
    'that of an advert in both sections, once',
    [premium('a', ['1'])],
    [premium('a', ['1']), premium('b', ['2'])],
    { a: 0, b: 0 },
  ],
  ['a pet under its own name', [], [premium('a', ['1'], { petId: 'pet a' })], { 'pet a': 0 }],
  [
    'none where the seller, the package or the count forbids it',
    [premium('a', ['1'], { isAutoplayedVideoOnSearch: false })],
    [premium('b', ['2'], { listingPackage: 'Basic' }), premium('c', ['3'], { videosCount: 0 })],
    {},
  ],
])('plays by itself: %s', (_case, boosted, regular, expected) => {
  expect(makeListingsVideoAutoplayConfig(boosted, regular)).toEqual(expected);
});

test('cards leave films of public services out, and count without them', () => {
  const listing = premium('a', [], {
    videosCount: 2,
    videos: [
      { type: 'video/youtube', url: '1' },
      { type: 'video/mp4', url: '2' },
    ],
  });
  // The null listing disappears, while a listing whose `videos` is null stays as it is.
  const listings = withoutEmbeddedVideos([listing, null, premium('b', [], { videos: null })]);
  expect(listings.map(({ videos }) => videos)).toEqual([[{ type: 'video/mp4', url: '2' }], null]);
  // The index belongs to the filtered list: the mp4 film stood at 1 and is now at 0.
  expect(makeListingsVideoAutoplayConfig(listings, [])).toEqual({ a: 0 });
});
