import { ScrollView, View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { REVIEWS_PER_PAGE } from './reviewsPerPage';
import { SellerReviewItem } from './SellerReviewItem';
import { useEndInSight } from './useEndInSight';
import { useSellerReviewsWithImages } from './useSellerReviewsWithImages';

type Props = { visible: boolean; user: ProfileUser; onClose: () => void };

/** All reviews of a seller. More come while the last ones are in sight. */
export const AllReviewsModal = ({ visible, user, onClose }: Props) => {
  const { reviews, loading, failure, retry, loadMore } = useSellerReviewsWithImages({
    userId: user.id,
    pageSize: REVIEWS_PER_PAGE,
  });
  const endInSight = useEndInSight(() => {
    // What has failed waits for "Try again".
    if (!failure) loadMore();
  });

  return (
    <BaseModal
      visible={visible}
      scrollEnabled={false}
      title={t('userDetails:tabs.reviewsWithCount', { count: user.sellerReviewsCount ?? 0 })}
      onRequestClose={onClose}
    >
      <ScrollView {...endInSight} className="shrink grow-0">
        <View testID="all-reviews-modal-content">
          {reviews.map((review, index) => (
            <View
              key={review.id}
              testID={`review-item-${index}`}
              className={index ? 'border-t border-border-secondary py-300' : 'pb-300'}
            >
              <SellerReviewItem review={review} />
            </View>
          ))}
          {!loading && failure ? <LoadFailed failure={failure} onRetry={retry} /> : null}
          {loading && (
            <View testID="reviews-loading" className="items-center py-300">
              <Spinner size="large" colorClassName="accent-brand" />
            </View>
          )}
        </View>
      </ScrollView>
    </BaseModal>
  );
};
