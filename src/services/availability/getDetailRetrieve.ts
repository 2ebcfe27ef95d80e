import type { AxiosRequestConfig } from 'axios';

import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { assertSystemUp } from './assertSystemUp';
import { buildDetailParams } from './availabilityParams';
import type { DetailRetrieveResponse, DetailRetrieveSearchCriteria, RoomStay } from './types';

export const detailRetrieveEndpoint = '/ZORServices/hotel/availability/detailRetrieve';

/** One hotel's rooms with their rates; none when the service finds fault with what was asked. */
export async function getDetailRetrieve(
  criteria: DetailRetrieveSearchCriteria,
  options?: AxiosRequestConfig,
): Promise<RoomStay[] | undefined> {
  const params = buildDetailParams(criteria);
  try {
    const { data } = await apiClient.get<DetailRetrieveResponse>(detailRetrieveEndpoint, { ...options, params });
    return readRoomStays(data, criteria.hotelCode);
  } catch (failure) {
    logFailure('Error fetching room details:', failure);
    throw failure;
  }
}

/** The service reports all its errors with a success status too. Only one of its own is trouble, not a lack of rooms. */
export function readRoomStays(answer: DetailRetrieveResponse, hotelCode: string): RoomStay[] | undefined {
  assertSystemUp(answer);
  const { Status, roomStays } = answer;
  if (Status !== 'Error') return roomStays;
  console.warn(`detailRetrieve returned Status 'Error' for hotelCode ${hotelCode}; resolving with no room stays`);
  return roomStays ?? [];
}
