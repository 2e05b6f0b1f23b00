import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { marketplace } from '@/sites';

type Priced = {
  generalInformation?: {
    hidePrice?: boolean | null;
    price?: { amount?: number | null; currency?: string | null } | null;
  } | null;
};

/** The price as text, unless the seller keeps it to themselves. */
export const getListingPrice = ({ generalInformation }: Priced, locale: string) =>
  generalInformation?.price && !generalInformation.hidePrice
    ? wholePriceFormatter(locale, generalInformation.price, marketplace.currency.code)
    : undefined;
