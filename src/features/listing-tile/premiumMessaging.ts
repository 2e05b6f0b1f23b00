import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

type NewListing = { mainAttribute?: { value?: string | null } | null; publishedAt?: string | null };

const hour = 60 * 60 * 1000;

/** How much longer only premium members may write to the seller of a new listing. */
export const getBuyerVasPremiumMessageTimeLeftMs = ({
  listing,
  marketplace,
  currentTime,
}: {
  listing: NewListing;
  marketplace: Pick<MarketplaceConfig, 'buyerVas'>;
  currentTime: number;
}) => {
  const { mainAttribute, publishedAt } = listing;
  const hours = marketplace.buyerVas.premiumMessagingHoursPerMainAttribute[mainAttribute?.value ?? ''];
  if (!hours || !publishedAt) return 0;
  const left = hours * hour - (currentTime - new Date(publishedAt).getTime());
  // No number without a readable date.
  return Math.max(left, 0) || 0;
};
