import { GTMEventType } from '@/services/analytics/GTMEventType';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { makeAdDetailsViewedProperties, makeListingViewedEvent } from './viewedEvents';

beforeAll(() => setupTranslations('en'));

const video = { id: 'v' };
const puppies: ListingRecord = {
  id: 'l-1',
  created_at: '',
  viewsCount: 0,
  favoritesCount: 0,
  category: 'pets.dogs',
  attributes: [{ key: 'listingType', value: 'pets.listingType.forSale' }],
  mainAttribute: { key: 'breed', value: 'pets.dogs.breed.labradorRetriever' },
  generalInformation: { price: { amount: 900 }, location: { city: 'Leeds' } },
  images: [{}, {}, {}],
  videos: [video],
  user: { id: 'u', sellerReviewsCount: 2, sellerReviewsAverageRating: 4.5 },
};

const describeViewed = (listing: ListingRecord) =>
  makeListingViewedEvent({
    listing,
    userId: 'me',
    userEmail: 'me@demo.example',
    eventType: GTMEventType.ListingViewed,
    t,
    marketplace,
  });

test('the marketing event names the kind of listing in keys, words and slugs', () => {
  expect(describeViewed(puppies)).toMatchObject({
    event: 'Listing_Viewed',
    adv_type: 'forSale',
    adv_type_name: 'For sale',
    adv_type_slug: 'sale',
    adv_level_2: 'dogs',
    adv_level_2_name: 'Dogs',
    adv_level_2_slug: 'dogs',
    adv_main_attr: 'labradorRetriever',
    adv_main_attr_name: 'Labrador Retriever',
    adv_main_attr_slug: 'labrador-retriever',
    adv_url: '',
    adv_price: 900,
    adv_city: 'Leeds',
    is_reviewed: true,
    seller_rating: 4.5,
  });
});

test('a listing of which little is known', () => {
  const bare = { ...puppies, category: 'pets', attributes: [], mainAttribute: null, user: null };
  expect(
    describeViewed({ ...bare, generalInformation: { hidePrice: true, price: { amount: 9 } } }),
  ).toMatchObject({
    adv_type: '',
    adv_type_name: '',
    adv_type_slug: '',
    adv_level_2: 'pets',
    adv_main_attr: '',
    adv_price: undefined,
    adv_city: '',
    is_reviewed: false,
    seller_rating: 0,
  });
});

test.each<[string, ListingRecord['videos'], number | undefined, number | undefined]>([
  ['pictures come first', [video], 1, 3],
  ['no film', [], 0, undefined],
  ['no list of films', null, undefined, undefined],
])('films in the analytics event: %s', (_name, videos, count, first) => {
  expect(makeAdDetailsViewedProperties({ ...puppies, videos })).toMatchObject({
    'Ad Videos Count': count,
    'Ad Media First Video Index': first,
  });
});
