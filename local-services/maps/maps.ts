import { slugify } from '@/shared-common/urls/slugify';
import type { Town } from '../demo-data/towns';
import { json } from '../http/answers';
import type { Service } from '../http/Service';
import { kilometresBetween } from '../marketplace-api/search/distance';
import { allTowns, codeOf, geocoded, placeId } from './geocoded';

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

/** Geocoding and place search over the towns of all sites, as the maps service answers them. */
export const maps: Service = (request) => {
  const { pathname, searchParams } = new URL(request.url);
  const towns = allTowns();
  if (pathname.includes('/autocomplete/')) {
    const typed = slugify(searchParams.get('input') ?? '');
    const country = searchParams.get('components')?.match(/country:(\w+)/)?.[1];
    const fits = (town: Town) =>
      (!country || codeOf(town.country).toLowerCase() === country.toLowerCase()) &&
      (slugify(town.postalTown).startsWith(typed) ||
        slugify(town.postalCode).replace('-', '').startsWith(typed.replace('-', '')));
    return results('predictions', towns.filter(fits).slice(0, 5).map(predicted));
  }
  const wanted = searchParams.get('place_id');
  if (wanted) return results('results', towns.filter((town) => placeId(town) === wanted).map(geocoded));
  const [latitude, longitude] = (searchParams.get('latlng') ?? '').split(',').map(Number);
  const away = (town: Town) => kilometresBetween({ latitude, longitude }, town) ?? Number.POSITIVE_INFINITY;
  const nearest = towns.filter((town) => away(town) < 200).sort((a, b) => away(a) - away(b));
  return results('results', nearest.slice(0, 1).map(geocoded));
};
