export const ListingStatus = {
  Draft: 'Draft',
  Pending: 'Pending',
  Review: 'Review',
  Blocked: 'Blocked',
  Active: 'Active',
  Expired: 'Expired',
  Closed: 'Closed',
  Deleted: 'Deleted',
  PendingPayment: 'PendingPayment',
} as const;
export type ListingStatus = (typeof ListingStatus)[keyof typeof ListingStatus];
