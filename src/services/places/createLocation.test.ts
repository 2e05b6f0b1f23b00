import { createLocation } from './createLocation';
import { getLocationValue } from './getLocationValue';

const component = (name: string, ...types: string[]) => ({
  long_name: name,
  short_name: name[0] ?? '',
  types,
});
const result = {
  formatted_address: 'Frome BA11, UK',
  geometry: { location: { lat: 51.2, lng: -2.3 } },
  address_components: [
    component('BA11', 'postal_code'),
    component('Frome', 'postal_town'),
    component('Berkley', 'locality', 'political'),
    component('Somerset', 'administrative_area_level_2', 'political'),
    component('Plus code', 'plus_code'),
  ],
};

test.each([
  ['gb', 'Frome'],
  ['nl', 'Berkley'],
])('in "%s" the city is %s', (countryCode, city) => {
  expect(createLocation(result, countryCode)).toEqual({
    coordinates: { latitude: 51.2, longitude: -2.3 },
    formatted: 'Frome BA11, UK',
    raw: JSON.stringify(result),
    postalCode: 'BA11',
    areaLevel2: 'Somerset',
    city,
  });
});

test('an empty result gives an empty place', () => {
  expect(createLocation({}, 'gb')).toEqual({
    coordinates: { latitude: 0, longitude: 0 },
    formatted: '',
    raw: '{}',
  });
});

const place = createLocation(result, 'gb');

test.each([
  ['the postcode', place, 'postcode_only', 'BA11'],
  ['no postcode', { ...place, postalCode: '' }, 'postcode_only', 'Frome BA11, UK'],
  ['the address', place, 'address_and_postcode', 'Frome BA11, UK'],
  ['a plain text', 'Frome', 'address_and_postcode', 'Frome'],
  ['an unreadable answer', { raw: '{' }, 'address_and_postcode', ''],
  ['nothing', null, 'postcode_only', ''],
])('the text of a location: %s', (_name, value, inputType, expected) => {
  expect(getLocationValue(value, inputType)).toBe(expected);
});
