import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { IdVerificationBanner } from '@/features/id-verification/IdVerificationBanner';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { Pagination } from '@/mobile-ui-library/pagination/Pagination';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { t } from '@/translations/i18n';
import { MyAccountSavedSearchesDeleteModal } from './MyAccountSavedSearchesDeleteModal';
import { MyAccountSavedSearchesListItem } from './MyAccountSavedSearchesListItem';
import type { SavedSearchFragment } from './savedSearches.generated';
import { useOpenSavedSearch } from './useOpenSavedSearch';
import { PAGE_SIZE, useSavedSearchesList } from './useSavedSearchesList';

const Header = () => (
  <>
    <IdVerificationBanner />
    <View className="mb-300 border-border-secondary border-b bg-surface-primary px-300 py-[20px]">
      <TextH2PalmBig role="heading">{t('myAccount:savedSearches.header')}</TextH2PalmBig>
    </View>
  </>
);

/** The searches that a person keeps, to run them again or to hear of new adverts. */
export const MyAccountSavedSearches = () => {
  const list = useRef<FlatList<SavedSearchFragment>>(null);
  const [toBeDeleted, setToBeDeleted] = useState<SavedSearchFragment>();
  const { searches, loading, failure, page, totalPages, refetch, refetching, ...actions } =
    useSavedSearchesList();
  const showSearch = useOpenSavedSearch();

  const changePage = (next: number) => {
    actions.onPageChange(next);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  return (
    <View className="flex-1 bg-surface-background">
      <FlatList
        ref={list}
        data={searches}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <MyAccountSavedSearchesListItem
            search={item}
            onNotificationChange={actions.onNotificationChange}
            onRemove={({ savedSearch }) => setToBeDeleted(savedSearch)}
            onShow={showSearch}
          />
        )}
        ListHeaderComponent={Header}
        ListEmptyComponent={
          loading ? null : failure ? (
            <LoadFailed failure={failure} isRetrying={refetching} onRetry={refetch} />
          ) : (
            <NotFound style={styles.empty} />
          )
        }
        ListFooterComponent={<Pagination page={page} totalPages={totalPages} onPageChange={changePage} />}
        // Else the pages stand below the first ten rows for a moment, and jump away from under the thumb.
        initialNumToRender={PAGE_SIZE}
        contentContainerStyle={styles.list}
      />
      {loading && <BusyVeil />}
      {toBeDeleted && (
        <MyAccountSavedSearchesDeleteModal
          savedSearch={toBeDeleted}
          refetch={refetch}
          // A slow deletion ends when the question may be about another one.
          close={() => setToBeDeleted((held) => (held === toBeDeleted ? undefined : held))}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 24 },
  // In the middle of what the head leaves free.
  empty: { height: 'auto', flexGrow: 1 },
});
