import { equal } from '@wry/equality';
import { memo } from 'react';
import { View } from 'react-native';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import type { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { describeFacts } from './factsForScreenReaders';
import { ListingFavoriteButton } from './ListingFavoriteButton';
import { ListingTileDetails } from './ListingTileDetails';
import { ListingTileSeller } from './ListingTileSeller';
import { ListingTileMedia, type TileMediaProps } from './media/ListingTileMedia';
import { PressableCard } from './PressableCard';
import { placeOf } from './placeOf';
import { useIsBuyerVasPremiumListing } from './useIsBuyerVasPremiumListing';
import { useListingsTile } from './useListingsTile';

type Props = TileMediaProps & {
  /** The list that the card stands in. */
  source: ListingOstrellSource;
};

const Rule = () => <View className="my-250 h-px bg-border-secondary" />;

/** The one card for a listing in every list. */
const Tile = ({ source, ...media }: Props) => {
  const { listing, onPress } = media;
  const isPremium = useIsBuyerVasPremiumListing(listing);
  const { description, highlightedAttribute, details, userTypeBadges } = useListingsTile({
    listing,
    marketplace,
  });
  const title = listing.generalInformation?.title ?? '';
  const facts = [highlightedAttribute, ...details.map(({ value }) => value), placeOf(listing)];

  return (
    <View className="overflow-hidden rounded-[8px] bg-surface-primary">
      <ListingTileMedia {...media} isBuyerVasPremiumBadgeEnabled={isPremium} />
      <View>
        <PressableCard
          role="link"
          aria-label={title}
          accessibilityValue={{ text: describeFacts(facts, t) }}
          onPress={onPress}
        >
          {/* The card itself says all of this. */}
          <View importantForAccessibility="no-hide-descendants" className="px-300 pt-250 pb-300">
            <View className="min-h-[40px] justify-center pr-[52px]">
              <TextH5SemiBold numberOfLines={1}>{title}</TextH5SemiBold>
              {typeof highlightedAttribute === 'string' && (
                <TextPCaption className="text-content-secondary" numberOfLines={1}>
                  {highlightedAttribute}
                </TextPCaption>
              )}
            </View>
            <Rule />
            <ListingTileDetails details={details} truncateText />
            {description !== '' && (
              <TextPStandard className="mt-200 text-content-secondary" numberOfLines={1}>
                {description}
              </TextPStandard>
            )}
            <Rule />
            <ListingTileSeller listing={listing} userTypeBadges={userTypeBadges} />
          </View>
        </PressableCard>
        <View className="absolute top-250 right-300">
          <ListingFavoriteButton listing={listing} ostrellSource={source} />
        </View>
      </View>
    </View>
  );
};

/** The heart looks after itself, and what a press does is the same for every drawing. */
const isSameCard = (before: Props, after: Props) => {
  const { listing, onPress: _press, onVideoStart: _start, ...rest } = before;
  const { listing: nextListing, onPress: _nextPress, onVideoStart: _nextStart, ...nextRest } = after;
  if (!equal(rest, nextRest)) return false;
  return (
    listing === nextListing ||
    equal({ ...listing, isFavorite: undefined }, { ...nextListing, isFavorite: undefined })
  );
};

// By hand: the results hand every card a new action each time that one of them comes into view.
export const ListingTile = memo(Tile, isSameCard);
