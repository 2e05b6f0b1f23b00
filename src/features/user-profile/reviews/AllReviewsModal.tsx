import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, ScrollView, View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { SellerReviewItem } from './SellerReviewItem';
import { useSellerReviewsWithImages } from './useSellerReviewsWithImages';

const PAGE_SIZE = 5;
/** From here on the end counts as reached. */
const REACH = 60;

type Props = { visible: boolean; user: ProfileUser; onClose: () => void };

/** All reviews of a seller. More come when the last ones are in sight. */
export const AllReviewsModal = ({ visible, user, onClose }: Props) => {
  const { reviews, loading, failure, retry, loadMore } = useSellerReviewsWithImages({
    userId: user.id,
    pageSize: PAGE_SIZE,
  });
  const loadAtEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - REACH) loadMore();
  };
  // A browser doesn't tell when a drag or a fling has ended.
  const onEnd =
    Platform.OS === 'web'
      ? { onScroll: loadAtEnd, scrollEventThrottle: 100 }
      : { onScrollEndDrag: loadAtEnd, onMomentumScrollEnd: loadAtEnd };

  return (
    <BaseModal
      visible={visible}
      scrollEnabled={false}
      title={t('userDetails:tabs.reviewsWithCount', { count: user.sellerReviewsCount ?? 0 })}
      onRequestClose={onClose}
    >
      <ScrollView {...onEnd} className="shrink grow-0">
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
          {!loading && !reviews.length && failure ? <LoadFailed failure={failure} onRetry={retry} /> : null}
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
