import { getE2EMockEmail } from '@/services/environments/launchFlags';
import type { MockLoginResponse } from '@/services/mocks/mockServiceCalls';
import { store } from '@/store/store';

import { jwtUtils } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { persistLoyaltyCredentials } from './session';
import { setSessionFromExternalTokens } from './setSessionFromExternalTokens';

const emailPattern = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** The mocks load only when they are asked. */
async function getMockLogin(email: string): Promise<MockLoginResponse> {
  const mocks = await import('@/services/mocks/mockServiceCalls');
  return mocks.getMockLogin(email);
}

function readTokens({ access_token, refresh_token, id_token }: MockLoginResponse): AuthTokens {
  if (!access_token || !refresh_token || !id_token) throw new Error('No access token or refresh token from mock login');
  if (!jwtUtils.decode(id_token)) throw new Error('Invalid or malformed id_token from mock login');
  return { accessToken: access_token, refreshToken: refresh_token, idToken: id_token };
}

/** Signs in by a mere address, which only the local hotel company allows. The message of a failure is for the guest. */
export async function mockSignIn(email: string): Promise<MockLoginResponse> {
  const address = email.trim();
  if (!address) throw new Error('Email is required');
  if (!emailPattern.test(address)) throw new Error('Please enter a valid email address');
  try {
    const answer = await getMockLogin(address);
    await setSessionFromExternalTokens(readTokens(answer));
    return answer;
  } catch (failure) {
    const error = failure instanceof Error ? failure : new Error('Unknown error during mock sign in');
    console.error('Error in mock sign in:', error.message);
    throw error;
  }
}

let hasSignedInForTest = false;

/** An automation run may name a member to start with. Once in a run, so that a sign-out holds. */
export async function signInForTest(): Promise<void> {
  const email = getE2EMockEmail()?.trim();
  if (!email || hasSignedInForTest || store.getState().auth.user) return;
  hasSignedInForTest = true;
  try {
    persistLoyaltyCredentials(readTokens(await getMockLogin(email)));
  } catch {
    // The run then meets a guest who isn't signed in, and says so.
  }
}
