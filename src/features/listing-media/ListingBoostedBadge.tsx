import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

/** Marks an advert whose seller has paid for a better place: over its own pictures, and larger over a card's. */
export const ListingBoostedBadge = ({ isOnCard = false }: { isOnCard?: boolean }) =>
  isOnCard ? (
    <View className="flex-row items-center gap-100 self-start rounded-[4px] bg-action-secondary px-200 py-100">
      <BaseIcon name="Boost" style={{ fontSize: 16, color: colors['color-content-primary'] }} />
      <TextH6SemiBold>{t('listingTile:boostBadge')}</TextH6SemiBold>
    </View>
  ) : (
    <View className="mr-100 flex-row items-center gap-50 self-start rounded-[4px] bg-yellow-500 px-100">
      <BaseIcon name="Boost" style={{ fontSize: 12, color: colors.black }} />
      <TextPCaptionSemiBold className="text-[10px] leading-[20px] text-black uppercase">
        {t('myAccount:boostedBadgeLabel')}
      </TextPCaptionSemiBold>
    </View>
  );
