/*
 * Loads the member's reservations and marks whether there are any. The service uses another body
 * shape for a member without stays, which is swapped for a fixed empty result, so callers can read
 * reservations.all either way. Errors are logged and thrown on.
 */
import type { AxiosRequestConfig } from 'axios';

import { isRecord } from '@/content/records';

import { isZorServiceErrorResponse } from '../errors';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';
import type { MemberReservationsBody, MemberReservationsResponse, NoReservationsBody } from '../reservations/types';

export const getMemberReservationsEndpoint = '/ZORServices/loyalty/V4/member/reservations';

export type MemberReservations = MemberReservationsBody & { hasReservations: boolean };

/**
 * The same object goes to each caller without stays, so it must not be changed in place.
 */
const noReservations = {
  hasReservations: false,
  zonRewardsNumber: '',
  channel: 'responsive',
  property: {},
  reservations: { all: [] },
};

/** The app calls `loyaltyService.getMemberReservations`. */
export async function getMemberReservations(
  params: { dateFrom?: string; dateTo?: string } = {},
  options?: AxiosRequestConfig,
): Promise<MemberReservations> {
  const config = { ...options, params };
  try {
    const { data } = await apiClient.get<MemberReservationsResponse>(getMemberReservationsEndpoint, config);
    // Refusals come with a success status too, and would otherwise be spread into the result as if
    // they were reservations.
    if (isZorServiceErrorResponse(data)) throw new Error(data.ErrorMessage);
    return isBodyWithoutReservations(data.body) ? noReservations : { ...data.body, hasReservations: true };
  } catch (failure) {
    logFailure('Error fetching member reservations:', failure);
    throw failure;
  }
}

/**
 * All three conditions are needed: a body with entries in data, or without the success key, is
 * treated as one with reservations.
 */
export const isBodyWithoutReservations = (body: unknown): body is NoReservationsBody =>
  isRecord(body) && 'success' in body && Array.isArray(body.data) && body.data.length === 0;
