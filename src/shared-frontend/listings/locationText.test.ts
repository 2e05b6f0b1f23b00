import type { LocationPart } from '@/shared-common/ListingRules';
import type { SearchLocationV3 } from '@/shared-common/schema.generated';
import { mapSearchLocationV3ToText } from '@/shared-frontend/listings/locationText';

const springfield: SearchLocationV3 = {
  postalTown: 'Springfield',
  adminRegion2: '',
  adminRegion1: 'illinois',
  country: 'United States',
};

test.each<[SearchLocationV3['type'], LocationPart[] | undefined, boolean, string]>([
  ['PostalTown', ['postalTown', 'adminRegion1'], true, 'Springfield, IL'],
  ['PostalTown', ['postalTown', 'adminRegion1'], false, 'Springfield, illinois'],
  ['PostalTown', ['postalTown', 'adminRegion2'], false, 'Springfield'],
  ['PostalTown', undefined, false, 'Springfield'],
  ['Country', ['postalTown'], false, 'United States'],
  ['AdminRegion1', ['postalTown'], false, 'illinois'],
  [undefined, ['adminRegion1'], false, 'Springfield'],
])('a %s with the parts %j, abbreviated %s: %s', (type, parts, isAbbreviated, text) => {
  expect(mapSearchLocationV3ToText({ ...springfield, type }, parts, isAbbreviated)).toBe(text);
});
