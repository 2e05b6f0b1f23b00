import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

/** Whether an amount, in cents, is more than a card may pay on this site. */
export const isCardPaymentNotAllowed = (
  { petPayments }: Pick<MarketplaceConfig, 'petPayments'>,
  amount?: number | null,
) => (amount ?? 0) > petPayments.maxCardPaymentCents;
