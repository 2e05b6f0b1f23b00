import { useSyncExternalStore } from 'react';
import { watchAnswers } from '@/services/graphql/answers';
import { makePersonStore } from '@/services/session/makePersonStore';
import { getListingIdentifier } from './ListingCard';

type ListingId = Parameters<typeof getListingIdentifier>[0];
type Favorite = {
  isFavorite: boolean;
  /** The server has been asked, and hasn't answered yet. */
  isChanging: boolean;
  /** The number of the press that it comes from. */
  press: number;
};

const noFavorite: Favorite = { isFavorite: false, isChanging: false, press: 0 };
const store = makePersonStore<Favorite>();
let presses = 0;

const findListings = (data: unknown, keep: (listing: ListingId & { isFavorite?: unknown }) => void) => {
  if (typeof data !== 'object' || !data) return;
  if ('isFavorite' in data && 'id' in data) keep(data as ListingId);
  else for (const value of Object.values(data)) findListings(value, keep);
};

/** Learns from every answer of the API which listings are favourites. */
export const followFavorites = () =>
  watchAnswers(() => {
    const favorites = store.current();
    const lastPress = presses;
    return (data) => {
      findListings(data, (listing) => {
        const id = getListingIdentifier(listing);
        const known = favorites.get(id) ?? noFavorite;
        // An answer to what was asked before a press doesn't know of it.
        if (known.isChanging || known.press > lastPress) return;
        const isFavorite = listing.isFavorite === true;
        if (known.isFavorite !== isFavorite) favorites.set(id, { ...known, isFavorite });
      });
      store.tell();
    };
  });

export const getKnownFavorite = (listing: ListingId) =>
  store.current().get(getListingIdentifier(listing)) ?? noFavorite;

/** Whether a listing is a favourite: the same on its cards and its page. */
export const useKnownFavorite = (listing: ListingId) =>
  useSyncExternalStore(store.subscribe, () => getKnownFavorite(listing));

/** Shows the change once the server has taken it: a heart must not be lost without a word. Rejects as `send` does. */
export const changeFavorite = async (
  listing: ListingId,
  isFavorite: boolean,
  send: () => Promise<unknown>,
) => {
  const favorites = store.current();
  const id = getListingIdentifier(listing);
  const before = getKnownFavorite(listing);
  const keep = (change: Partial<Favorite>) => {
    favorites.set(id, { ...before, ...change });
    store.tell();
  };
  keep({ isChanging: true });
  try {
    await send();
  } catch (error) {
    keep({});
    throw error;
  }
  presses += 1;
  keep({ isFavorite, press: presses });
};
