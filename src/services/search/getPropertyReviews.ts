import type { AxiosRequestConfig } from 'axios';

import { postGraphQuery } from './postGraphQuery';
import type { PropertyReviewsRequest, PropertyReviewsResponse } from './types';

export const getPropertyReviewsEndpoint = '/TQRServices/services/search/property/reviews-service';

const queryName = 'MedalliaReviewsQuery';

const query = `query ${queryName}($searchParameters: SearchParameters) {
  version
  searchProperties(searchParameters: $searchParameters) {
    properties {
      propertyId
      brand
      pagination { totalRecords totalPages currentPage pageSize }
      reviews {
        reviewsSurveyId
        reviewsInteractionId
        reviewsGuestName
        reviewsGuestStateProvince
        reviewsGuestCountry
        reviewsGuestRewardsLevel
        reviewsGuestResponseDate
        reviewsCreatedTimestamp
        reviewsUpdatedTimestamp
        reviewsRating
        reviewsService
        reviewsCleanliness
        reviewsGuestroom
        reviewsValue
        reviewsMainComment
        reviewsMainCommentEnglishTranslation
        reviewsRapidResponseComment
        reviewsActivities
        reviewsSurveyStatus
        reviewsOptInFlag
        reviewsMemberLocation
      }
    }
  }
}`;

const headers = { 'x-apollo-operation-name': queryName, 'apollo-require-preflight': 'true' };

/** One page of a hotel's guest reviews. */
export function getPropertyReviews(
  { propertyId, brandId, sortKey, sortOrder, page, pageSize }: PropertyReviewsRequest,
  options?: AxiosRequestConfig,
): Promise<PropertyReviewsResponse> {
  const searchParameters = {
    reviewsPropertyId: propertyId,
    reviewsBrandId: brandId,
    sortBy: { sortingKey: sortKey, sortOrder },
    page,
    limit: pageSize,
  };
  return postGraphQuery(getPropertyReviewsEndpoint, { query, searchParameters, headers }, options);
}
