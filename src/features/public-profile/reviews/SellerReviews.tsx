import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { SellerReviewScore } from '@/mobile-ui-library/SellerReviewScore';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { AllReviewsModal } from './AllReviewsModal';
import { REVIEWS_ON_PROFILE } from './reviewsPerPage';
import { SellerReviewItem } from './SellerReviewItem';
import { useAllReviewsModal } from './useAllReviewsModal';
import { useSellerReviewsWithImages } from './useSellerReviewsWithImages';

export const SellerReviews = ({ user }: { user: ProfileUser }) => {
  const count = user.sellerReviewsCount ?? 0;
  const { reviews, loading, failure, retry, hasMore } = useSellerReviewsWithImages({
    userId: user.id,
    pageSize: REVIEWS_ON_PROFILE,
    sortByRelevance: true,
  });
  const { isVisible, user: shownUser, showAllReviewsModal, hideAllReviewsModal } = useAllReviewsModal();

  return (
    <View testID="-seller-reviews-container" className="px-300 py-400">
      <View className="flex-row items-center justify-between gap-200">
        <TextH3PalmMedium role="heading" className="shrink">
          {t('userDetails:tabs.reviewsWithCount', { count })}
        </TextH3PalmMedium>
        <SellerReviewScore averageRating={user.sellerReviewsAverageRating} />
      </View>
      <TextPCaption className="mt-50 text-content-secondary">
        {t('userDetails:reviewsSubheader')} {getPublicName(user)}
      </TextPCaption>
      {loading && (
        <View className="items-center pt-300">
          <Spinner size="large" colorClassName="accent-brand" />
        </View>
      )}
      {!loading && failure ? <LoadFailed failure={failure} onRetry={retry} /> : null}
      {reviews.map((review, index) => (
        <View key={review.id} className={`py-300 ${index ? 'border-t border-border-secondary' : ''}`}>
          <SellerReviewItem review={review} />
        </View>
      ))}
      {hasMore && (
        <BaseLink
          role="button"
          testID="show-all-reviews-button-bottom"
          className="self-center"
          onPress={() => showAllReviewsModal(user)}
        >
          {t('userDetails:showAllReviews')} ({count})
        </BaseLink>
      )}
      {shownUser && <AllReviewsModal visible={isVisible} user={shownUser} onClose={hideAllReviewsModal} />}
    </View>
  );
};
