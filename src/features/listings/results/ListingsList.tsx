import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { getListingIdentifier, type ListingCard } from '@/features/listing-tile/ListingCard';
import { ListingTile } from '@/features/listing-tile/ListingTile';
import { BaseRefreshControl } from '@/mobile-ui-library/base/BaseRefreshControl';
import { afterNextFrame } from '@/platform/afterNextFrame';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { ListingsFeedsType } from '@/shared-frontend/search/listingsFeeds';
import { ListingsListFeedTitle } from './ListingsListFeedTitle';
import type { ResultRow } from './resultRows';
import { useIsHeld } from './useIsHeld';
import { useVideoAutoplaySettings } from './useVideoAutoplaySettings';
import { useViewedCard } from './useViewedCard';

type Props = {
  ref: RefObject<FlashListRef<ResultRow> | null>;
  rows: ResultRow[];
  /** By listing, which of its videos may play by itself. */
  listingsVideoAutoplayConfig: Record<string, number>;
  onPress: (listing: ListingCard) => void;
  header: ReactElement;
  footer: ReactElement;
  empty: ReactElement;
  refreshing: boolean;
  onRefresh: () => void;
};

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 100, waitForInteraction: false };
const overrides = { initialDrawBatchSize: 1 };

/** The cards. Only the topmost one in view may play its film. */
export const ListingsList = ({
  ref,
  rows,
  listingsVideoAutoplayConfig,
  onPress,
  header,
  footer,
  empty,
  refreshing,
  onRefresh,
}: Props) => {
  const isAutoPlayDisabledByDeviceSettings = useVideoAutoplaySettings();

  const isFocused = useIsFocused();
  const resultsId = rows.map(({ key }) => key).join();
  // New results begin with one card, which is soon on the screen; the others follow. No transition: the list can't
  // be interrupted while it draws.
  const [drawnId, setDrawnId] = useState<string>();
  const isWhole = drawnId === resultsId;
  const { viewedKey, startFilm, onViewableItemsChanged } = useViewedCard(rows, isWhole);
  const [first] = rows;
  // The list measures itself for as long as a card takes. The app's very first one doesn't wait for that, and the list
  // waits for a press on it.
  const isFirstAlone = drawnId === undefined && first !== undefined;
  const { isHeld, holding } = useIsHeld();
  const isPressed = isFirstAlone && isHeld;
  useEffect(
    () => (isPressed ? undefined : afterNextFrame(() => setDrawnId(resultsId))),
    [resultsId, isPressed],
  );
  const shownId = useRef(resultsId);
  useLayoutEffect(() => {
    // A browser scrolls nothing that is out of sight, as the list is while filters are chosen.
    if (!isFocused) return;
    // Other results begin at their top. The first ones are there already, and a browser would measure the page.
    if (shownId.current && shownId.current !== resultsId)
      ref.current?.scrollToOffset({ offset: 0, animated: false });
    shownId.current = resultsId;
  }, [ref, resultsId, isFocused]);

  const drawRow = ({ key, listing, isLastBoosted }: ResultRow, viewed?: string) => {
    const autoplayVideoIndex = listingsVideoAutoplayConfig[getListingIdentifier(listing)];
    return (
      <View className="px-300 pb-300">
        <ListingTile
          listing={listing}
          source={ListingOstrellSource.All}
          onPress={() => onPress(listing)}
          shouldShowPackagePerks
          shouldAutoplayVideo={autoplayVideoIndex !== undefined}
          autoplayVideoIndex={autoplayVideoIndex}
          // Without a film it makes no difference, and the card needn't be drawn again.
          isOutOfViewport={!listing.videosCount || key !== viewed}
          isAutoPlayDisabledByDeviceSettings={isAutoPlayDisabledByDeviceSettings}
          onVideoStart={() => startFilm(key)}
        />
        {isLastBoosted && (
          <View className="-mb-300 pt-300">
            <ListingsListFeedTitle type={ListingsFeedsType.All} />
          </View>
        )}
      </View>
    );
  };

  if (isFirstAlone) {
    return (
      <View className="flex-1" {...holding}>
        <ScrollView>
          {header}
          {drawRow(first)}
        </ScrollView>
      </View>
    );
  }

  return (
    <FlashList
      ref={ref}
      data={isWhole ? rows : rows.slice(0, 1)}
      extraData={viewedKey}
      keyExtractor={({ key }) => key}
      renderItem={({ item, extraData }) => drawRow(item, extraData)}
      ListHeaderComponent={header}
      // It would show below the first card for a moment.
      ListFooterComponent={isWhole ? footer : undefined}
      ListEmptyComponent={empty}
      refreshControl={<BaseRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={viewability}
      drawDistance={400}
      overrideProps={overrides}
      maintainVisibleContentPosition={{ disabled: true }}
      // The last card can be scrolled clear of the round button.
      contentContainerStyle={{ paddingBottom: 96 }}
    />
  );
};
