/*
 * Puts a seller's avatar, public name, average rating and number of reviews in a row, with a
 * tooltip about the reviews at the end. The count is a link to the seller's profile and passes
 * Reviews as the source of the visit. A seller without reviews gets no row at all.
 */
import { View } from 'react-native';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { Tooltip } from '@/mobile-ui-library/tooltip/Tooltip';
import { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { useOpenUserProfile } from './useOpenUserProfile';

/** The seller and what buyers say of them, in one line. */
export const ListingDetailsUserReviews = ({ listing: { user } }: { listing: ListingRecord }) => {
  // Has to stay above the early return, since hooks must run in the same order on every render. It
  // is therefore called even when there is no user.
  const openProfile = useOpenUserProfile(user?.id);
  // A missing user and a missing count both become 0, which hides the row.
  const count = user?.sellerReviewsCount ?? 0;
  if (count <= 0) return null;
  // The average may be missing or 0 although there are reviews, and then the star stands without a
  // number. Otherwise it has one decimal: 4 reads 4.0 and 4.67 reads 4.7.
  return (
    <View className="flex-row items-center gap-200">
      <UserAvatar size="xs" profileImage={user?.profileImage} />
      <TextH6SemiBold numberOfLines={1} className="shrink">
        {getPublicName(user)}
      </TextH6SemiBold>
      <View className="flex-row items-center gap-100">
        <BaseIcon name="StarFilled" style={{ fontSize: 16, color: colors['yellow-500'] }} />
        {user?.sellerReviewsAverageRating ? (
          <TextH6SemiBold>{user.sellerReviewsAverageRating.toFixed(1)}</TextH6SemiBold>
        ) : null}
      </View>
      <TouchableOpacity role="link" onPress={() => openProfile(UserProfileOstrellSource.Reviews)}>
        <TextPStandard className="text-content-secondary underline">
          ({t('userDetails:information.reviews.total', { count })} )
        </TextPStandard>
      </TouchableOpacity>
      <Tooltip
        title={t('userDetails:information.reviews.tooltip.title')}
        description={t('userDetails:information.reviews.tooltip.description')}
      />
    </View>
  );
};
