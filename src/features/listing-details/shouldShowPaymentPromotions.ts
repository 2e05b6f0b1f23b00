import type { ListingRecord, Seller } from './ListingRecord';

export const isSellerManagedByMarketer = (user?: Pick<Seller, 'marketerId'> | null) =>
  Boolean(user?.marketerId);

/** Only sellers who answer in the chat themselves can be paid through it. */
export const shouldShowPaymentPromotions = ({ user }: Pick<ListingRecord, 'user'>) =>
  !isSellerManagedByMarketer(user) && !user?.isFullServiceBreeder && !user?.contactDetails?.phoneCallsOnly;
