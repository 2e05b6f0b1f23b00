import { act, renderHook } from '@testing-library/react-native';
import { useGrowingList } from './useGrowingList';

test('a page that has come, but isn’t drawn yet, is not asked for again', async () => {
  const fetchPage = jest.fn(async (page: number) => ({ items: [page], metadata: { page, totalPages: 3 } }));
  const { result } = renderHook(() => useGrowingList(fetchPage));
  await act(() => result.current.begin());
  const drawn = result.current;
  await act(async () => drawn.loadMore());
  await act(async () => drawn.loadMore());
  expect(result.current.items).toEqual([1, 2, 3]);
  await act(async () => drawn.loadMore());
  expect(fetchPage).toHaveBeenCalledTimes(3);
});
