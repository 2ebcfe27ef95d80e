import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import type {
  PropertyFeeAnswer,
  PropertyFeeRequest,
  PropertyFeeResponse,
  RoomImages,
  RoomImagesRequest,
  RoomImagesResponse,
} from './types';

/** Links bring hotel ids unchecked: only the colon between brand and property keeps its meaning in a path. */
export const encodePropertyId = (id: string): string => id.split(':').map(encodeURIComponent).join(':');

export const getRoomImagesEndpoint = ({ brandId, propertyId, roomIds }: RoomImagesRequest): string => {
  const rooms = roomIds.map(encodeURIComponent).join(',');
  return `/api/v1/property/${encodePropertyId(`${brandId}:${propertyId}`)}/rooms/${rooms}`;
};

export async function getRoomImages(request: RoomImagesRequest): Promise<RoomImages[]> {
  if (!request.roomIds?.length) throw new Error('roomIds array cannot be empty');
  if (!request.brandId || !request.propertyId) throw new Error('Missing required parameters: brandId or propertyId');
  const { data } = await apiClient.get<RoomImagesResponse>(getRoomImagesEndpoint(request));
  return Array.isArray(data) ? data : data.results;
}

export const getPropertyFeeEndpoint = ({ propertyId, locale }: PropertyFeeRequest): string =>
  `/api/v1/property/${encodePropertyId(propertyId)}/fee/${encodeURIComponent(locale)}`;

export function readPropertyFee(answer: PropertyFeeAnswer): PropertyFeeResponse {
  const [fee] = [answer].flat();
  return { resortFee: fee?.resortFeeToken ?? fee?.resortFee };
}

/** The hotel's fee notice. A stay can be booked without it, so a failure only means that there is none. */
export async function getPropertyFee(request: PropertyFeeRequest): Promise<PropertyFeeResponse> {
  try {
    return readPropertyFee((await apiClient.get<PropertyFeeAnswer>(getPropertyFeeEndpoint(request))).data);
  } catch (failure) {
    logFailure('Error fetching the property fee:', failure);
    return {};
  }
}
