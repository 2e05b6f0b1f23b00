import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';

export class LocationError extends Error {
  name = 'LocationError';
}

export type SearchDistance = { kilometers?: number | null; miles?: number | null } | null;

/** How far a listing is from the place searched around. Nothing without one, or for next door. */
export const getSearchLocationDistance = ({
  t,
  distance,
  marketplace,
}: {
  t: Translate;
  distance?: SearchDistance;
  marketplace: Pick<MarketplaceConfig, 'units'>;
}) => {
  if (!distance) return undefined;
  const unit = marketplace.units.distance === 'Miles' ? 'miles' : 'kilometers';
  const value = distance[unit];
  if (typeof value !== 'number' || Number.isNaN(value))
    throw new LocationError(
      `Missing distance value in ${unit}. You have to fetch distance in marketplace unit`,
    );
  const rounded = Math.round(value * 10) / 10;
  if (!rounded) return undefined;
  return t('listings:distanceFromShortFormat', {
    distance: String(rounded),
    unit: t(`common:units.short.${unit}`, { count: rounded }),
  });
};
