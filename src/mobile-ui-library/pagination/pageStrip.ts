export type PageStripEntry = number | 'gap-before' | 'gap-after';

/** The pages that a selector shows: the current one with its neighbours, and both ends. */
export const pageStrip = (page: number, totalPages: number): PageStripEntry[] => {
  const entries: [PageStripEntry, boolean][] = [
    [1, true],
    ['gap-before', page >= 4],
    [page - 1, page >= 3],
    [page, page >= 2 && page < totalPages],
    [page + 1, page <= totalPages - 2],
    ['gap-after', page <= totalPages - 3],
    [totalPages, totalPages > 1],
  ];
  return entries.filter(([, isShown]) => isShown).map(([entry]) => entry);
};
