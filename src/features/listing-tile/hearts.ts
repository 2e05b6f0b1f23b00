import { useSyncExternalStore } from 'react';
import { watchAnswers } from '@/services/graphql/answers';
import { makePersonStore } from '@/services/session/makePersonStore';
import { getListingIdentifier } from './ListingCard';

type ListingId = Parameters<typeof getListingIdentifier>[0];
type Heart = {
  isFavorite: boolean;
  /** The server has been asked, and hasn't answered yet. */
  isChanging: boolean;
  /** The number of the press that it comes from. */
  press: number;
};

const noHeart: Heart = { isFavorite: false, isChanging: false, press: 0 };
const store = makePersonStore<Heart>();
let presses = 0;

const findListings = (data: unknown, keep: (listing: ListingId & { isFavorite?: unknown }) => void) => {
  if (typeof data !== 'object' || !data) return;
  if ('isFavorite' in data && 'id' in data) keep(data as ListingId);
  else for (const value of Object.values(data)) findListings(value, keep);
};

/** Learns from every answer of the API which listings are favourites. */
export const followHearts = () =>
  watchAnswers(() => {
    const hearts = store.current();
    const lastPress = presses;
    return (data) => {
      findListings(data, (listing) => {
        const id = getListingIdentifier(listing);
        const known = hearts.get(id) ?? noHeart;
        // An answer to what was asked before a press doesn't know of it.
        if (known.isChanging || known.press > lastPress) return;
        const isFavorite = listing.isFavorite === true;
        if (known.isFavorite !== isFavorite) hearts.set(id, { ...known, isFavorite });
      });
      store.tell();
    };
  });

export const getHeart = (listing: ListingId) => store.current().get(getListingIdentifier(listing)) ?? noHeart;

/** Whether a listing is a favourite: the same on its cards and its page. */
export const useHeart = (listing: ListingId) =>
  useSyncExternalStore(store.subscribe, () => getHeart(listing));

/** Shows the change once the server has taken it: a heart must not be lost without a word. Rejects as `send` does. */
export const changeHeart = async (listing: ListingId, isFavorite: boolean, send: () => Promise<unknown>) => {
  const hearts = store.current();
  const id = getListingIdentifier(listing);
  const before = getHeart(listing);
  const keep = (heart: Partial<Heart>) => {
    hearts.set(id, { ...before, ...heart });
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
