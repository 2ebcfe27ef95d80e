/*
 * Gathers the calls of the booking flow behind one object, so that screens need not know which
 * module sends a request. Many members give `chooseCall` two functions, of which it runs one: the
 * mock when the build flag is set and the selected environment is a mock one, else the live
 * request. The others go straight to the live clients. Apart from the signed-in user and the
 * environment, both read from the store at the time of the call, nothing is kept between calls.
 */
import type { AxiosRequestConfig } from 'axios';

import { store } from '@/store/store';

import { getCalendarRetrieve } from './availability/getCalendarRetrieve';
import { getDetailRetrieve } from './availability/getDetailRetrieve';
import { getSummaryRetrieve } from './availability/getSummaryRetrieve';
import { getPropertyFee, getRoomImages } from './availability/propertyContent';
import type * as Availability from './availability/types';
import { chooseCall } from './chooseCall';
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

/**
 * Without an id the header is left out altogether: "A1" gives `{ 'X-Order-Id': 'A1' }`, while
 * undefined and an empty string both give `{}`.
 */
const nameOrder = (id: string | undefined): Record<string, string> => (id ? { 'X-Order-Id': id } : {});

const digitalWalletPath = '/content/mobile-app/mobile-app-web-views/mycheck-digital-wallet.htm';

/** Everything on the way from a search to a booked, changed or canceled stay. */
export const bookingService = {
  // The timeout follows the spread, so it wins over one in the caller's options. Those options
  // reach the live request only; the mock gets just the criteria.
  getSummaryRetrieve: (criteria: Availability.SummaryRetrieveSearchCriteria, options?: AxiosRequestConfig) =>
    chooseCall(
      (mocks) => mocks.getMockSummaryRetrieve(criteria),
      () => getSummaryRetrieve(criteria, { ...options, timeout: SLOW_ANSWER_MS }),
    ),

  // The live call resolves with an empty list when the service answers `Status` 'Error' without
  // rooms, but rejects when the request itself fails, so callers have to handle both.
  getDetailRetrieve: (criteria: Availability.DetailRetrieveSearchCriteria) =>
    chooseCall(
      (mocks) => mocks.getMockDetailRetrieve(criteria),
      () => getDetailRetrieve(criteria),
    ),

  retrieveReservation: (request: Reservations.RetrieveReservationRequest) =>
    chooseCall(
      (mocks) => mocks.mockRetrieveReservation(request),
      () => getRetrieveReservations(request),
    ),

  /** A service that knows the order's id books it once, however often it is sent. */
  confirmReservation(request: Reservations.ConfirmReservationRequest, orderId?: string) {
    const headers = nameOrder(orderId);
    // Kept as a function because calling it sends the booking: it must run once at most, and not
    // at all when the mock is chosen.
    const book = () => confirmReservation(request, { timeout: SLOW_ANSWER_MS, headers });
    // Only the live clients renew a member's session, without which points pay for nothing.
    if (store.getState().auth.user) return book();
    // The mock gets the same headers, so it sees the order's id as the live service does.
    return chooseCall((mocks) => mocks.mockConfirmReservation(request, headers), book);
  },

  // Has no mock branch: the change is sent through the live client in every build, with the
  // order's id in the same header as a new booking.
  modifyReservation: (request: Reservations.ModifyReservationRequest, orderId?: string) =>
    modifyReservation(request, { headers: nameOrder(orderId) }),

  cancelReservation: (request: Reservations.CancelReservationRequest) => cancelReservation(request),

  getPropertySearch: (request: Search.PropertySearchRequest) =>
    chooseCall(
      (mocks) => mocks.getMockPropertySearch(request),
      () => getPropertySearch(request),
    ),

  getMultiPropertySearch: (request: Search.MultiPropertySearchRequest, options?: AxiosRequestConfig) =>
    chooseCall(
      (mocks) => mocks.getMockMultiPropertySearch(request),
      () => getMultiPropertySearch(request, options),
    ),

  getPropertyReviews: (request: Search.PropertyReviewsRequest) =>
    chooseCall(
      (mocks) => mocks.getMockPropertyReviews(request),
      () => getPropertyReviews(request),
    ),

  // Rejects before anything is sent when `roomIds` is empty or the brand or property is missing.
  getRoomImages: (request: Availability.RoomImagesRequest) => getRoomImages(request),

  // Rejects with a `CalendarRetrieveApiError` when the service explains its refusal, even one sent
  // with a success status.
  getCalendarRetrieve: (criteria: Availability.CalendarRetrieveCriteria) => getCalendarRetrieve(criteria),

  // A failed live request resolves with `{}`, so a missing `resortFee` can mean either no notice
  // or no answer.
  getPropertyFee: (request: Availability.PropertyFeeRequest) =>
    chooseCall(
      (mocks) => mocks.getMockPropertyFee(request),
      () => getPropertyFee(request),
    ),

  /** The token that the digital-wallet page wants. */
  checkShijiToken: async (): Promise<WalletTokenResponse> =>
    (await apiClient.get<WalletTokenResponse>(getMyCheckWidgetTokenEndpoint)).data,

  /** Offered, not called yet. */
  getShijiDigitalWallet: async (): Promise<string> => (await apiClient.get<string>(digitalWalletPath)).data,
};
