import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';

import { bookingService } from '@/services/bookingService';
import type { PropertyReviewsRequest, PropertyReviewsResponse } from '@/services/search/types';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

export interface PropertyReviewsParams extends Omit<PropertyReviewsRequest, 'page'> {
  /** The first one that is shown. */
  page?: number;
}

/** The service may answer without any of its parts. */
export const readReviewsPage = ({ data }: PropertyReviewsResponse) =>
  (data as Partial<PropertyReviewsResponse['data']> | undefined)?.searchProperties?.properties;

/** The service tells how many pages there are; one that doesn't is asked for more while its pages are full. */
export function getNextReviewsPage(answer: PropertyReviewsResponse, pageSize: number): number | undefined {
  const { pagination, reviews } = readReviewsPage(answer) ?? {};
  if (!pagination) return undefined;
  const { currentPage, totalPages } = pagination;
  const hasMore =
    typeof currentPage === 'number' && typeof totalPages === 'number'
      ? currentPage < totalPages
      : reviews !== undefined && reviews.length >= pageSize;
  return hasMore ? (currentPage ?? 1) + 1 : undefined;
}

const getPropertyReviewsQuery = ({ page: initialPage = 1, ...request }: PropertyReviewsParams) => {
  const { propertyId, brandId, pageSize, sortKey, sortOrder } = request;
  return infiniteQueryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_REVIEWS, { propertyId, brandId, pageSize, sortKey, sortOrder, initialPage }],
    queryFn: ({ pageParam }) => bookingService.getPropertyReviews({ ...request, page: pageParam }),
    initialPageParam: initialPage,
    getNextPageParam: (answer) => getNextReviewsPage(answer, pageSize),
    enabled: Boolean(propertyId && brandId),
    staleTime: 0,
    gcTime: 0,
    retry: false,
    ...failOffline,
  });
};

/** A hotel's guest reviews in one order, page by page. */
export const useGetPropertyReviews = (params: PropertyReviewsParams) =>
  useInfiniteQuery(getPropertyReviewsQuery(params));
