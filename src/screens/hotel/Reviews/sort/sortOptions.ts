import { type PropertyReviewsRequest, ReviewsSortKey, SortOrder } from '@/services/search/types';

export type ReviewsSort = Pick<PropertyReviewsRequest, 'sortKey' | 'sortOrder'>;

interface ReviewSortOption extends ReviewsSort {
  /** Ends the key of its name. */
  key: string;
}

export const newestFirst = {
  key: 'mostRecent',
  sortKey: ReviewsSortKey.REVIEW_DATE,
  sortOrder: SortOrder.DESC,
} as const;

export const sortOptions: readonly ReviewSortOption[] = [
  newestFirst,
  { key: 'ratingHighToLow', sortKey: ReviewsSortKey.RATING, sortOrder: SortOrder.DESC },
  { key: 'ratingLowToHigh', sortKey: ReviewsSortKey.RATING, sortOrder: SortOrder.ASC },
];

export const isSameSort = (one: ReviewsSort, other: ReviewsSort): boolean =>
  one.sortKey === other.sortKey && one.sortOrder === other.sortOrder;
