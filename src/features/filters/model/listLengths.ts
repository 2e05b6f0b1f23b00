/** Longer lists of checkboxes get a screen of their own. */
export const MOST_INLINE_OPTIONS = 4;
/** Longer lists have a field to search them. */
export const LONGEST_LIST_WITHOUT_SEARCH = 6;
