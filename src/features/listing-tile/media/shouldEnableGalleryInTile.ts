import { ListingPackage } from '@/shared-common/schema.generated';

/** Swiping through the pictures on a card is part of the better packages. */
export const shouldEnableGalleryInTile = ({
  isFeatureFlagEnabled,
  imagesCount,
  listingPackage,
}: {
  isFeatureFlagEnabled: boolean;
  imagesCount: number;
  listingPackage?: ListingPackage | null;
}) =>
  isFeatureFlagEnabled &&
  imagesCount > 1 &&
  (listingPackage === ListingPackage.Advanced || listingPackage === ListingPackage.Premium);
