import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { findListingAttribute, type WithAttributes } from '@/shared-frontend/listings/findListingAttribute';

type Options = {
  isBuyerApplicationWizardEnabled: boolean;
  listing: WithAttributes & { category?: string | null };
  marketplace: Pick<MarketplaceConfig, 'buyerApplicationWizard'>;
};

/** Whether a first contact begins with the buyer's application. */
export const shouldShowBuyerApplicationWizard = ({
  isBuyerApplicationWizardEnabled,
  listing,
  marketplace: { buyerApplicationWizard },
}: Options): boolean =>
  isBuyerApplicationWizardEnabled &&
  buyerApplicationWizard.categories.includes(listing.category ?? '') &&
  buyerApplicationWizard.listingTypes.includes(
    findListingAttribute(listing, Attribute.listingType)?.value ?? '',
  );
