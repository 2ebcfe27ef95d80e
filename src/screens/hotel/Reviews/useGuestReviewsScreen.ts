import { readReviewsPage, type PropertyReviewsParams, useGetPropertyReviews } from './useGetPropertyReviews';

/** The pages that have come, as one list. */
export function useGuestReviewsScreen(params: PropertyReviewsParams) {
  const { data, fetchNextPage, refetch, isFetchNextPageError, ...query } = useGetPropertyReviews(params);
  const pages = (data?.pages ?? []).map(readReviewsPage);
  return {
    reviews: pages.flatMap((page) => page?.reviews ?? []),
    ratingCount: pages[0]?.pagination?.totalRecords,
    isLoading: query.isLoading,
    hasNextPage: query.hasNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    /** Asked twice, it is still the same request. */
    fetchNextPage: () => void fetchNextPage({ cancelRefetch: false }),
    hasNextPageFailed: isFetchNextPageError,
    hasFailed: query.isError && !data,
    refetch: () => void refetch(),
  };
}
