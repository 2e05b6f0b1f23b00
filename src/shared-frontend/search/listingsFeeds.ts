/**
 * Names the feeds and gives each the key of its title. One name serves as value and as type, and
 * the Record makes a feed without a title fail to compile.
 */
export const ListingsFeedsType = {
  Boosted: 'Boosted',
  All: 'All',
  Recommended: 'Recommended',
  RecommendedWidget: 'RecommendedWidget',
} as const;
export type ListingsFeedsType = (typeof ListingsFeedsType)[keyof typeof ListingsFeedsType];

/** The titles of the sections that results come in. */
export const listingsFeeds: Record<ListingsFeedsType, string> = {
  Boosted: 'listings:boostedSection',
  All: 'listings:allAdverts',
  Recommended: 'listings:recommendedSection',
  RecommendedWidget: 'listings:recommendedWidgetSection',
};
