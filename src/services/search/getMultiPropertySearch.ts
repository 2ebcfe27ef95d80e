import type { AxiosRequestConfig } from 'axios';

import { apiClient } from '../http/registry';

import type { MultiPropertySearchRequest, MultiPropertySearchResponse } from './types';

export const multiPropertySearchEndpoint = '/TQRServices/services/search/getMultiPropertySearch';

/** The hotels around a point. */
export async function getMultiPropertySearch(
  request: MultiPropertySearchRequest,
  options?: AxiosRequestConfig,
): Promise<MultiPropertySearchResponse> {
  const path = multiPropertySearchEndpoint;
  return (await apiClient.get<MultiPropertySearchResponse>(path, { ...options, params: request })).data;
}
