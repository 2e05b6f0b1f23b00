/*
 * Pins what SessionStore promises its subscribers: hooks on the same key change together while
 * another key stays untouched, a stored false differs from an absent value, and events arrive in
 * order until the subscription ends.
 */
import { act, renderHook } from '@testing-library/react-native';
import { SessionStore } from './SessionStore';
import { useSessionStore } from './useSessionStore';

test('all who look at a key follow it, and nobody else', () => {
  const store = new SessionStore<string, boolean>();
  store.set('ann', false);
  const [one, two, other] = ['ann', 'ann', 'bea'].map((key) => renderHook(() => useSessionStore(store, key)));
  const shown = () => [one, two, other].map((hook) => [hook?.result.current[0], hook?.result.current[2]]);
  expect(shown()).toEqual([
    [false, true],
    [false, true],
    [undefined, false],
  ]);
  act(() => one?.result.current[1](true));
  expect(shown()).toEqual([
    [true, true],
    [true, true],
    [undefined, false],
  ]);
  act(() => store.reset());
  expect(shown()).toEqual([
    [undefined, false],
    [undefined, false],
    [undefined, false],
  ]);
});

test('every change is told once, until the subscription ends', () => {
  const store = new SessionStore<string, number>();
  const told = jest.fn();
  const end = store.onAny(told);
  // Equal values are not merged: writing 0 twice is told twice, and the empty string is a key like
  // any other.
  store.set('', 0);
  store.set('', 0);
  // Deleting the absent key returns false and tells nothing, so only one delete is expected below.
  expect([store.has(''), store.delete('none'), store.delete('')]).toEqual([true, false, true]);
  store.reset();
  end();
  store.set('late', 1);
  expect(told.mock.calls).toEqual([
    ['set', { key: '', value: 0 }],
    ['set', { key: '', value: 0 }],
    ['delete', { key: '' }],
    ['reset', undefined],
  ]);
});
