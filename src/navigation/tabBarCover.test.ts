import { act, renderHook } from '@testing-library/react-native';
import { coverTabBar, useIsTabBarCovered } from './tabBarCover';

test('a screen takes the bar away from its own tab alone, until the last one that did has gone', () => {
  const { result } = renderHook(() => ['Chat', 'Search'].map(useIsTabBarCovered));
  const ends: (() => void)[] = [];
  act(() => {
    ends.push(coverTabBar('Chat'), coverTabBar('Chat'));
  });
  expect(result.current).toEqual([true, false]);
  act(() => ends[0]?.());
  expect(result.current).toEqual([true, false]);
  act(() => ends[1]?.());
  expect(result.current).toEqual([false, false]);
});
