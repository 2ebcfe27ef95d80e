import { onlineManager } from '@tanstack/react-query';
import { AxiosError, isAxiosError } from 'axios';

import { isRecord } from '@/content/records';

import {
  getAnyCode,
  getErrorCode,
  getFailureBody,
  hasFailed,
  isHardErrorCode,
  parseJsonResponseData,
  refusesToken,
  SYSTEM_ERROR,
} from '../errors';
import { toFilledText } from './isEmpty';

/**
 * What became of a request that has failed:
 *
 * - `refused`: the service has looked at it, and gives a reason;
 * - `untouched`: nothing seems to be done, as it never reached the service, or as that failed and says why. Neither is
 *   certain, nor says anything of an earlier try;
 * - `unknown`: it may have been done.
 */
export type Fate = 'refused' | 'untouched' | 'unknown';

/** Of gateways that got nothing from the service, whatever they write. */
const lostStatuses = [502, 504];

/** Of whoever stands before the service, and may turn a request away without having shown it to the service. */
const gatewayStatuses = [401, 403, 408, 428, 429, 503];

/** The reservation service's own words where it gave a reason. In their place it may repeat the code. */
export const getReason = (body: unknown): string | undefined =>
  isRecord(body)
    ? [body.errmsg, body.errorMessage, body.errorText].map(toFilledText).find((text) => /\D/.test(text ?? ''))
    : undefined;

/**
 * What the service says, if it does. One that is broken itself, or got no answer from those behind it, may have done its
 * work before. With codes from 500 on it also declines cards, and says so; 448 is always a "System error".
 */
function readVerdict(body: unknown, status: number): Fate | undefined {
  if (!isRecord(body)) return undefined;
  const reason = getReason(body);
  const serviceCode = getAnyCode(body);
  const code = Number(serviceCode ?? status);
  if (isHardErrorCode(code)) {
    const isOwnWord = serviceCode !== undefined || status === 500; // any other status is a gateway's
    return reason && isOwnWord && ![SYSTEM_ERROR, ...lostStatuses].includes(code) ? 'untouched' : 'unknown';
  }
  const isRefused = reason || getErrorCode(body) || toFilledText(body.ErrorMessage) || body.Status === 'Error';
  return isRefused || hasFailed(body) ? 'refused' : undefined;
}

/** A timeout has waited for an answer. Android calls it a broken connection, and says otherwise only in the answer's place. */
const isAndroidTimeout = ({ request }: AxiosError): boolean =>
  (request as XMLHttpRequest | undefined)?.responseText === 'timeout';

/** Whether something was refused, or only its answer is lost. */
export function getFate(failure: unknown): Fate {
  const request = [failure, isRecord(failure) && failure.cause].find(isAxiosError);
  const status = request?.response?.status ?? 200;
  const body = parseJsonResponseData(getFailureBody(failure));
  if (lostStatuses.includes(status)) return 'unknown';
  if (gatewayStatuses.includes(status) || refusesToken(body)) return 'untouched';
  const isBroken = request?.code === AxiosError.ERR_NETWORK && !isAndroidTimeout(request);
  const hadNoNetwork = isBroken && request.config?.wasOffline && !onlineManager.isOnline();
  return readVerdict(body, status) ?? (hadNoNetwork || (status >= 400 && status < 500) ? 'untouched' : 'unknown');
}
