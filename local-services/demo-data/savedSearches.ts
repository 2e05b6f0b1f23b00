/*
 * Puts saved searches into an account, changing it in place. Both exported functions only build
 * names and filters; they hand them to one helper, which adds the id, the notify flag and the
 * default filters before storing them.
 */
import { type GetListingSavedSearchResult, ListingStatus } from '@/shared-common/schema.generated';
import type { Account } from '../world/records';
import { urlTreeOf } from './urlTree';
import { uuidOf } from './uuidOf';

type Kept = Pick<GetListingSavedSearchResult, 'name' | 'filters'>;

/**
 * The id comes from the name alone, so names have to differ within an account. Notify follows the
 * number already stored: from an empty list it goes true, false, true. Filters are spread last, so
 * a search with its own attributes replaces the empty default.
 */
const keep = (account: Account, searches: Kept[]) => {
  for (const { name, filters } of searches)
    account.savedSearches.push({
      id: uuidOf(`search ${name}`),
      name,
      notify: account.savedSearches.length % 2 === 0,
      filters: { status: [ListingStatus.Active], attributes: [], ...filters },
    });
};

/** One search of each kind that can be saved. */
export const addSearchOfEachKind = (account: Account, category: string, radius: number) => {
  const place = account.user.contactDetails?.locationV3;
  const { country, adminRegion1, adminRegion2, postalTown } = place ?? {};
  // Missing levels are dropped before they reach the slugs, so a place without a second region
  // gives a path of three parts.
  const names = [country, adminRegion1, adminRegion2, postalTown].filter((name) => typeof name === 'string');
  keep(account, [
    {
      name: `Around ${postalTown}`,
      filters: { category, searchLocationV3: { radius, urlTree: urlTreeOf(names) } },
    },
    {
      name: 'Both sexes',
      filters: {
        category,
        attributes: [
          { key: 'numberOfFemales', integer: { gt: 0 } },
          { key: 'numberOfMales', integer: { gt: 0 } },
        ],
      },
    },
    { name: 'From 500 to 1500', filters: { category, price_value: { gte: 500, lte: 1500 } } },
    {
      name: 'Verified and licensed sellers',
      filters: { category, hasIdentityVerified: true, isLicensedBreeder: true },
    },
    { name: 'With a family, playful and vaccinated', filters: { category, freeText: 'family' } },
  ]);
};

/** More than a page of them. */
export const addManySearches = (account: Account, category: string) =>
  keep(
    account,
    Array.from({ length: 27 }, (_, index) => ({
      name: `Up to ${(index + 1) * 100}`,
      filters: { category, price_value: { lte: (index + 1) * 100 } },
    })),
  );
