import { View } from 'react-native';
import { IdVerificationBanner, onHeaderBackground } from '@/features/id-verification/IdVerificationBanner';
import { SortPicker } from '@/features/listings/SortPicker';
import { ListHeaderBackground } from '@/mobile-ui-library/ListHeaderBackground';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import type { ListingsSort } from '@/shared-common/enums/ListingsSort';
import { listingsSortOptions } from '@/shared-frontend/search/listingsSort';
import { t } from '@/translations/i18n';

type Props = { sort: ListingsSort; onSortChange: (sort: ListingsSort) => void };

export const FavoriteAdvertsListHeader = ({ sort, onSortChange }: Props) => (
  <>
    <IdVerificationBanner containerStyle={onHeaderBackground} />
    <ListHeaderBackground />
    <View className="mb-300 gap-300 bg-surface-primary p-300">
      <TextH2PalmBig role="heading">{t('myAccount:favoriteAdverts.header')}</TextH2PalmBig>
      <View className="h-px bg-border-secondary" />
      <SortPicker options={listingsSortOptions} sort={sort} onSortChange={onSortChange} />
    </View>
  </>
);
