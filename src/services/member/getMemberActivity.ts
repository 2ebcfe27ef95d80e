/*
 * Fetches one page of a member's activity and maps it to display items. A refusal inside a
 * successful answer is thrown as a service error before anything is mapped. To read on, the caller
 * passes the returned nextCursor back as cursor.
 */
import type { AxiosRequestConfig } from 'axios';

import { buildServiceError, getZorServiceErrorMessage, isZorServiceErrorResponse } from '../errors';
import { apiClient } from '../http/registry';

import { type ActivityItem, mapTransaction } from './activityItems';
import type { MemberActivityResponse } from './types';

export const getMemberActivityEndpoint = '/ZORServices/loyalty/V4/member/activity';

/** No filter by type. */
export const ACTIVITY_TYPE_ALL = 'all';
export const DEFAULT_DATE_RANGE = 'last90days';

interface ActivityParams {
  memberIdentifier: string;
  activityType?: string;
  dateFrom?: string;
  dateTo?: string;
  /** Where the previous answer ended. */
  cursor?: string;
}

export interface MemberActivityResult {
  hasActivity: boolean;
  activityItems: ActivityItem[];
  nextCursor?: string;
}

/** The app calls `loyaltyService.getMemberActivity`. */
export async function getMemberActivity(
  { memberIdentifier, activityType, dateFrom, dateTo, cursor }: ActivityParams,
  options?: AxiosRequestConfig,
): Promise<MemberActivityResult> {
  // 'all' exists only on the app's side. It becomes undefined, and axios leaves undefined
  // parameters out of the address.
  const filter = activityType && activityType !== ACTIVITY_TYPE_ALL ? activityType : undefined;
  // The params come after the spread, so any params within options are replaced, not merged.
  const { data } = await apiClient.get<MemberActivityResponse>(getMemberActivityEndpoint, {
    ...options,
    params: { memberIdentifier, activityType: filter, dateFrom, dateTo, cursor },
  });
  if (isZorServiceErrorResponse(data)) {
    throw buildServiceError(getZorServiceErrorMessage(data) ?? 'Failed to load member activity', data);
  }
  const activityItems = (data.data ?? []).map(mapTransaction);
  const { nextCursor } = data;
  // The nextCursor key is absent when the service gives none or an empty one, which marks the last
  // page.
  return { hasActivity: activityItems.length > 0, activityItems, ...(nextCursor && { nextCursor }) };
}
