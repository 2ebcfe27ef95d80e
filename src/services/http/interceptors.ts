import {
  type AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';

import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { botManager } from '@/platform/botManager/botManager';
import { secrets } from '@/platform/settings/secrets';
import { store } from '@/store/store';

import { getFreshSensorData, showChallengeAction } from './botProtection';
import { getCommonHeaders } from './commonHeaders';
import { describeFailure, logFailure } from './logFailure';
import { isOwnAddress, toReachableAddress } from './ownHosts';
import { apiClient, dataApiClient } from './registry';
import { getRequestPath } from './requestAddress';

const sensorHeader = 'X-acf-sensor-data';
const challengeHeader = 'akamai-bm-challenge-context';
const withoutBasicAuth = ['/ZORServices/', '/TQRServices/'];

/** Gives the current pair of clients the session, and the answer to the bot manager's challenges. */
export function setupInterceptors(): void {
  for (const client of [apiClient, dataApiClient]) {
    const instance = client.getHttpInstance();
    instance.interceptors.request.use((request) => prepareRequest(request));
    instance.interceptors.response.use(undefined, (failure: unknown) => handleFailure(instance, failure));
  }
}

async function prepareRequest(request: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> {
  request.url = toReachableAddress(request.url ?? '');
  if (botManager && isProtected(request.url)) await addSensorData(request);
  return withAuthHeaders(request);
}

const isProtected = (url: string): boolean =>
  (getAppConfigSnapshot().botmanProtectedEndpoints ?? []).includes(getRequestPath(url));

async function addSensorData(request: InternalAxiosRequestConfig): Promise<void> {
  try {
    request.headers.set(sensorHeader, await getFreshSensorData());
  } catch (failure) {
    logFailure('[Akamai BAP] Error getting sensor data:', failure);
  }
}

/** Reads the session at this moment, so a token that was refreshed while the request waited is the one that it takes. */
export function withAuthHeaders(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  request.headers.delete('Cookie'); // a request that is sent again still has the session of its first time
  if (!isOwnAddress(request)) return request;
  const { auth, app } = store.getState();
  const path = getRequestPath(request.url);
  if (auth.accessToken) request.headers.set('Authorization', `Bearer ${auth.accessToken}`);
  request.headers.set('Cookie', getCommonHeaders().Cookie);
  const isExempt = withoutBasicAuth.some((prefix) => path.startsWith(prefix));
  if (app.environmentConfig.needsBasicAuth && !isExempt) request.auth = secrets.basicAuth;
  return request;
}

/** Sends a challenged request again once the guest has passed the challenge; each challenge waits for the guest. */
async function handleFailure(instance: AxiosInstance, failure: unknown): Promise<unknown> {
  if (!isAxiosError(failure)) throw failure;
  const context = AxiosHeaders.from(failure.response?.headers as AxiosHeaders | undefined).get(challengeHeader);
  if (failure.response?.status === 428 && typeof context === 'string' && context && botManager) {
    const request = await passChallenge(context, failure);
    if (request) return instance.request(request);
  }
  if (failure.response?.status === 403) {
    console.warn('[Akamai BAP] Request may be classified as BOT (403 Forbidden)', describeFailure(failure));
  }
  throw failure;
}

async function passChallenge(context: string, failure: AxiosError): Promise<InternalAxiosRequestConfig | undefined> {
  try {
    const outcome = await showChallengeAction(
      context,
      'Automated Requests?',
      'Please complete the challenge to continue',
      'Cancel',
    );
    if (outcome.status === 'success') return await renewSensorData(failure.config);
    if (outcome.status === 'cancel') console.info('[Akamai BAP] Challenge Action Canceled');
    else console.error('[Akamai BAP] Challenge Action Failed:', outcome.message);
  } catch (problem) {
    logFailure('[Akamai BAP] Error showing challenge action:', problem);
  }
  return undefined;
}

async function renewSensorData(
  request: InternalAxiosRequestConfig | undefined,
): Promise<InternalAxiosRequestConfig | undefined> {
  try {
    request?.headers.set(sensorHeader, await getFreshSensorData());
    return request;
  } catch (problem) {
    logFailure('[Akamai BAP] Error retrying after challenge:', problem);
    return undefined;
  }
}
