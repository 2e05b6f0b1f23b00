import { slugify } from '@/shared-common/urls/slugify';
import { type Town, townsOf } from '../demo-data/towns';
import { urlTreeOf } from '../demo-data/urlTree';
import { json } from '../http/answers';
import type { Service } from '../http/Service';
import { kilometresBetween } from '../marketplace-api/search/distance';
import { siteOf } from '../world/World';

const placeId = ({ country, adminRegion1, adminRegion2, postalTown }: Town) =>
  urlTreeOf([country, adminRegion1, adminRegion2, postalTown]).slice(1, -1).replaceAll('/', '_');

const component = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });

const geocoded = (town: Town) => ({
  place_id: placeId(town),
  formatted_address: `${town.postalTown} ${town.postalCode}, ${town.country}`,
  geometry: { location: { lat: town.latitude, lng: town.longitude }, location_type: 'APPROXIMATE' },
  types: ['postal_code'],
  address_components: [
    component(town.postalCode, 'postal_code'),
    component(town.postalTown, 'postal_town', 'locality', 'political'),
    component(town.adminRegion2, 'administrative_area_level_2', 'political'),
    component(town.adminRegion1, 'administrative_area_level_1', 'political'),
    component(town.country, 'country', 'political'),
  ],
});

const predicted = (town: Town) => ({
  place_id: placeId(town),
  description: `${town.postalTown} ${town.postalCode}, ${town.country}`,
  structured_formatting: {
    main_text: town.postalCode,
    secondary_text: `${town.postalTown}, ${town.country}`,
  },
  types: ['postal_code', 'geocode'],
});

const results = (name: string, found: object[]) =>
  json({ [name]: found, status: found.length ? 'OK' : 'ZERO_RESULTS' });

/** Geocoding and place search over the site's towns, as the maps service answers them. */
export const maps: Service = (request, world) => {
  const { pathname, searchParams } = new URL(request.url);
  const towns = townsOf(siteOf(world));
  if (pathname.includes('/autocomplete/')) {
    const typed = slugify(searchParams.get('input') ?? '');
    const fits = ({ postalTown, postalCode }: Town) =>
      slugify(postalTown).startsWith(typed) ||
      slugify(postalCode).replace('-', '').startsWith(typed.replace('-', ''));
    return results('predictions', towns.filter(fits).slice(0, 5).map(predicted));
  }
  const wanted = searchParams.get('place_id');
  if (wanted) return results('results', towns.filter((town) => placeId(town) === wanted).map(geocoded));
  const [latitude, longitude] = (searchParams.get('latlng') ?? '').split(',').map(Number);
  const away = (town: Town) => kilometresBetween({ latitude, longitude }, town) ?? Number.POSITIVE_INFINITY;
  const nearest = towns.filter((town) => away(town) < 200).sort((a, b) => away(a) - away(b));
  return results('results', nearest.slice(0, 1).map(geocoded));
};
