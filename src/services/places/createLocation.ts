import { type AddressMappers, getMappersByCountryCode } from './getMappersByCountryCode';
import type { LocationRecord } from './LocationRecord';

type AddressComponent = { types: string[]; long_name: string; short_name: string };

export type GeocodingResult = {
  formatted_address?: string;
  geometry?: { location?: { lat?: number; lng?: number } };
  address_components?: AddressComponent[];
};

const inOrder = (components: AddressComponent[], priorities: AddressMappers['componentPriorityMapper']) => {
  const priority = ({ types }: AddressComponent) =>
    Math.max(0, ...types.map((type) => priorities[type] ?? 0));
  return [...components].sort((one, other) => priority(other) - priority(one));
};

/** The app's record of one place that the maps service found. */
export const createLocation = (result: GeocodingResult, countryCode: string): LocationRecord => {
  const { componentMapper, componentFormMapper, componentPriorityMapper } =
    getMappersByCountryCode(countryCode);
  const { lat = 0, lng = 0 } = result.geometry?.location ?? {};
  const location: LocationRecord = {
    coordinates: { latitude: lat, longitude: lng },
    formatted: result.formatted_address ?? '',
    raw: JSON.stringify(result),
  };
  for (const component of inOrder(result.address_components ?? [], componentPriorityMapper)) {
    const type = component.types[0] ?? '';
    const part = componentMapper[type];
    const form = componentFormMapper[type];
    if (part && form) location[part] = component[form];
  }
  return location;
};
