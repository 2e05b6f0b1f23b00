import { View } from 'react-native';
import { Rating } from './Rating';
import { TextPStandard } from './text/TextPStandard';

type Props = { averageRating?: number | null };

/** An average with its stars; nothing while there is none. */
export const SellerReviewScore = ({ averageRating }: Props) =>
  averageRating ? (
    <View testID="seller-review-score" className="flex-row items-center gap-100">
      <TextPStandard testID="seller-review-average-rating" className="text-content-secondary">
        {averageRating.toFixed(1)}
      </TextPStandard>
      <Rating rating={averageRating} />
    </View>
  ) : null;
