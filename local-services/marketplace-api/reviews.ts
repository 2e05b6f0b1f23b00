/*
 * Answers with one page of the reviews an account has received, sorted by rating or by date.
 * Reviews are sorted first and cut into a page afterwards, and only those on the page get the view
 * of their reviewer in place of the bare id.
 */
import {
  type QueryGetReviewsWithImagesArgs,
  SellerReviewSortField,
  SortingOrder,
} from '@/shared-common/schema.generated';
import type { Answer, Call } from './Call';
import { paged } from './paged';
import { userView } from './userView';

export const reviewAnswers = {
  getReviewsWithImages: (
    { input: { userId, pagination, sort } }: QueryGetReviewsWithImagesArgs,
    call: Call,
  ) => {
    // A copy, because sort works in place and would reorder the account's own list.
    const reviews = [...(call.world.accounts.get(userId)?.reviews ?? [])];
    const measure = sort?.field === SellerReviewSortField.Rating ? 'rating' : 'created_at';
    // Descending unless ascending is asked for, so the default is newest first.
    const direction = sort?.order === SortingOrder.Asc ? 1 : -1;
    reviews.sort((a, b) => ((a[measure] ?? 0) < (b[measure] ?? 0) ? -1 : 1) * direction);
    const { items, metadata } = paged(reviews, pagination);
    return {
      items: items.map(({ reviewerId, ...review }) => {
        const reviewer = call.world.accounts.get(reviewerId);
        return { ...review, reviewer: reviewer && userView(reviewer, call) };
      }),
      metadata,
    };
  },
} satisfies Record<string, Answer>;
