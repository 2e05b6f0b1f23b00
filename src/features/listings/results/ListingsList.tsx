import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, View, type ViewToken } from 'react-native';
import { getListingIdentifier, type ListingRecord } from '@/features/listing-tile/ListingRecord';
import { ListingTile } from '@/features/listing-tile/ListingTile';
import { BaseRefreshControl } from '@/mobile-ui-library/base/BaseRefreshControl';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { ListingsFeedsType } from '@/shared-frontend/search/listingsFeeds';
import { ListingsListFeedTitle } from './ListingsListFeedTitle';
import { makeRowLayout } from './makeRowLayout';
import type { ResultRow } from './resultRows';
import { useVideoAutoplaySettings } from './useVideoAutoplaySettings';

type Props = {
  ref: RefObject<FlatList<ResultRow> | null>;
  rows: ResultRow[];
  /** By listing, which of its videos may play by itself. */
  listingsVideoAutoplayConfig: Record<string, number>;
  onPress: (listing: ListingRecord) => void;
  header: ReactElement;
  footer: ReactElement;
  empty: ReactElement;
  refreshing: boolean;
  onRefresh: () => void;
};

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 100, waitForInteraction: false };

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
  const [viewedKey, setViewedKey] = useState<string>();
  const [layout] = useState(makeRowLayout);
  const isAutoPlayDisabledByDeviceSettings = useVideoAutoplaySettings();
  const firstId = rows[0]?.listing.id ?? '';

  const isFocused = useIsFocused();
  const resultsId = rows.map(({ key }) => key).join();
  const shownId = useRef(resultsId);
  useLayoutEffect(() => {
    // A browser scrolls nothing that is out of sight, as the list is while filters are chosen.
    if (!isFocused) return;
    // Other results begin at their top. The first ones are there already, and a browser would measure the page.
    if (shownId.current && shownId.current !== resultsId)
      ref.current?.scrollToOffset({ offset: 0, animated: false });
    shownId.current = resultsId;
  }, [ref, resultsId, isFocused]);

  return (
    <FlatList
      ref={ref}
      data={rows}
      extraData={viewedKey}
      // Other results get cards of their own; the header stays, with the chips where they were moved to.
      keyExtractor={({ key }) => `${firstId} ${key}`}
      getItemLayout={layout.getItemLayout}
      renderItem={({ item }) => {
        const { key, listing, isLastBoosted } = item;
        const autoplayVideoIndex = listingsVideoAutoplayConfig[getListingIdentifier(listing)];
        return (
          <View className="px-300 pb-300" onLayout={(event) => layout.keepRow(item, event)}>
            <ListingTile
              listing={listing}
              source={ListingOstrellSource.All}
              onPress={() => onPress(listing)}
              shouldShowPackagePerks
              shouldAutoplayVideo={autoplayVideoIndex !== undefined}
              autoplayVideoIndex={autoplayVideoIndex}
              isOutOfViewport={key !== viewedKey}
              isAutoPlayDisabledByDeviceSettings={isAutoPlayDisabledByDeviceSettings}
            />
            {isLastBoosted && (
              <View className="-mb-300 pt-300">
                <ListingsListFeedTitle type={ListingsFeedsType.All} />
              </View>
            )}
          </View>
        );
      }}
      ListHeaderComponent={<View onLayout={layout.keepHeader}>{header}</View>}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      refreshControl={<BaseRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      onViewableItemsChanged={({ viewableItems: [first] }: { viewableItems: ViewToken<ResultRow>[] }) => {
        if (first) setViewedKey(first.item.key);
      }}
      viewabilityConfig={viewability}
      windowSize={5}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={100}
      removeClippedSubviews
      // The last card can be scrolled clear of the round button.
      contentContainerStyle={{ paddingBottom: 96 }}
    />
  );
};
