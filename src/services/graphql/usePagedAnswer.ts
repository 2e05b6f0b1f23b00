type Paged<TItem> =
  | {
      items?: (TItem | null)[] | null;
      metadata?: { totalPages?: number | null; total?: number | null } | null;
    }
  | null
  | undefined;

type Options<TItem> = {
  page: number;
  setPage: (page: number) => void;
  answer: Paged<TItem>;
  /** What was shown before: it stays under the loader, so that nothing jumps. */
  before: Paged<TItem>;
  loading: boolean;
  error?: object;
};

/** Taking the last item off a page leaves it empty: the page before it still has some. */
export const findPageInReach = (
  page: number,
  { items, totalPages }: { items: unknown[]; totalPages: number },
) => (items.length ? page : Math.min(page, Math.max(totalPages, 1)));

/** What a list that is turned page by page shows, whatever has become of its query. */
export const usePagedAnswer = <TItem>({ page, setPage, answer, before, loading, error }: Options<TItem>) => {
  const items = ((answer ?? (loading ? before : undefined))?.items ?? []).filter((item) => item !== null);
  const { totalPages, total } = (answer ?? before)?.metadata ?? {};
  const pages = { items, totalPages: totalPages ?? 1 };

  // While it loads, a remembered answer may know of fewer pages than there are by now.
  const pageInReach = answer && !loading ? findPageInReach(page, pages) : page;
  if (pageInReach !== page) setPage(pageInReach);

  return {
    ...pages,
    totalCount: total ?? 0,
    /** Why the page is missing: an empty list would be a lie. */
    failure: answer || loading ? undefined : error,
  };
};
