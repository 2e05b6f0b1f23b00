import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { type ListingsFeedsType, listingsFeeds } from '@/shared-frontend/search/listingsFeeds';
import { t } from '@/translations/i18n';

const Line = () => <View className="h-px flex-1 bg-grey-300 opacity-60" />;

export const ListingsListFeedTitle = ({ type }: { type: ListingsFeedsType }) => (
  <View className="flex-row items-center gap-250 py-250">
    <Line />
    <TextPCaptionSemiBold role="heading" className="uppercase tracking-[2px] text-content-secondary">
      {t(listingsFeeds[type])}
    </TextPCaptionSemiBold>
    <Line />
  </View>
);
