import { View } from 'react-native';
import type { UserTypeBadgeRecord } from '@/features/listing-media/getUserTypeBadge';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { IdVerifiedBadge } from './IdVerifiedBadge';
import type { ListingCard } from './ListingCard';
import { ListingTileLocation } from './ListingTileLocation';

type Props = { listing: ListingCard; userTypeBadges: readonly UserTypeBadgeRecord[] };

/** Whom the listing is from, and where. */
export const ListingTileSeller = ({ listing, userTypeBadges }: Props) => {
  const { isUserIdentityVerified, sellerReviewsAverageRating, isTransportAllowed } = listing.user ?? {};
  const hasUpperRow = userTypeBadges.length > 0 || isUserIdentityVerified || sellerReviewsAverageRating;
  return (
    <View className="gap-100">
      {hasUpperRow ? (
        <View className="min-h-[20px] flex-row items-center justify-between gap-250">
          <View className="shrink flex-row items-center gap-200">
            {userTypeBadges.map(({ key, title }) => (
              <TextPCaptionSemiBold key={key} className="shrink text-brand" numberOfLines={1}>
                {title}
              </TextPCaptionSemiBold>
            ))}
            {isUserIdentityVerified && <IdVerifiedBadge invertedColors />}
          </View>
          {sellerReviewsAverageRating ? (
            <View className="flex-row items-center gap-100">
              <BaseIcon name="StarFilled" style={{ fontSize: 16, color: colors['color-brand-value'] }} />
              <TextH6SemiBold>{sellerReviewsAverageRating.toFixed(1)}</TextH6SemiBold>
            </View>
          ) : null}
        </View>
      ) : null}
      <View className="flex-row items-center justify-between gap-250">
        <ListingTileLocation listing={listing} withIcon />
        {isTransportAllowed && (
          <View className="flex-row items-center gap-100">
            <BaseIcon name="Delivery" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
            <TextPStandard className="text-content-secondary">
              {t('listingTile:details.transport')}
            </TextPStandard>
          </View>
        )}
      </View>
    </View>
  );
};
