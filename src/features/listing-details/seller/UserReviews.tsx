/*
 * Shows the seller's average rating, or nothing while the review count is missing or zero.
 */
import { SellerReviewScore } from '@/mobile-ui-library/SellerReviewScore';
import type { Seller } from '../ListingRecord';

export const UserReviews = ({ user }: { user?: Seller | null }) =>
  (user?.sellerReviewsCount ?? 0) > 0 ? (
    <SellerReviewScore averageRating={user?.sellerReviewsAverageRating} />
  ) : null;
