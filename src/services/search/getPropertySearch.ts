import type { AxiosRequestConfig } from 'axios';

import { SupportedLanguages } from '../http/constants';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { assertAnswered } from './assertAnswered';
import type { PropertySearchRequest, PropertySearchResponse } from './types';

export const getPropertySearchEndpoint = '/TQRServices/services/search/property/search';

/** Everything that the search index knows of one hotel. */
export async function getPropertySearch(
  {
    propertyId,
    language,
    channelId,
    isAmenitiesNeeded,
    isOverviewNeeded,
    isRoomAmenitiesNeeded,
  }: PropertySearchRequest,
  options?: AxiosRequestConfig,
): Promise<PropertySearchResponse> {
  const params = {
    propertyId,
    language: (language || SupportedLanguages.EN_US).toLowerCase(),
    channelId,
    isAmenitiesNeeded,
    isOverviewNeeded,
    isRoomAmenitiesNeeded,
  };
  try {
    const { data } = await apiClient.get<PropertySearchResponse>(getPropertySearchEndpoint, { ...options, params });
    return assertAnswered(data);
  } catch (failure) {
    logFailure('Error fetching the property:', failure);
    throw failure;
  }
}
