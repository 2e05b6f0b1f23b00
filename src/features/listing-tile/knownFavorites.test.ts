/*
 * Tests the store of favourites through a real Apollo link with a hand-held server, so that each
 * answer arrives exactly when a test wants it. The order of asking, pressing and answering is what
 * these tests are about.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { gql } from '@apollo/client/core';
import { answersLink } from '@/services/graphql/answers';
import { setPersonId } from '@/services/session/person';
import { changeFavorite, followFavorites, getKnownFavorite } from './knownFavorites';

const advert = { __typename: 'Listing', id: 'advert' };
/**
 * It has the same id as the advert, yet must keep a heart of its own.
 */
const pet = { __typename: 'PetListing', id: 'advert', petId: 'pet' };
const shown = () => [advert, pet].map((listing) => getKnownFavorite(listing).isFavorite);

/** Sends a request, and gives the function that lets its answer arrive. */
const ask = () => {
  let answer: (data: object) => void = () => {};
  const server = new ApolloLink(
    () =>
      new Observable((observer) => {
        answer = (data) => observer.next({ data });
      }),
  );
  // Subscribing runs the server link, which fills in `answer`; without it the returned function
  // would call the empty one.
  ApolloLink.execute(
    answersLink.concat(server),
    { query: gql`{ listings { id } }` },
    { client: {} as never },
  ).subscribe({});
  // The null and the two nested lists make the search for listings walk through gaps and different
  // depths.
  return (isFavorite: boolean) =>
    answer({ search: { items: [null, { ...advert, isFavorite }], similar: [{ ...pet, isFavorite }] } });
};

followFavorites();
// Each test gets a person of its own, so hearts from one don't show in the next.
beforeEach(() => setPersonId(expect.getState().currentTestName));

test('every answer tells of hearts, wherever it has them', () => {
  ask()(true);
  expect(shown()).toEqual([true, true]);
});

test('a press counts once the server has taken it, and older answers don’t undo it', async () => {
  // Asked while the press count is 0. The press then gets number 1, so this answer is too old to
  // undo it.
  const older = ask();
  let take = () => {};
  const change = changeFavorite(
    advert,
    true,
    () =>
      new Promise<void>((resolve) => {
        take = resolve;
      }),
  );
  expect(getKnownFavorite(advert)).toMatchObject({ isFavorite: false, isChanging: true });
  take();
  await change;
  older(false);
  expect(shown()).toEqual([true, false]);
  // This request starts after the press and so knows of it: its `false` is believed.
  ask()(false);
  expect(shown()).toEqual([false, false]);
});

test('a refused press leaves the heart as it was', async () => {
  ask()(true);
  await expect(changeFavorite(advert, false, () => Promise.reject(new Error('No')))).rejects.toThrow('No');
  expect(getKnownFavorite(advert)).toMatchObject({ isFavorite: true, isChanging: false });
});

test('nobody sees the hearts of another person, however late they come', async () => {
  // The request holds on to the hearts of the person who asked, so its late answer doesn't reach
  // bob's.
  const late = ask();
  ask()(true);
  setPersonId('bob');
  expect(shown()).toEqual([false, false]);
  late(true);
  expect(shown()).toEqual([false, false]);
});
