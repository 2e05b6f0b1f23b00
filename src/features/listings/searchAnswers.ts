import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { askServer } from '@/services/graphql/askServer';
import { isCutOff } from '@/services/graphql/isCutOff';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import { makePersonStore } from '@/services/session/makePersonStore';
import type { makeSearchVariables } from '@/shared-frontend/search/makeSearchVariables';
import { GetListingsFeedsDocument, type GetListingsFeedsQuery } from './listings.generated';
import { GetPetListingsFeedsDocument, type GetPetListingsFeedsQuery } from './petListings.generated';

export type FeedData = Partial<GetListingsFeedsQuery & GetPetListingsFeedsQuery>;
export type Search = { isForPets: boolean; variables: ReturnType<typeof makeSearchVariables> };
/** Once there is data or an error, it stays until the next answer. */
type Answer = {
  data?: FeedData;
  error?: unknown;
  /** A request is on its way. */
  isAsked: boolean;
};

/** More than anybody goes back to. */
const KEPT = 20;

/**
 * What searches have found, by the search. Kept here and not in the API client's cache: that takes every card apart
 * and puts it together again, which a long list feels.
 */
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
  if (before?.isAsked) return;
  const keep = (answer: Answer) => {
    answers.set(key, answer);
    store.tell();
  };

  keep({ ...before, isAsked: true });
  makeRoom(answers);
  try {
    const data = search.isForPets
      ? await askServer(GetPetListingsFeedsDocument, search.variables)
      : await askServer(GetListingsFeedsDocument, search.variables);
    keep({ data, isAsked: false });
  } catch (error) {
    keep({ ...answers.get(key), error, isAsked: false });
    // Somebody was about to sign in, and didn't: the server never heard of it.
    if (isCutOff(error)) forgetFailure(answers, key);
  }
};

const hasFailed = (answer?: Answer) => answer && !answer.data && !answer.isAsked;

const forgetFailure = (answers: Map<string, Answer>, key: string) => {
  if (!hasFailed(answers.get(key))) return;
  answers.delete(key);
  store.tell();
};

/** Sends a search that somebody has chosen, unless its answer is known. */
export const askIfMissing = async (search: Search) => {
  const answers = store.current();
  const key = keyOf(search);
  // One that failed begins anew: its old failure says nothing about now.
  forgetFailure(answers, key);
  if (!answers.has(key)) await askForListings(search);
};

/** Holds on to the answers of whoever uses the app now, for news that may come when it is somebody else. */
export const makeAnswersRenewer = () => {
  const answers = store.current();
  return (renew: (data: FeedData) => FeedData) => {
    let hasNews = false;
    for (const [key, answer] of answers) {
      const data = answer.data && renew(answer.data);
      if (data === answer.data) continue;
      answers.set(key, { ...answer, data });
      hasNews = true;
    }
    if (hasNews) store.tell();
  };
};

let shown: Search | undefined;

/** For a device that is back in the network. */
export const askUnansweredAgain = () => {
  const answer = shown && store.current().get(keyOf(shown));
  if (shown && hasFailed(answer) && isConnectionLost(answer?.error)) askForListings(shown);
};

/** The answer to the search that is shown, which is sent when nobody has asked for it yet. */
export const useSearchAnswer = (search: Search, isReady: boolean) => {
  const key = keyOf(search);
  // Through React's own subscription: a plain reading of the map would be remembered by the compiler.
  const answer = useSyncExternalStore(store.subscribe, () => store.current().get(key));
  const isMissing = isReady && !answer;
  const show = useEffectEvent(() => {
    shown = search;
    if (isMissing) askForListings(search);
  });
  useEffect(() => show(), [isMissing, key]);
  return answer;
};
