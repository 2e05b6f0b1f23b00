import { wholePriceFormatter } from '@/shared-frontend/format/priceFormatter';
import { marketplace } from '@/sites';
import type { ListingRecord } from './ListingRecord';

/** The price as text, unless the seller keeps it to themselves. */
export const getListingPrice = (
  { generalInformation }: Pick<ListingRecord, 'generalInformation'>,
  locale: string,
) =>
  generalInformation?.price && !generalInformation.hidePrice
    ? wholePriceFormatter(locale, generalInformation.price, marketplace.currency.code)
    : undefined;
