/*
 * Keeps what a signed-in user saves: favourite listings, favourite pets and saved searches.
 * Favourites are sets of ids on the account. Reading them starts from all adverts or pets, keeps
 * the liked ones that may be shown, then sorts, pages and turns them into views. Saved searches
 * are whole records in a list, which the update and delete operations reach through ownSearch.
 */
import { randomUUID } from 'node:crypto';
import {
  ListingStatus,
  type MutationAddListingToFavoritesArgs,
  type MutationAddPetToFavoritesArgs,
  type MutationDeleteListingSavedSearchArgs,
  type MutationRemoveListingFromFavoritesArgs,
  type MutationRemovePetFromFavoritesArgs,
  type MutationSaveListingSavedSearchArgs,
  type MutationUpdateListingSavedSearchArgs,
  type QueryGetMyFavoriteListingsArgs,
  type QueryGetMyFavoritePetListingsArgs,
  type QueryGetMySavedSearchesArgs,
  SortingOrder,
} from '@/shared-common/schema.generated';
import { ApiError } from './ApiError';
import { type Answer, type Call, signedIn } from './Call';
import { advertHits, allPetHits } from './listings';
import { listingView, petListingView } from './listingViews';
import { paged } from './paged';
import type { Hit } from './search/Hit';
import { ordered } from './search/order';

/**
 * The statuses in which a favourite is listed. An advert in another status keeps its like but is
 * left out, and comes back if its status changes to one of these.
 */
const shown: ListingStatus[] = [ListingStatus.Active, ListingStatus.Closed, ListingStatus.Expired];
const isShown = ({ advert }: Hit) => advert.listing.status != null && shown.includes(advert.listing.status);

/**
 * Sets or clears a like and keeps the advert's favoritesCount in step with it, so the set should
 * not be changed elsewhere without the count.
 */
const likeListing = (call: Call, id: string, isLiked: boolean) => {
  const { favouriteListings } = signedIn(call);
  const advert = call.world.adverts.get(id);
  if (!advert) throw new ApiError('listing.notFound');
  // A repeated request must not move the count. From 4, liking twice gives 5, not 6, because the
  // second call stops here.
  if (isLiked === favouriteListings.has(id)) return true;
  if (isLiked) favouriteListings.add(id);
  else favouriteListings.delete(id);
  advert.listing.favoritesCount += isLiked ? 1 : -1;
  return true;
};

/**
 * No count is kept for pets here, so adding or deleting twice does no harm and needs no early
 * return. The pet has to be among allPetHits, for removal as well.
 */
const likePet = (call: Call, id: string, isLiked: boolean) => {
  const { favouritePets } = signedIn(call);
  if (!allPetHits(call.world).some(({ pet }) => pet?.id === id)) throw new ApiError('listing.notFound');
  if (isLiked) favouritePets.add(id);
  else favouritePets.delete(id);
  return true;
};

/**
 * Finds a search in the caller's own list and returns the stored object, not a copy; updating and
 * deleting both rely on that.
 */
const ownSearch = (call: Call, id: string) => {
  const search = signedIn(call).savedSearches.find((saved) => saved.id === id);
  if (!search) throw new ApiError('savedSearch.notFound');
  return search;
};

export const savedItemAnswers = {
  getMyFavoriteListings: ({ input }: QueryGetMyFavoriteListingsArgs, call: Call) => {
    const { favouriteListings } = signedIn(call);
    const liked = advertHits(call.world).filter(
      (hit) => favouriteListings.has(hit.advert.listing.id) && isShown(hit),
    );
    // Sorting has to come before paging, or each page would be ordered only within itself.
    const { items, metadata } = paged(ordered(liked, input.sorting), input.pagination);
    return { items: items.map(listingView), metadata };
  },
  getMyFavoritePetListings: ({ input }: QueryGetMyFavoritePetListingsArgs, call: Call) => {
    const { favouritePets } = signedIn(call);
    const liked = allPetHits(call.world).filter(
      (hit) => hit.pet && favouritePets.has(hit.pet.id) && isShown(hit),
    );
    const { items, metadata } = paged(ordered(liked, input.sorting), input.pagination);
    return { items: items.map(petListingView), metadata };
  },
  addListingToFavorites: ({ input }: MutationAddListingToFavoritesArgs, call: Call) =>
    likeListing(call, input.listingId, true),
  removeListingFromFavorites: ({ input }: MutationRemoveListingFromFavoritesArgs, call: Call) =>
    likeListing(call, input.listingId, false),
  addPetToFavorites: ({ input }: MutationAddPetToFavoritesArgs, call: Call) =>
    likePet(call, input.petId, true),
  removePetFromFavorites: ({ input }: MutationRemovePetFromFavoritesArgs, call: Call) =>
    likePet(call, input.petId, false),

  getMySavedSearches: ({ input }: QueryGetMySavedSearchesArgs, call: Call) => {
    const { savedSearches } = signedIn(call);
    const oldestFirst = input.sorting?.order === SortingOrder.Asc;
    // New searches are pushed at the end, so the stored order is oldest first. The list is copied
    // before it is reversed, since reverse would otherwise turn round the account's own list.
    return paged(oldestFirst ? savedSearches : [...savedSearches].reverse(), input.pagination);
  },
  saveListingSavedSearch: ({ input }: MutationSaveListingSavedSearchArgs, call: Call) => {
    // The input is spread last, so a field given there wins over the defaults before it.
    signedIn(call).savedSearches.push({ id: randomUUID(), notify: true, ...input });
    return true;
  },
  updateListingSavedSearch: ({ input }: MutationUpdateListingSavedSearchArgs, call: Call) => {
    ownSearch(call, input.id).notify = input.notify;
    return true;
  },
  deleteListingSavedSearch: ({ input }: MutationDeleteListingSavedSearchArgs, call: Call) => {
    const account = signedIn(call);
    const search = ownSearch(call, input.listingSavedSearchId);
    // Compares by identity, which works because ownSearch returns the very object in the list. The
    // result is a new array, so it has to be assigned back to the account.
    account.savedSearches = account.savedSearches.filter((saved) => saved !== search);
    return true;
  },
} satisfies Record<string, Answer>;
