import type { Coordinates } from '@/platform/devicePosition';

export type AddressPart =
  | 'street'
  | 'city'
  | 'locality'
  | 'country'
  | 'postalCode'
  | 'areaLevel1'
  | 'areaLevel2'
  | 'areaLevel3'
  | 'areaLevel4'
  | 'areaLevel5';

/** A place as forms hold it and the API takes it. */
export type LocationRecord = Partial<Record<AddressPart, string>> & {
  coordinates: Coordinates;
  formatted: string;
  /** The maps service's whole answer, as text. */
  raw: string;
};
