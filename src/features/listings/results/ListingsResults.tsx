import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { View } from 'react-native';
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { listingNavigate } from '@/features/listing-tile/listingNavigate';
import { LiveRegion } from '@/mobile-ui-library/LiveRegion';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { Pagination } from '@/mobile-ui-library/pagination/Pagination';
import { TextH5Regular } from '@/mobile-ui-library/text/TextH5Regular';
import { ListingsFeedsType } from '@/shared-frontend/search/listingsFeeds';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { useListingsTracking } from '../analytics/useListingsTracking';
import { ListingsEmptyComponent } from '../empty-results/ListingsEmptyComponent';
import { ListingsHeader } from '../header/ListingsHeader';
import { useListingsMetadata } from '../header/useListingsMetadata';
import { ListingsQuickFilters } from '../quick-filters/ListingsQuickFilters';
import { SaveSearchModal } from '../SaveSearchModal';
import { SaveSearchFab } from '../save-search/SaveSearchFab';
import type { useListingsSearch } from '../search/useListingsSearch';
import { useSaveSearchButton } from '../useSaveSearchButton';
import { ListingCardSkeleton } from './ListingCardSkeleton';
import { ListingsList } from './ListingsList';
import { ListingsListFeedTitle } from './ListingsListFeedTitle';
import { makeResultRows, type ResultRow } from './resultRows';
import { useShownWithCards } from './useShownWithCards';

/** One page of results, under all that changes the search. */
export const Listings = ({
  boostedListings,
  listings,
  loading,
  error,
  totalPages,
  totalItems,
  refetch,
  refetching,
  experiments,
  listingsVideoAutoplayConfig,
}: ReturnType<typeof useListingsSearch>) => {
  const navigation = useNavigation();
  const list = useRef<FlashListRef<ResultRow>>(null);
  const { filters, sort, page, setPage } = useListingsSearchCriteria();
  const { saveSearch, saveSearchModal } = useSaveSearchButton();
  const { activeFiltersCount, filteredText } = useListingsMetadata({ filters, totalItems, loading, error });
  const results = { boostedListings, listings, totalItems, experiments };
  useListingsTracking({ filters, sort, page, loading, error, ...results });
  const rows = makeResultRows(boostedListings, listings);
  const isListShown = useShownWithCards(loading);

  const open = (listing: ListingCard) =>
    listingNavigate({
      listing,
      navigateFunction: navigation.navigate,
      options: { keyword: filters.keyword },
    });

  const changePage = (next: number) => {
    setPage(next);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <View className="flex-1 bg-surface-background">
      <ListingsHeader appliedFiltersCount={activeFiltersCount} />
      {isListShown && (
        <View className="flex-1">
          <ListingsList
            ref={list}
            rows={rows}
            listingsVideoAutoplayConfig={listingsVideoAutoplayConfig}
            onPress={open}
            header={
              <>
                <ListingsQuickFilters />
                <View className="px-300 pt-250">
                  {/* Who can't see the cards change hears what was found. */}
                  <LiveRegion>
                    <TextH5Regular className="text-content-secondary">{filteredText}</TextH5Regular>
                  </LiveRegion>
                  <ListingsListFeedTitle
                    type={boostedListings.length ? ListingsFeedsType.Boosted : ListingsFeedsType.All}
                  />
                </View>
              </>
            }
            footer={
              // Of a page that failed only the way back is known.
              <Pagination page={page} totalPages={error ? page : totalPages} onPageChange={changePage} />
            }
            empty={
              loading ? (
                <View className="px-300">
                  <ListingCardSkeleton />
                </View>
              ) : (
                <ListingsEmptyComponent
                  loading={loading}
                  error={error}
                  refreshing={refetching}
                  onRefresh={refetch}
                  onSaveSearchPress={saveSearch}
                />
              )
            }
            // "Try again" shows by itself that it is at work.
            refreshing={refetching && !error}
            onRefresh={refetch}
          />
          <View pointerEvents="box-none" className="absolute inset-0 z-10">
            <SaveSearchFab onPress={saveSearch} />
          </View>
          {loading && <BusyVeil />}
        </View>
      )}
      <SaveSearchModal {...saveSearchModal} />
    </View>
  );
};
