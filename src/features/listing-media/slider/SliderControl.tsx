import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { SellerStanding } from '@/shared-frontend/users/sellerStanding';
import { t } from '@/translations/i18n';
import { UserTypeBadge } from '../badges/UserTypeBadge';
import { ListingBoostedBadge } from '../ListingBoostedBadge';
import { SliderArrows } from '../SliderArrows';
import { MediaCounterSlider } from './MediaCounterSlider';

type Props = {
  imagesCount: number;
  activeIndex: number;
  snapToNextImage: () => void;
  snapToPreviousImage: () => void;
  onMediaPress: () => void;
  hasMultipleItems: boolean;
  shouldShowBoost?: boolean;
  shouldShowExpandButton?: boolean;
  user?: SellerStanding;
};

/** What lies over a listing's pictures: who sells, how many there are, and the way to the others. */
export const SliderControl = ({
  imagesCount,
  activeIndex,
  onMediaPress,
  shouldShowBoost,
  shouldShowExpandButton,
  user,
  ...arrows
}: Props) => (
  <>
    <MediaCounterSlider current={activeIndex} total={imagesCount} />
    <View pointerEvents="none" className="absolute top-200 left-200 flex-row gap-100">
      <UserTypeBadge user={user} />
      {shouldShowBoost && <ListingBoostedBadge />}
    </View>
    <SliderArrows {...arrows} />
    {shouldShowExpandButton && (
      <TouchableOpacity
        role="button"
        aria-label={t('common:viewAllPhotos')}
        onPress={onMediaPress}
        className="absolute top-[15px] right-[10px] z-10"
      >
        <BaseIcon name="Expand" style={{ fontSize: 24, color: colors['color-content-invert'] }} />
      </TouchableOpacity>
    )}
  </>
);
