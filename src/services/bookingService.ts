import type { AxiosRequestConfig } from 'axios';

import { store } from '@/store/store';

import { getCalendarRetrieve } from './availability/getCalendarRetrieve';
import { getDetailRetrieve } from './availability/getDetailRetrieve';
import { getSummaryRetrieve } from './availability/getSummaryRetrieve';
import { getPropertyFee, getRoomImages } from './availability/propertyContent';
import type * as Availability from './availability/types';
import { isMockEnvironment } from './environments/environments';
import { apiClient } from './http/registry';
import { getMyCheckWidgetTokenEndpoint } from './member/memberLookups';
import type { WalletTokenResponse } from './member/types';
import { cancelReservation } from './reservations/cancelReservation';
import { confirmReservation } from './reservations/confirmReservation';
import { getRetrieveReservations } from './reservations/getRetrieveReservations';
import { modifyReservation } from './reservations/modifyReservation';
import type * as Reservations from './reservations/types';
import { getMultiPropertySearch } from './search/getMultiPropertySearch';
import { getPropertyReviews } from './search/getPropertyReviews';
import { getPropertySearch } from './search/getPropertySearch';
import type * as Search from './search/types';

/** Prices of many hotels and bookings take the company's backends longer than the clients' own limit. */
const SLOW_ANSWER_MS = 60_000;

const digitalWalletPath = '/content/mobile-app/mobile-app-web-views/mycheck-digital-wallet.htm';

type Mocks = typeof import('./mocks/mockServiceCalls');

/** Asks the local hotel company while its environment is selected, and the live service otherwise. */
async function choose<T>(mock: (mocks: Mocks) => Promise<T>, live: () => Promise<T>): Promise<T> {
  const isMock = isMockEnvironment(store.getState().app.environment);
  return isMock ? mock(await import('./mocks/mockServiceCalls')) : live();
}

/** Everything on the way from a search to a booked, changed or canceled stay. */
export const bookingService = {
  getSummaryRetrieve: (criteria: Availability.SummaryRetrieveSearchCriteria, options?: AxiosRequestConfig) =>
    choose(
      (mocks) => mocks.getMockSummaryRetrieve(criteria),
      () => getSummaryRetrieve(criteria, { ...options, timeout: SLOW_ANSWER_MS }),
    ),

  getDetailRetrieve: (criteria: Availability.DetailRetrieveSearchCriteria) =>
    choose(
      (mocks) => mocks.getMockDetailRetrieve(criteria),
      () => getDetailRetrieve(criteria),
    ),

  retrieveReservation: (request: Reservations.RetrieveReservationRequest) =>
    choose(
      (mocks) => mocks.mockRetrieveReservation(request),
      () => getRetrieveReservations(request),
    ),

  confirmReservation: (request: Reservations.ConfirmReservationRequest) =>
    choose(
      (mocks) => mocks.mockConfirmReservation(request),
      () => confirmReservation(request, { timeout: SLOW_ANSWER_MS }),
    ),

  modifyReservation: (request: Reservations.ModifyReservationRequest) => modifyReservation(request),

  cancelReservation: (request: Reservations.CancelReservationRequest) => cancelReservation(request),

  getPropertySearch: (request: Search.PropertySearchRequest) =>
    choose(
      (mocks) => mocks.getMockPropertySearch(request),
      () => getPropertySearch(request),
    ),

  getMultiPropertySearch: (request: Search.MultiPropertySearchRequest, options?: AxiosRequestConfig) =>
    choose(
      (mocks) => mocks.getMockMultiPropertySearch(request),
      () => getMultiPropertySearch(request, options),
    ),

  getPropertyReviews: (request: Search.PropertyReviewsRequest) =>
    choose(
      (mocks) => mocks.getMockPropertyReviews(request),
      () => getPropertyReviews(request),
    ),

  getRoomImages: (request: Availability.RoomImagesRequest) => getRoomImages(request),

  getCalendarRetrieve: (criteria: Availability.CalendarRetrieveCriteria) => getCalendarRetrieve(criteria),

  getPropertyFee: (request: Availability.PropertyFeeRequest) =>
    choose(
      (mocks) => mocks.getMockPropertyFee(request),
      () => getPropertyFee(request),
    ),

  /** The token that the digital-wallet page wants. */
  checkShijiToken: async (): Promise<WalletTokenResponse> =>
    (await apiClient.get<WalletTokenResponse>(getMyCheckWidgetTokenEndpoint)).data,

  getShijiDigitalWallet: async (): Promise<string> => (await apiClient.get<string>(digitalWalletPath)).data,
};
