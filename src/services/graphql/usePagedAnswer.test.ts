import { renderHook } from '@testing-library/react-native';
import { findPageInReach, usePagedAnswer } from './usePagedAnswer';

test.each([
  ['a page with favourites stays', 2, ['one'], 2, 2],
  ['an emptied last page gives way to the one before', 2, [], 1, 1],
  ['several are gone at once', 5, [], 3, 3],
  ['nothing is left at all', 3, [], 0, 1],
  ['nobody ever had a favourite', 1, [], 0, 1],
  ['an empty page between others is left to the server', 2, [], 4, 2],
])('%s', (_case, page, items, totalPages, expected) => {
  expect(findPageInReach(page, { items, totalPages })).toBe(expected);
});

test('around a page that failed the others can still be turned to', () => {
  const error = new Error('No');
  const before = { items: ['one'], metadata: { totalPages: 3, total: 3 } };
  const { result } = renderHook(() =>
    usePagedAnswer({ page: 2, setPage: jest.fn(), answer: undefined, before, loading: false, error }),
  );
  expect(result.current).toEqual({ items: [], totalPages: 3, totalCount: 3, failure: error });
});
