import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { SellerReviewSortField, SortingOrder } from '@/shared-common/schema.generated';
import { useGrowingList } from '../useGrowingList';
import {
  GetSellerReviewsWithImagesDocument,
  type SellerReviewWithImageFragment,
} from '../userProfile.generated';

type Options = { userId: string; pageSize?: number; sortByRelevance?: boolean };

type SignedReview = SellerReviewWithImageFragment & {
  reviewer: NonNullable<SellerReviewWithImageFragment['reviewer']>;
};

/** A review by nobody has no name to stand under. */
const isSigned = (review: SellerReviewWithImageFragment | null): review is SignedReview =>
  Boolean(review?.reviewer?.generalInformations);

const byRelevance = { field: SellerReviewSortField.Relevance, order: SortingOrder.Desc };

/** A seller's reviews, as many pages as were asked for. */
export const useSellerReviewsWithImages = ({ userId, pageSize = 10, sortByRelevance = false }: Options) => {
  const client = useApolloClient();
  const { items, begin, retry, loading, failure, loadMore, hasMore, total } = useGrowingList(async (page) => {
    const { data } = await client.query({
      query: GetSellerReviewsWithImagesDocument,
      variables: {
        input: {
          userId,
          pagination: { page, size: pageSize },
          ...(sortByRelevance && { sort: byRelevance }),
        },
      },
    });
    const answer = data?.getReviewsWithImages;
    return answer && { ...answer, items: (answer.items ?? []).filter(isSigned) };
  });
  const start = useEffectEvent(begin);
  useEffect(() => {
    start();
  }, [userId, pageSize, sortByRelevance]);
  return { loading, failure, retry, reviews: items, loadMore, hasMore, total };
};
