import { onlineManager } from '@tanstack/react-query';
import {
  AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';

import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { isRecord } from '@/content/records';
import { botManager } from '@/platform/botManager/botManager';
import { secrets } from '@/platform/settings/secrets';
import { store } from '@/store/store';

import { refusesToken } from '../errors';

import { getFreshSensorData, showChallengeAction } from './botProtection';
import { getCommonHeaders } from './commonHeaders';
import { describeFailure, hideRequest, logFailure } from './logFailure';
import { isOwnAddress, toReachableAddress } from './ownHosts';
import { apiClient, dataApiClient } from './registry';
import { getRequestPath } from './requestAddress';
import { buildSessionEnded } from './sessionEnded';

const sensorHeader = 'X-acf-sensor-data';
const challengeHeader = 'akamai-bm-challenge-context';
/** These know members by their token. Behind them stands no basic-auth gate. */
const memberServices = ['/ZORServices/', '/TQRServices/'];

/** What renewing a session takes stands above this folder. Neither operation fails, or takes longer than a guest can wait. */
export interface SessionRenewal {
  /** Renews a token that is about to end. */
  renewIfDue(): Promise<void>;
  /** Renews a token that a service has refused. Tells whether another one has taken its place, now or before. */
  replace(refusedToken: string): Promise<boolean>;
}

interface MemberRequest extends InternalAxiosRequestConfig {
  /** Whose session the request began with. */
  memberNumber?: string;
  /** What it has shown the last time. */
  sentToken?: string;
  isRepeated?: boolean;
}

declare module 'axios' {
  interface AxiosRequestConfig {
    /** There was no network when it was sent, as far as the phone knew: phones notice a new one late. */
    wasOffline?: boolean;
  }
}

/** Gives the current pair of clients the session, and the answer to the bot manager's challenges. */
export function setupInterceptors(renewal: SessionRenewal): void {
  for (const client of [apiClient, dataApiClient]) {
    const instance = client.getHttpInstance();
    const repeatRefused = async (answer?: AxiosResponse): Promise<AxiosResponse | undefined> => {
      const request: MemberRequest | undefined = answer && isTokenRefused(answer) ? answer.config : undefined;
      if (!request?.sentToken || request.isRepeated || !isMemberService(request.url)) return undefined;
      if (!(await renewal.replace(request.sentToken))) return undefined;
      request.isRepeated = true;
      return instance.request(request);
    };
    instance.interceptors.request.use((request) => prepareRequest(request, renewal));
    instance.interceptors.response.use(
      async (answer) => (await repeatRefused(answer)) ?? assertNoPage(answer),
      async (failure: unknown) =>
        (await repeatRefused(isAxiosError(failure) ? failure.response : undefined)) ?? handleFailure(instance, failure),
    );
    instance.interceptors.response.use(undefined, (failure: unknown) => Promise.reject(hideRequest(failure)));
  }
}

async function prepareRequest(request: MemberRequest, renewal: SessionRenewal): Promise<InternalAxiosRequestConfig> {
  request.url = toReachableAddress(request.url ?? '');
  request.memberNumber ??= getMemberNumber();
  const isOwn = isOwnAddress(request);
  if (isOwn && isMemberService(request.url)) await renewal.renewIfDue();
  if (botManager && isProtected(request.url)) await addSensorData(request);
  assertSameMember(request);
  if (request.sentToken) request.headers.delete('Authorization'); // the session may have ended since
  request.sentToken = isOwn ? store.getState().auth.accessToken : '';
  request.wasOffline = !onlineManager.isOnline();
  return withAuthHeaders(request);
}

const isMemberService = (url?: string): boolean =>
  memberServices.some((prefix) => getRequestPath(url).startsWith(prefix));

const getMemberNumber = (): string | undefined => store.getState().auth.user?.membership_number;

const isReading = ({ method }: InternalAxiosRequestConfig): boolean => method?.toUpperCase() === 'GET';

/** What a member wanted to change isn't changed for somebody else, or for nobody. It fails as if the service had refused it. */
function assertSameMember(request: MemberRequest): void {
  const { memberNumber } = request;
  const current = getMemberNumber();
  if (!memberNumber || current === memberNumber || (isReading(request) && !current)) return;
  throw buildSessionEnded();
}

/**
 * Some services answer with another status, and say it in the body alone. A success that isn't called an error may have
 * booked the room, whatever its code speaks of.
 */
function isTokenRefused({ status, data, config }: AxiosResponse): boolean {
  const hasFailed = status >= 400 || (isRecord(data) && [data.Status, data.status].includes('Error'));
  return status === 401 || ((hasFailed || isReading(config)) && refusesToken(data));
}

/** Whoever wants a page names one. Any other is a gateway's: it would read as an empty list, or as a change that was made. */
function assertNoPage(answer: AxiosResponse): AxiosResponse {
  const { data, config, request } = answer as AxiosResponse<unknown>;
  const isPage = typeof data === 'string' && data.trimStart().startsWith('<');
  if (!isPage || /\.html?$/.test(getRequestPath(config.url))) return answer;
  throw new AxiosError('A page in place of an answer', AxiosError.ERR_BAD_RESPONSE, config, request, answer);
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
  // A request that is sent again still has the session of its first time.
  request.headers.delete('Cookie');
  if (!isOwnAddress(request)) return request;
  const { auth, app } = store.getState();
  if (auth.accessToken) request.headers.set('Authorization', `Bearer ${auth.accessToken}`);
  request.headers.set('Cookie', getCommonHeaders().Cookie);
  if (app.environmentConfig.needsBasicAuth && !isMemberService(request.url)) request.auth = secrets.basicAuth;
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
