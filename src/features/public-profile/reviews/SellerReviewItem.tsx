import { View } from 'react-native';
import { UserAvatar } from '@/mobile-ui-library/avatar/UserAvatar';
import { IconText } from '@/mobile-ui-library/IconText';
import { Rating } from '@/mobile-ui-library/Rating';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNow } from '@/platform/useNow';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { t } from '@/translations/i18n';
import type { SellerReviewWithImageFragment } from '../userProfile.generated';
import { getReviewAge } from './getReviewAge';
import { ReviewPhoto } from './ReviewPhoto';

export const SellerReviewItem = ({ review }: { review: SellerReviewWithImageFragment }) => {
  const { reviewer, rating, image } = review;
  const age = useNow((now) => getReviewAge(review, t, now));
  return (
    <View testID="review-item-wrapper" className="gap-200">
      <View className="flex-row items-center gap-250">
        <View testID="review-avatar">
          <UserAvatar size="m" profileImage={reviewer?.profileImage} />
        </View>
        <View className="flex-1">
          <TextH6SemiBold testID="reviewer-name" numberOfLines={1}>
            {getPublicName(reviewer)}
          </TextH6SemiBold>
          <View testID="review-age-container">
            <IconText icon="Time" className="gap-100">
              <TextPCaption testID="review-age" className="text-content-secondary">
                {age}
              </TextPCaption>
            </IconText>
          </View>
        </View>
        <View testID="review-rating-container" className="flex-row items-center gap-100">
          <TextH6SemiBold testID="review-rating-value">{rating}</TextH6SemiBold>
          <View testID="review-rating-stars">
            <Rating rating={rating ?? 0} />
          </View>
        </View>
      </View>
      <TextPStandard testID="review-text" className="text-content-secondary">
        {review.review}
      </TextPStandard>
      {image?.originalImage ? <ReviewPhoto src={image.originalImage} /> : null}
    </View>
  );
};
