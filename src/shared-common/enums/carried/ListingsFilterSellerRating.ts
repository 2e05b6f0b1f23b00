export const ListingsFilterSellerRating = {
  FourAndAbove: 'FourAndAbove',
} as const;
export type ListingsFilterSellerRating =
  (typeof ListingsFilterSellerRating)[keyof typeof ListingsFilterSellerRating];
