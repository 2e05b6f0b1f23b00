/*
 * Picks a few pet adverts from the list and writes them into the account's favourites, then turns
 * the first two into saved searches. The account is changed in place.
 */
import { ListingStatus } from '@/shared-common/schema.generated';
import type { Account, Advert } from '../world/records';
import { optionText } from './adverts/optionText';
import { uuidOf } from './uuidOf';

/** What somebody who has looked around for a while has kept: five adverts, their pets, and two searches. */
export const addSavedItems = (account: Account, adverts: Advert[]) => {
  // Skips the first 20 pet adverts, so with 20 or fewer nothing is saved, and with 22 only two
  // are.
  const liked = adverts.filter(({ listing }) => listing.category?.startsWith('pets.')).slice(20, 25);
  for (const { listing, pets } of liked) {
    account.favouriteListings.add(listing.id);
    if (pets[0]) account.favouritePets.add(pets[0].id);
  }
  for (const { listing } of liked.slice(0, 2)) {
    const { category, mainAttribute } = listing;
    // The name falls back to the category when the main attribute has no value.
    account.savedSearches.push({
      id: uuidOf(`search ${listing.id}`),
      name: mainAttribute?.value ? optionText(mainAttribute.value) : (category ?? ''),
      notify: true,
      filters: {
        category,
        status: [ListingStatus.Active],
        attributes: mainAttribute ? [{ key: mainAttribute.key, value: [mainAttribute.value] }] : [],
      },
    });
  }
};
