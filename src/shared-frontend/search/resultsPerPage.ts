/**
 * Sizes of result pages; the smaller regular one applies where adverts are enabled.
 */
export const boostedListingsPageSize = 6;
export const regularListingsPageSize = 42;
export const regularListingsPageSizeWithAds = 24;
