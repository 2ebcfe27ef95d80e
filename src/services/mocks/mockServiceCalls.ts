import { DateUtils } from '@/content/dates/DateUtils';
import { nameRequestHeaders } from '@/platform/headers/nameRequestHeaders';

import { detailRetrieveEndpoint, readRoomStays } from '../availability/getDetailRetrieve';
import { summaryRetrieveEndpoint } from '../availability/getSummaryRetrieve';
import { getPropertyFeeEndpoint, readPropertyFee } from '../availability/propertyContent';
import type * as Availability from '../availability/types';
import type { PoliciesRequest } from '../enrollment/types';
import { getCommonHeaders } from '../http/commonHeaders';
import { assertConfirmed, confirmReservationEndpoint } from '../reservations/confirmReservation';
import { getRetrieveReservationsEndpoint } from '../reservations/getRetrieveReservations';
import type * as Reservations from '../reservations/types';
import { assertAnswered } from '../search/assertAnswered';
import { multiPropertySearchEndpoint } from '../search/getMultiPropertySearch';
import { getPropertyReviewsEndpoint } from '../search/getPropertyReviews';
import { getPropertySearchEndpoint } from '../search/getPropertySearch';
import type * as Search from '../search/types';

import { wireMockClient } from './WireMockClient';

/** These stand in for the live calls in a build made with `EXPO_PUBLIC_MOCK_CALLS=1`; see `chooseCall`. */
async function ask<T>(path: string, query?: object): Promise<T> {
  return (await wireMockClient.get<T>(path, query)).data;
}

const writeDate = (date: Date | string): string => DateUtils.formatDate(date, 'M/d/yyyy');

export async function getMockDetailRetrieve(
  criteria: Availability.DetailRetrieveSearchCriteria,
): Promise<RoomStays | undefined> {
  const { stayDateRangeStart, stayDateRangeEnd, adultCount, childCount, language, hotelCode, ...others } = criteria;
  const answer = await ask<Availability.DetailRetrieveResponse>(detailRetrieveEndpoint, {
    stayDateRangeStart: writeDate(stayDateRangeStart),
    stayDateRangeEnd: writeDate(stayDateRangeEnd),
    adultCount: adultCount || 1,
    childCount: childCount ?? 0,
    language: language || 'en-us',
    hotelCode,
    ...others,
    rateByDate: others.rateByDate && writeDate(others.rateByDate),
  });
  return readRoomStays(answer, hotelCode);
}

type RoomStays = Availability.RoomStay[];

export const getMockSummaryRetrieve = (
  criteria: Availability.SummaryRetrieveSearchCriteria,
): Promise<Availability.SummaryRetrieveResponse> => ask(summaryRetrieveEndpoint, criteria);

export const mockRetrieveReservation = (
  request: Reservations.RetrieveReservationRequest,
): Promise<Reservations.RetrieveReservationResponse> => ask(getRetrieveReservationsEndpoint, request);

/** A booking without a confirmation fails here as it does live. Only a signed-in member's session pays with points. */
export async function mockConfirmReservation(
  request: Reservations.ConfirmReservationRequest,
  orderHeaders: Record<string, string> = {},
): Promise<Reservations.ConfirmReservationResponse> {
  const headers = { ...orderHeaders, ...getCommonHeaders() };
  nameRequestHeaders(headers);
  return assertConfirmed((await wireMockClient.post<unknown>(confirmReservationEndpoint, request, { headers })).data);
}

export const getMockPropertySearch = async (
  request: Search.PropertySearchRequest,
): Promise<Search.PropertySearchResponse> => assertAnswered(await ask(getPropertySearchEndpoint, request));

export const getMockMultiPropertySearch = (
  request: Search.MultiPropertySearchRequest,
): Promise<Search.MultiPropertySearchResponse> => ask(multiPropertySearchEndpoint, request);

export const getMockPropertyReviews = async (
  request: Search.PropertyReviewsRequest,
): Promise<Search.PropertyReviewsResponse> => assertAnswered(await ask(getPropertyReviewsEndpoint, request));

export const getMockPropertyFee = async (
  request: Availability.PropertyFeeRequest,
): Promise<Availability.PropertyFeeResponse> => readPropertyFee(await ask(getPropertyFeeEndpoint(request)));

export interface MockLoginResponse {
  access_token?: string;
  refresh_token?: string;
  id_token?: string;
}

export const getMockLogin = (email: string): Promise<MockLoginResponse> => ask('/mock/login', { email });

export function getMockPolicies<T>({ language, tag, country }: PoliciesRequest): Promise<T> {
  const parts = [
    `lang=${(language || 'en-us').toLowerCase()}`,
    `tag=${tag || 'zandoro:mobile/legal/enrollment-consent'}`,
    ...(country ? [`country=${country.toLowerCase()}`] : []),
  ];
  return ask(`/graphql/execute.json/zandoro/legal-copy;${parts.join(';')};`);
}
