import { amplitude } from '@/services/analytics/amplitude';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { sendSearchResultsViewedAmplitudeEvent } from './searchEvents';

const searchResultsViewed = jest.spyOn(amplitude, 'searchResultsViewed').mockImplementation();
const trackExperiment = jest.spyOn(amplitude, 'trackExperiment').mockImplementation();

const beagle = 'pets.dogs.breed.beagle';
const filters: ListingsFilters = {
  category: 'pets.dogs',
  breed: [beagle],
  price: { lte: 500 },
  location: {
    type: 'PostalTown',
    postalTown: 'Deal',
    adminRegion2: 'Kent',
    urlTree: '/gb/deal/',
    radius: 16,
  },
  keyword: 'tri',
  sellerRating: { integer: { gte: 4 } },
  dateOfBirth: { ages: [{ gte: 1 }, { gte: 2 }] },
  includeMixWithPureParent: false,
  petStatus: undefined,
};

test('a search is reported with what it found, and the experiments that it was part of', () => {
  sendSearchResultsViewedAmplitudeEvent({
    criteria: { filters, page: 1, sort: 'newestFirst' },
    totalItems: 3,
    listings: { boostedListings: [{ id: 'a', petId: 'pet a' }], listings: [{ id: 'b', petId: 'pet b' }] },
    experiments: [{ name: 'EXP_RANKING', variant: 'b' }],
  });
  expect(searchResultsViewed).toHaveBeenLastCalledWith({
    'Search Results Count': 3,
    'Search Results Sorting': 'newestFirst',
    'Ad Category': 'pets',
    'Ad Location': 'Deal',
    'Ad Pet Breed': beagle,
    'Ad Subcategory': 'dogs',
    'Ad Type': undefined,
    'Search Distance': 16,
    'Search Location Type': 'PostalTown',
    'Search Price To': 500,
    'Page Number': 1,
    'Number of Breeds Searched': 1,
    'Breeds Searched': [beagle],
    'Pets List': ['pet b'],
    'Boosted Pets List': ['pet a'],
    Keyword: 'tri',
    'Seller Rating': { gte: 4 },
    'Date Of Birth': [{ gte: 1 }, { gte: 2 }],
    'Include Mix With Pure Parent': false,
  });
  expect(trackExperiment).toHaveBeenCalledWith('EXP_RANKING', 'b');
});
