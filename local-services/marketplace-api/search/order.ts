import {
  type InputMaybe,
  ListingPackage,
  type SortingInput,
  SortingOrder,
} from '@/shared-common/schema.generated';
import { type Hit, priceOf } from './Hit';

const weight = { [ListingPackage.Premium]: 3, [ListingPackage.Advanced]: 2, [ListingPackage.Basic]: 1 };
const time = (text?: string | null) => (text ? Date.parse(text) : 0);

const measures: Record<string, (hit: Hit) => number | string | null | undefined> = {
  refreshedAt: ({ advert }) => time(advert.listing.refreshedAt),
  created_at: ({ advert }) => time(advert.listing.created_at),
  price_value: priceOf,
  searchLocation: ({ distance }) => distance,
  relevance: ({ advert }) =>
    weight[advert.listing.listingPackage ?? 'Basic'] * 1e15 + time(advert.listing.refreshedAt),
  petId: ({ pet }) => pet?.id,
};

/** Newest first unless asked otherwise. Adverts without the value come last either way. */
export const ordered = (hits: Hit[], sorting?: InputMaybe<SortingInput>): Hit[] => {
  const { field, order } = sorting ?? { field: 'refreshedAt', order: SortingOrder.Desc };
  const measure = measures[field] ?? measures.refreshedAt;
  const direction = order === SortingOrder.Asc ? 1 : -1;
  const valued = hits.map((hit) => ({ hit, value: measure?.(hit) }));
  return valued
    .sort((a, b) => {
      if (a.value == null || b.value == null) return Number(a.value == null) - Number(b.value == null);
      return a.value === b.value ? 0 : (a.value < b.value ? -1 : 1) * direction;
    })
    .map(({ hit }) => hit);
};
