import type { AxiosRequestConfig } from 'axios';

import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { buildDetailParams } from './availabilityParams';
import type { DetailRetrieveResponse, DetailRetrieveSearchCriteria, RoomStay } from './types';

export const detailRetrieveEndpoint = '/ZORServices/hotel/availability/detailRetrieve';

/** One hotel's rooms with their rates; none when the service reports an error for the hotel. */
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

export function readRoomStays(
  { Status, roomStays }: DetailRetrieveResponse,
  hotelCode: string,
): RoomStay[] | undefined {
  if (Status !== 'Error') return roomStays;
  console.warn(`detailRetrieve returned Status 'Error' for hotelCode ${hotelCode}; resolving with no room stays`);
  return roomStays ?? [];
}
