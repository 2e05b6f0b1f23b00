/*
 * Decides whether the wizard applies to a listing. The switch, the listing's category and its
 * listing type must all agree, and the two lists of accepted values come from the marketplace's
 * config.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';

type Options = {
  /** The flag. */
  isBuyerApplicationWizardEnabled: boolean;
  listing: WithAttributes & { category?: string | null };
  marketplace: Pick<MarketplaceConfig, 'buyerApplicationWizard'>;
};

/** Whether a first message about the listing begins with the buyer's introduction. */
export const shouldShowBuyerApplicationWizard = ({
  isBuyerApplicationWizardEnabled,
  listing,
  marketplace: { buyerApplicationWizard },
}: Options) => {
  const listingType = findListingAttribute(listing, Attribute.listingType)?.value;
  // The fallbacks give includes a string to compare when the listing has no category or type, so
  // such a listing passes only if the config itself lists that fallback.
  return (
    isBuyerApplicationWizardEnabled &&
    buyerApplicationWizard.categories.includes(listing.category ?? '') &&
    buyerApplicationWizard.listingTypes.includes(listingType ?? '')
  );
};
