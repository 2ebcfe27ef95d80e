/*
 * Gathers the member's requests behind one object for the app to call. Some entries delegate to
 * functions that check the answer themselves; others go through the local get and post, which
 * unwrap the body and hand it on unchecked. Before adding an entry, decide which of the two the
 * caller needs, as a refusal sent with a success status passes through get and post like any other
 * answer.
 */
import { isAxiosError } from 'axios';

import { store } from '@/store/store';

import { apiClient } from './http/registry';
import { describeFailure } from './http/logFailure';
import { getMemberActivityEndpoint } from './member/getMemberActivity';
import { getMemberProfile } from './member/getMemberProfile';
import { getMemberPromotions } from './member/getMemberPromotions';
import { getMemberReservationsEndpoint } from './member/getMemberReservations';
import { updateMemberProfileEndpoint } from './member/memberAccount';
import { getLoyaltyPhoneNumberEndpoint } from './member/memberLookups';
import { getMemberPreferences, memberPreferencesEndpoint, postFavoriteHotel } from './member/memberPreferences';
import {
  type PhoneVerificationRequest,
  type PhoneVerificationResponse,
  sendPhoneVerification,
  type ValidateOtpRequest,
  validateOtpEndpoint,
} from './member/phoneVerification';
import { assertPromotionRegisterResponse, registerPromotionEndpoint } from './member/promotionRegistration';
import type {
  FavoriteHotelRequest,
  MemberActivityResponse,
  MemberPreferencesRequest,
  MemberProfileParams,
  MemberWriteResponse,
  PromotionRegistration,
  ServiceNumberResponse,
  UpdateMemberProfileRequest,
} from './member/types';
import type { MemberReservationsResponse } from './reservations/types';

const sendMessageEndpoint = '/ZORServices/loyalty/V4/member/sendMessage';

/**
 * The status may be left out here; getServiceNumber fills it in before sending.
 */
interface ServiceNumberRequest {
  level: string;
  country: string;
  status?: string;
  language: string;
}

export interface MemberMessage {
  to: string;
  subject: string;
  body: string;
}

/**
 * Unwraps the body and nothing more. T is the caller's promise about its shape, not something
 * checked at run time.
 */
async function get<T>(path: string, params?: object): Promise<T> {
  // Without params no config is passed at all, rather than one whose params are undefined.
  return (await apiClient.get<T>(path, params && { params })).data;
}

/** Gives whatever a success status brings, a refusal of the service included: callers read the answer. */
async function post<T = MemberWriteResponse>(path: string, body: object): Promise<T> {
  return (await apiClient.post<T>(path, body)).data;
}

/** What the loyalty programme knows of the signed-in member. The request step adds the session. */
export const loyaltyService = {
  getMemberProfile: (params: MemberProfileParams) => getMemberProfile(params),

  // Without a second argument this is a read; setMemberPreferences calls the same function with a
  // search.
  getMemberPreferences: (uniqueId: string) => getMemberPreferences({ uniqueId }),

  /** Adds a recent search. */
  setMemberPreferences: (params: { uniqueId: string }, search: Record<string, unknown>): Promise<MemberWriteResponse> =>
    getMemberPreferences(params, search),

  postFavoriteHotel: (request: FavoriteHotelRequest) => postFavoriteHotel(request),

  getMemberActivity: ({ memberIdentifier }: { memberIdentifier: string }) =>
    get<MemberActivityResponse>(getMemberActivityEndpoint, { memberIdentifier }),

  updateMemberProfile: (request: UpdateMemberProfileRequest) => post(updateMemberProfileEndpoint, request),

  // Shares the endpoint with updateMemberProfile; only the optional language in the address
  // differs.
  updateMemberPreferences(request: UpdateMemberProfileRequest, language?: string): Promise<MemberWriteResponse> {
    // Lower-cased and encoded, as it is written into the path by hand: 'FR-CA' gives
    // '?language=fr-ca'. A missing or empty language gives no query.
    const query = language ? `?language=${encodeURIComponent(language.toLowerCase())}` : '';
    return post(updateMemberProfileEndpoint + query, request);
  },

  setFilterCriteria: (request: MemberPreferencesRequest) => post(memberPreferencesEndpoint, request),

  // Hands on the raw answer, without the check for a refusal and the hasReservations flag that the
  // function of the same name in the member folder adds.
  async getMemberReservations(): Promise<MemberReservationsResponse> {
    try {
      // The await is needed: a bare returned promise would reject outside this try, and the catch
      // would never see it.
      return await get<MemberReservationsResponse>(getMemberReservationsEndpoint);
    } catch (failure) {
      // Logs a described form of request failures only. Whatever the kind, the failure goes on to
      // the caller.
      if (isAxiosError(failure)) {
        console.error('💥 [loyaltyService] getMemberReservations Request failed:', describeFailure(failure));
      }
      throw failure;
    }
  },

  /** The backend offers no such operation yet. */
  async changePassword(_request: {
    memberIdentifier: string;
    currentPassword: string;
    newPassword: string;
  }): Promise<never> {
    // As the method is async, callers get a rejected promise, not an exception at the call.
    throw new Error('Change password endpoint not yet implemented. Replace this stub when the backend is ready.');
  },

  // The number is read from the store at each call, so a change of member takes effect without
  // rebuilding the service. With nobody signed in it is undefined, and axios leaves such a
  // parameter out of the query.
  getMemberPromotions: () => getMemberPromotions({ accountNumber: store.getState().auth.user?.membership_number }),

  /** Fails when the service refuses, so that nobody is told of a registration that isn't there. */
  registerMemberPromotion: async (registration: PromotionRegistration) =>
    assertPromotionRegisterResponse(await post(registerPromotionEndpoint, registration)),

  /** Asks member services to delete the account. */
  deleteAccount: (message: MemberMessage) => post(sendMessageEndpoint, message),

  // The empty default keeps the parameter in the address as 'status='; axios would drop an
  // undefined one.
  getServiceNumber: ({ level, country, status = '', language }: ServiceNumberRequest) =>
    get<ServiceNumberResponse>(getLoyaltyPhoneNumberEndpoint, { level, country, status, language }),

  // The token is the caller's to supply, since the second sign-in step has its own, apart from the
  // session's.
  sendPhoneVerification: (request: PhoneVerificationRequest, mfaToken: string): Promise<PhoneVerificationResponse> =>
    sendPhoneVerification(request, mfaToken),

  // Resolves with the service's answer even if the code was refused, so the caller has to look
  // into it.
  validatePhoneOtp: (request: ValidateOtpRequest) => post(validateOtpEndpoint, request),
};
