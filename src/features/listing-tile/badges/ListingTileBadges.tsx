import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { shouldDisplayPetStatusBadge } from '../getPetStatusBadge';
import type { ListingCard } from '../ListingCard';
import { PetStatusBadge } from '../PetStatusBadge';
import { BuyerVasPremiumBadge } from './BuyerVasPremiumBadge';
import { ListingTilePackageBadge } from './ListingTilePackageBadge';
import { TileBadge } from './TileBadge';

type Props = { listing: ListingCard; isBuyerVasPremiumBadgeEnabled: boolean };

// The left corner belongs to what was paid for.
const rightCorner = { top: 8, right: 8, bottom: 'auto', left: 'auto' } as const;

/** What marks a listing out, over its picture. Early access for premium members hides all else. */
export const ListingTileBadges = ({ listing, isBuyerVasPremiumBadgeEnabled }: Props) => {
  if (isBuyerVasPremiumBadgeEnabled) return <BuyerVasPremiumBadge />;
  const petStatus = 'petStatus' in listing ? listing.petStatus : undefined;
  return (
    <View pointerEvents="none" className="absolute inset-x-0 top-0 z-10">
      {listing.isBoosted ? (
        <TileBadge className="bg-action-secondary">
          <BaseIcon name="Boost" style={{ fontSize: 16, color: colors['color-content-primary'] }} />
          <TextH6SemiBold>{t('listingTile:boostBadge')}</TextH6SemiBold>
        </TileBadge>
      ) : (
        <ListingTilePackageBadge listingPackage={listing.listingPackage} />
      )}
      {petStatus && shouldDisplayPetStatusBadge(petStatus) && (
        <PetStatusBadge status={petStatus} containerStyle={rightCorner} />
      )}
    </View>
  );
};
