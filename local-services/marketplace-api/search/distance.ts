/*
 * Measures the distance between two points on the globe with the haversine formula, or gives
 * undefined when a coordinate is missing.
 */
import type { Coordinates, Maybe } from '@/shared-common/schema.generated';

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres along the great circle. */
export const kilometresBetween = (from?: Maybe<Coordinates>, to?: Maybe<Coordinates>) => {
  // Compares with null rather than testing truthiness, because 0 is a valid latitude and
  // longitude.
  if (from?.latitude == null || from.longitude == null || to?.latitude == null || to.longitude == null)
    return undefined;
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const share =
    half(from.latitude, to.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * half(from.longitude, to.longitude);
  return 2 * 6371 * Math.asin(Math.sqrt(share));
};
