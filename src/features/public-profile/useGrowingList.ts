import { useRef, useState } from 'react';

type Page<TItem> = {
  items: TItem[];
  metadata?: { page?: number | null; totalPages?: number | null; total?: number | null } | null;
};

const nothing = { page: 0, totalPages: 0, total: 0, start: 0 };

/** A list that grows page by page. Whoever begins anew gets the first page in place of all. */
export const useGrowingList = <TItem>(
  fetchPage: (page: number) => Promise<Page<TItem> | null | undefined>,
) => {
  const [list, setList] = useState<typeof nothing & { items: TItem[] }>({ ...nothing, items: [] });
  const [loading, setLoading] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const run = useRef({ number: 0, isLoading: false });
  // What has come, before it is drawn: a list that scrolls may ask for more in between.
  const reached = useRef({ page: 0, totalPages: 0 });

  const load = async (page: number) => {
    const number = run.current.number + 1;
    run.current = { number, isLoading: true };
    setLoading(true);
    const { answer, error } = await fetchPage(page).then(
      (answer) => ({ answer, error: undefined }),
      (error: unknown) => ({ answer: undefined, error }),
    );
    if (run.current.number !== number) return;
    run.current.isLoading = false;
    setLoading(false);
    setFailure(error);
    if (!answer) return;
    const { items, metadata } = answer;
    const pages = { page: metadata?.page ?? page, totalPages: metadata?.totalPages ?? 0 };
    reached.current = pages;
    setList((held) => ({
      ...pages,
      items: page === 1 ? items : [...held.items, ...items],
      total: metadata?.total ?? 0,
      start: page === 1 ? number : held.start,
    }));
  };

  const hasMore = list.page < list.totalPages;
  return {
    ...list,
    loading,
    /** Why the last page that was asked for didn't come. */
    failure,
    hasMore,
    begin: () => load(1),
    /** Asks once more for the page that didn't come. */
    retry: () => load(reached.current.page + 1),
    loadMore: () => {
      const { page, totalPages } = reached.current;
      if (page < totalPages && !run.current.isLoading) load(page + 1);
    },
  };
};
