/*
 * Lays a card's marks over its picture: the early access badge alone, or one mark on the left and
 * perhaps the pet's status on the right. A boost takes the place of the package on the left, so a
 * boosted Advanced listing shows the boost and no package.
 */
import { View } from 'react-native';
import { ListingBoostedBadge } from '@/features/listing-media/ListingBoostedBadge';
import { shouldDisplayPetStatusBadge } from '../getPetStatusBadge';
import type { ListingCard } from '../ListingCard';
import { PetStatusBadge } from '../PetStatusBadge';
import { BuyerVasPremiumBadge } from './BuyerVasPremiumBadge';
import { ListingTilePackageBadge } from './ListingTilePackageBadge';

type Props = { listing: ListingCard; isBuyerVasPremiumBadgeEnabled: boolean };

// The left corner belongs to what was paid for.
const rightCorner = { top: 8, right: 8, bottom: 'auto', left: 'auto' } as const;

/** What marks a listing out, over its picture. Early access for premium members hides all else. */
export const ListingTileBadges = ({ listing, isBuyerVasPremiumBadgeEnabled }: Props) => {
  if (isBuyerVasPremiumBadgeEnabled) return <BuyerVasPremiumBadge />;
  // Not every kind of ListingCard declares petStatus, hence the `in` check; without a status the
  // right corner stays empty.
  const petStatus = 'petStatus' in listing ? listing.petStatus : undefined;
  return (
    <View pointerEvents="none" className="absolute inset-x-0 top-0 z-10">
      {listing.isBoosted ? (
        <View className="absolute top-200 left-200">
          <ListingBoostedBadge isOnCard />
        </View>
      ) : (
        <ListingTilePackageBadge listingPackage={listing.listingPackage} />
      )}
      {petStatus && shouldDisplayPetStatusBadge(petStatus) && (
        <PetStatusBadge status={petStatus} containerStyle={rightCorner} />
      )}
    </View>
  );
};
