import { render, screen } from '@testing-library/react-native';
import { logger } from '@/services/logger/logger';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as kestova } from '@/sites/kestova/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import { ListingTileLocation } from './ListingTileLocation';
import { getSearchLocationDistance } from './searchLocationDistance';

beforeAll(() => setupTranslations('en'));

test.each([
  ['half a tenth goes up', brindlewick, { miles: 12.25, kilometers: 19.7 }, '(12.3mi)'],
  ['whole numbers have no decimals', kestova, { miles: 7.5, kilometers: 12.04 }, '(12km)'],
  ['next door', kestova, { miles: 0, kilometers: 0.04 }, undefined],
  ['no place was searched', kestova, null, undefined],
])('distance: %s', (_name, marketplace, distance, expected) => {
  expect(getSearchLocationDistance({ t, distance, marketplace })).toBe(expected);
});

test('a card without its distance still tells the place, and the failure is recorded', () => {
  const record = jest.spyOn(logger, 'recordError').mockImplementation();
  const locationV3 = { postalTown: 'Frome', adminRegion2: null };
  render(<ListingTileLocation listing={{ locationV3, searchLocationDistance: { kilometers: 3 } }} />);
  expect(screen.getByText('Frome')).toBeTruthy();
  expect(record).toHaveBeenCalledWith(expect.any(Error), 'LocationError');
});
