/*
 * Gives the maps service its towns and the shape in which it describes them. The towns of all
 * sites are joined with a few from countries without a site, so both kinds pass through the same
 * functions. A town's id is derived from its names and its country code from a lookup, so neither
 * is stored with the town.
 */
import { SiteName } from '@/shared-common/enums/SiteName';
import { type Town, townsOf } from '../demo-data/towns';
import { urlTreeOf } from '../demo-data/urlTree';

/** Countries that have no site of their own, but whose people one of the sites serves too. */
const abroad: Town[] = [
  ['Danmark', 'Region Syddanmark', 'Odense', '5000', 55.396, 10.388],
  ['Danmark', 'Region Midtjylland', 'Aarhus', '8000', 56.157, 10.211],
  ['Norge', 'Vestland', 'Bergen', '5003', 60.393, 5.324],
  ['Norge', 'Trøndelag', 'Trondheim', '7010', 63.43, 10.395],
  ['Suomi', 'Pirkanmaa', 'Tampere', '33100', 61.498, 23.761],
  ['Suomi', 'Varsinais-Suomi', 'Turku', '20100', 60.452, 22.267],
].map(([country, region, postalTown, postalCode, latitude, longitude]) => ({
  country: String(country),
  adminRegion1: String(region),
  adminRegion2: String(region),
  postalTown: String(postalTown),
  postalCode: String(postalCode),
  latitude: Number(latitude),
  longitude: Number(longitude),
}));

/**
 * Keys have to match the country names in the town tables letter for letter. An unlisted country
 * comes back from codeOf as its full name.
 */
const codes: Record<string, string | undefined> = {
  'United Kingdom': 'GB',
  'United States': 'US',
  España: 'ES',
  Italia: 'IT',
  Nederland: 'NL',
  Sverige: 'SE',
  Danmark: 'DK',
  Norge: 'NO',
  Suomi: 'FI',
};

/** Two letters for a country's own name. */
export const codeOf = (country: string) => codes[country] ?? country;

/** Every town that the maps service knows. */
export const allTowns = (): Town[] => [...Object.values(SiteName).flatMap(townsOf), ...abroad];

/**
 * Takes the path "/country/region/region/town/", cuts the outer slashes and joins the four slugs
 * with underscores. The postcode plays no part, so towns that differ only in that share an id.
 */
export const placeId = ({ country, adminRegion1, adminRegion2, postalTown }: Town) =>
  urlTreeOf([country, adminRegion1, adminRegion2, postalTown]).slice(1, -1).replaceAll('/', '_');

/**
 * Short and long name are the same here; the country entry overrides the short one with its code.
 */
const component = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });

/** A town as the geocoder describes it. */
export const geocoded = (town: Town) => ({
  place_id: placeId(town),
  formatted_address: `${town.postalTown} ${town.postalCode}, ${town.country}`,
  geometry: { location: { lat: town.latitude, lng: town.longitude }, location_type: 'APPROXIMATE' },
  types: ['postal_code'],
  address_components: [
    component(town.postalCode, 'postal_code'),
    component(town.postalTown, 'postal_town', 'locality', 'political'),
    component(town.adminRegion2, 'administrative_area_level_2', 'political'),
    component(town.adminRegion1, 'administrative_area_level_1', 'political'),
    { ...component(town.country, 'country', 'political'), short_name: codeOf(town.country) },
  ],
});
