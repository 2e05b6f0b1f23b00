/*
 * Draws the upper part of a card: badges over either a gallery or a single picture with a counter.
 * The gallery needs both shouldShowPackagePerks and the consent of shouldEnableGalleryInTile,
 * which weighs the flag, the number of images and the package. Both forms get the same onPress.
 */
import { View } from 'react-native';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { ListingTileBadges } from '../badges/ListingTileBadges';
import { getListingIdentifier, type ListingCard } from '../ListingCard';
import { ListingTileImage } from './ListingTileImage';
import { ListingTileMediaCounter } from './ListingTileMediaCounter';
import { ListingTileMediaGallery } from './ListingTileMediaGallery';
import { shouldEnableGalleryInTile } from './shouldEnableGalleryInTile';
import { useListingTileImages } from './useListingTileImages';

export type TileMediaProps = {
  listing: ListingCard;
  onPress: () => void;
  /** Whether the seller's package shows: in the search results only. */
  shouldShowPackagePerks?: boolean;
  /**
   * Also settles the order in the gallery, where it is passed on as showVideosAsFirst.
   */
  shouldAutoplayVideo?: boolean;
  /** Which of the listing's films plays. */
  autoplayVideoIndex?: number;
  /** Another card is the one looked at. */
  isOutOfViewport?: boolean;
  isAutoPlayDisabledByDeviceSettings?: boolean;
  /** Hears of a film that somebody starts. */
  onVideoStart?: () => void;
};

/**
 * A component of its own, so that the hook that can fetch more images runs for cards with a
 * gallery and not for the others. Its two defaults are the quiet ones: a caller that says nothing
 * is taken to be out of view, with autoplay disabled.
 */
const Gallery = ({
  listing,
  onPress,
  shouldAutoplayVideo,
  autoplayVideoIndex,
  isOutOfViewport = true,
  isAutoPlayDisabledByDeviceSettings = true,
  onVideoStart,
}: TileMediaProps) => {
  const { images, fetchMoreImages, totalImagesCount } = useListingTileImages({
    listing,
    initialImages: listing.images ?? [],
  });
  return (
    <ListingTileMediaGallery
      images={images}
      videos={listing.videos}
      onFetchMoreImages={fetchMoreImages}
      totalImagesCount={totalImagesCount}
      videosCount={listing.videosCount}
      onPress={onPress}
      showVideosAsFirst={shouldAutoplayVideo}
      firstVideoIndex={autoplayVideoIndex}
      isOutOfViewport={isOutOfViewport}
      isAutoPlayDisabledByDeviceSettings={isAutoPlayDisabledByDeviceSettings}
      onVideoStart={onVideoStart}
    />
  );
};

/** What a card shows above its text: one picture, or a gallery that may begin with a film. */
export const ListingTileMedia = ({
  isBuyerVasPremiumBadgeEnabled,
  ...props
}: TileMediaProps & { isBuyerVasPremiumBadgeEnabled: boolean }) => {
  const { listing, onPress, shouldShowPackagePerks = false } = props;
  // Read before any condition, since a hook has to be called on each render, even when the perks
  // are off.
  const isFeatureFlagEnabled = useFeatureFlag(FeatureFlags.ListingTileImageGallery);
  const { listingPackage } = listing;
  // A missing imagesCount counts as 0 here.
  const hasGallery =
    shouldShowPackagePerks &&
    shouldEnableGalleryInTile({
      isFeatureFlagEnabled,
      imagesCount: listing.imagesCount ?? 0,
      listingPackage,
    });
  // The key ties a gallery to its listing: when the card is given another one, the gallery mounts
  // afresh and keeps no state from the last. The badges come after the picture so that they lie on
  // top of it.
  return (
    <View className="aspect-4/3 overflow-hidden rounded-[8px] bg-surface-secondary">
      {hasGallery ? (
        <Gallery key={getListingIdentifier(listing)} {...props} />
      ) : (
        <>
          <ListingTileImage image={listing.profileImage} onPress={onPress} />
          <ListingTileMediaCounter imagesCount={listing.imagesCount} videosCount={listing.videosCount} />
        </>
      )}
      <ListingTileBadges listing={listing} isBuyerVasPremiumBadgeEnabled={isBuyerVasPremiumBadgeEnabled} />
    </View>
  );
};
