/*
 * Fetches the best rates of many hotels in one GET and hands back the body as it came, its
 * `Status` unread; failures reach the caller.
 */
import type { AxiosRequestConfig } from 'axios';

import { apiClient } from '../http/registry';

import { buildSummaryParams } from './availabilityParams';
import type { SummaryRetrieveResponse, SummaryRetrieveSearchCriteria } from './types';

export const summaryRetrieveEndpoint = '/ZORServices/hotel/availability/summaryRetrieve';

/** The best rates of many hotels. */
export async function getSummaryRetrieve(
  criteria: SummaryRetrieveSearchCriteria,
  options?: AxiosRequestConfig,
): Promise<SummaryRetrieveResponse> {
  const params = buildSummaryParams(criteria);
  // `params` comes after the spread, so the criteria replace any `params` in the caller's options.
  return (await apiClient.get<SummaryRetrieveResponse>(summaryRetrieveEndpoint, { ...options, params })).data;
}
