export const ListingsSort = {
  newestFirst: 'newestFirst',
  oldestFirst: 'oldestFirst',
  cheapestFirst: 'cheapestFirst',
  mostExpensiveFirst: 'mostExpensiveFirst',
  distance: 'distance',
  relevance: 'relevance',
} as const;
export type ListingsSort = (typeof ListingsSort)[keyof typeof ListingsSort];

/** The favourites start with it on every site, whatever the site's search starts with. */
export const defaultListingsSort = ListingsSort.newestFirst;
