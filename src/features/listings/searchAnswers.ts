import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { askServer } from '@/services/graphql/askServer';
import { isCutOff } from '@/services/graphql/isCutOff';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import { makePersonStore } from '@/services/session/makePersonStore';
import type { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import {
  GetListingsFeedsDocument,
  type GetListingsFeedsQuery,
  GetPetListingsFeedsDocument,
  type GetPetListingsFeedsQuery,
} from './listings.generated';

export type FeedData = Partial<GetListingsFeedsQuery & GetPetListingsFeedsQuery>;
export type Search = { isForPets: boolean; variables: ReturnType<typeof makeSearchVariables> };
type Answer = { data?: FeedData; error?: unknown; isLoading: boolean };

/** More than anybody goes back to. */
const KEPT = 20;

// Kept whole, beside the API client's cache: that takes every card apart, and puts it together again.
const store = makePersonStore<Answer>();

const keyOf = ({ isForPets, variables }: Search) => JSON.stringify([isForPets, variables]);

const makeRoom = (answers: Map<string, Answer>) => {
  const [oldest] = answers.keys();
  if (answers.size > KEPT && oldest !== undefined) answers.delete(oldest);
};

/** Sends a search, unless it is on its way. What fails leaves the last answer as it was. */
export const askForListings = async (search: Search) => {
  const answers = store.current();
  const key = keyOf(search);
  const before = answers.get(key);
  if (before?.isLoading) return;
  const keep = (answer: Answer) => {
    answers.set(key, answer);
    store.tell();
  };

  keep({ data: before?.data, isLoading: true });
  makeRoom(answers);
  try {
    const data = search.isForPets
      ? await askServer(GetPetListingsFeedsDocument, search.variables)
      : await askServer(GetListingsFeedsDocument, search.variables);
    keep({ data, isLoading: false });
  } catch (error) {
    keep({ data: before?.data, error, isLoading: false });
    // Somebody was about to sign in, and didn't.
    if (isCutOff(error)) forgetUnanswered(isCutOff);
  }
};

/** Sends a search whose answer isn't known yet. */
export const askIfMissing = async (search: Search) => {
  if (!store.current().has(keyOf(search))) await askForListings(search);
};

/** Searches that failed are sent again where they are still shown. */
const forgetUnanswered = (isToForget: (error: unknown) => boolean) => {
  const answers = store.current();
  for (const [key, { data, error }] of answers) if (!data && error && isToForget(error)) answers.delete(key);
  store.tell();
};

/** For a device that is back in the network. */
export const askUnansweredAgain = () => forgetUnanswered(isConnectionLost);

/** The answer to a search, which is sent when nobody has asked for it yet. */
export const useSearchAnswer = (search: Search, isReady: boolean) => {
  const key = keyOf(search);
  // Through React's own subscription: a plain reading of the map would be remembered by the compiler.
  const answer = useSyncExternalStore(store.subscribe, () => store.current().get(key));
  const isMissing = isReady && !answer;
  const ask = useEffectEvent(() => askIfMissing(search));
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing, key]);
  return answer;
};
