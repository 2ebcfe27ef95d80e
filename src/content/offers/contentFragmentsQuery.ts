import { keepPreviousData, queryOptions } from '@tanstack/react-query';

import { type ContentFragmentsRequest, getContentFragments } from '@/services/contentFragments';
import { QueryKeys } from '@/store/queryKeys';

/** Texts for one component, filled with the guest's own values. Each request names the app's language by itself. */
export const getContentFragmentsQuery = (componentId: string, language: string, request: ContentFragmentsRequest) =>
  queryOptions({
    queryKey: [QueryKeys.GET_CONTENT_FRAGMENTS, componentId, language, request],
    queryFn: () => getContentFragments(request),
    retry: 2,
    placeholderData: keepPreviousData, // a message that is read must not vanish while its next words come
  });
