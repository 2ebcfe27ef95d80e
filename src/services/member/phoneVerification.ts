import axios from 'axios';

import { nameRequestHeaders } from '@/platform/headers/nameRequestHeaders';
import { store } from '@/store/store';

import { MemberChannel } from '../http/constants';
import { readBody } from '../http/dropNulls';
import { hideRequest } from '../http/logFailure';

import { mfaAssociateEndpoint } from './memberAccount';

export const validateOtpEndpoint = '/ZORServices/loyalty/V3/member/validateOtp';

const TIME_LIMIT_MS = 30_000;

export interface PhoneVerificationRequest {
  authenticatorTypes: string[];
  /** Such as "sms". */
  oobChannels: string[];
  phoneNumber: string;
}

export interface PhoneVerificationResponse {
  /** Names the code that was sent. */
  oobCode?: string;
  [field: string]: unknown;
}

export interface ValidateOtpRequest {
  oobCode: string;
  /** What the member typed. */
  bindingCode: string;
  mfaToken: string;
  flow: 'updateMfa';
  /** With its country, as "+12125550100". */
  phoneNumber: string;
  memberIdentifier: string;
  oktaIdentifier: string;
  memberPhoneId?: number;
  typeCode: string;
}

/**
 * Has a code sent to a new phone number. The service wants the token of the second sign-in step in the place of the
 * session's, so the request takes neither the clients' steps nor the device's stored cookies, which stay untouched.
 */
export async function sendPhoneVerification(
  request: PhoneVerificationRequest,
  mfaToken: string,
): Promise<PhoneVerificationResponse> {
  const { endpoint } = store.getState().app.environmentConfig;
  const headers = { 'Content-Type': 'application/json', Cookie: writeCookie(mfaToken) };
  nameRequestHeaders(headers);
  const options = { headers, timeout: TIME_LIMIT_MS, withCredentials: false, transformResponse: readBody() };
  try {
    return (await axios.post<PhoneVerificationResponse>(endpoint + mfaAssociateEndpoint, request, options)).data;
  } catch (failure) {
    throw hideRequest(failure);
  }
}

function writeCookie(mfaToken: string): string {
  const { auth, app } = store.getState();
  const { language, uuid: seed } = app;
  const logLocale = JSON.stringify({ language, channel: MemberChannel.MOBILE, timestamp: Date.now(), seed });
  return [
    auth.refreshToken && `refresh_token=${auth.refreshToken}`,
    `access_token=${mfaToken}`,
    auth.idToken && `id_token=${auth.idToken}`,
    `loglocale=${logLocale};`,
  ]
    .filter(Boolean)
    .join('; ');
}
