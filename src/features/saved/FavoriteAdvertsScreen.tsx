import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { getListingIdentifier, type ListingCard } from '@/features/listing-tile/ListingCard';
import { ListingTile } from '@/features/listing-tile/ListingTile';
import { BaseRefreshControl } from '@/mobile-ui-library/base/BaseRefreshControl';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { Pagination } from '@/mobile-ui-library/pagination/Pagination';
import { useAuth } from '@/services/session/useAuth';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { FavoriteAdvertsListHeader } from './FavoriteAdvertsListHeader';
import { useFavoriteAdvertsList } from './useFavoriteAdvertsList';

const FavoriteAdvertsList = () => {
  const list = useRef<FlatList<ListingCard>>(null);
  const { listings, loading, failure, page, totalPages, sort, refetching, ...actions } =
    useFavoriteAdvertsList();

  const changePage = (next: number) => {
    actions.onPageChange(next);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  const pages = <Pagination page={page} totalPages={totalPages} onPageChange={changePage} />;

  return (
    <View className="flex-1 bg-surface-background">
      <FlatList
        ref={list}
        data={listings}
        keyExtractor={getListingIdentifier}
        renderItem={({ item }) => (
          <>
            <View className="px-300 pb-300">
              <ListingTile
                listing={item}
                source={ListingOstrellSource.Favourites}
                onPress={() => actions.handleListingPress(item)}
              />
            </View>
            {/* As the list's footer they would stand below the first cards, and jump away from under the thumb. */}
            {item === listings.at(-1) && pages}
          </>
        )}
        ListHeaderComponent={<FavoriteAdvertsListHeader sort={sort} onSortChange={actions.onSortChange} />}
        ListEmptyComponent={
          loading ? null : failure ? (
            <LoadFailed failure={failure} isRetrying={refetching} onRetry={actions.refetch} />
          ) : (
            <NotFound style={styles.empty} />
          )
        }
        ListFooterComponent={!listings.length && failure ? pages : null}
        refreshControl={
          // "Try again" shows by itself that it is at work.
          <BaseRefreshControl refreshing={refetching && !failure} onRefresh={actions.refetch} />
        }
        initialNumToRender={3}
        windowSize={5}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: 24 }}
      />
      {loading && <BusyVeil />}
    </View>
  );
};

// In the middle of what the head leaves free.
const styles = StyleSheet.create({ empty: { height: 'auto', flexGrow: 1 } });

/** What a signed-in person has given a heart. Made anew for the next person: a list keeps what it has shown. */
export const FavoriteAdvertsScreen = () => (useAuth().isAuthorized ? <FavoriteAdvertsList /> : null);
