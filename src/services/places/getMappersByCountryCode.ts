import type { AddressPart } from './LocationRecord';

type NameForm = 'long_name' | 'short_name';

export type AddressMappers = {
  componentMapper: Record<string, AddressPart>;
  componentFormMapper: Record<string, NameForm>;
  /** Among components for the same part the one with the lowest number wins. */
  componentPriorityMapper: Record<string, number>;
};

const everywhere: Record<string, AddressPart> = {
  postal_code: 'postalCode',
  route: 'street',
  locality: 'city',
  country: 'country',
  administrative_area_level_1: 'areaLevel1',
  administrative_area_level_2: 'areaLevel2',
  administrative_area_level_3: 'areaLevel3',
  administrative_area_level_4: 'areaLevel4',
  administrative_area_level_5: 'areaLevel5',
};

const withLongNames = (
  componentMapper: Record<string, AddressPart>,
  componentPriorityMapper: Record<string, number> = {},
): AddressMappers => ({
  componentMapper,
  componentFormMapper: Object.fromEntries(Object.keys(componentMapper).map((type) => [type, 'long_name'])),
  componentPriorityMapper,
});

const usual = withLongNames(everywhere);
/** Countries whose post names a town that may differ from the village. People know the town. */
const byPostalTown = withLongNames({ ...everywhere, postal_town: 'city' }, { locality: 2, postal_town: 1 });

const countries: Record<string, AddressMappers | undefined> = {
  gb: byPostalTown,
  se: byPostalTown,
  no: byPostalTown,
};

/** How the maps service's address components become the parts of an address in a country. */
export const getMappersByCountryCode = (countryCode: string) => countries[countryCode] ?? usual;
