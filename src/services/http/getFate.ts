import { onlineManager } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

import { isRecord } from '@/content/records';

import {
  getFailureBody,
  getZorServiceErrorCode,
  normalizeZorServiceErrorCode,
  parseJsonResponseData,
  refusesToken,
} from '../errors';
import { toFilledText } from './isEmpty';

/**
 * What became of a request that has failed:
 *
 * - `refused`: the service has looked at it, and gives a reason;
 * - `untouched`: as far as anybody can tell it never reached the service, which says nothing of an earlier try;
 * - `unknown`: it may have been done.
 */
export type Fate = 'refused' | 'untouched' | 'unknown';

/** Of gateways that got nothing from the service, whatever they write. */
const lostStatuses = [502, 504];

/** Of whoever stands before the service, and may turn a request away without having shown it to the service. */
const gatewayStatuses = [401, 403, 408, 428, 429, 503];

/** A service that only says that it has failed may have failed after its work was done. */
function hasReason(body: unknown): boolean {
  if (!isRecord(body)) return false;
  if (toFilledText(body.errmsg) ?? toFilledText(body.errorMessage)) return true;
  const code = getZorServiceErrorCode(body) ?? normalizeZorServiceErrorCode(body.errorCode);
  if (code) return code !== '0500';
  const texts = [body.errorText, body.ErrorMessage];
  return texts.some(toFilledText) || body.Status === 'Error' || body.success === false;
}

/** Whether something was refused, or only its answer is lost. */
export function getFate(failure: unknown): Fate {
  const request = [failure, isRecord(failure) && failure.cause].find(isAxiosError);
  const status = request?.response?.status ?? 200;
  const body = parseJsonResponseData(getFailureBody(failure));
  if (lostStatuses.includes(status)) return 'unknown';
  if (gatewayStatuses.includes(status) || refusesToken(body)) return 'untouched';
  if (hasReason(body)) return 'refused';
  const hadNoNetwork = !request?.response && request?.config?.wasOffline && !onlineManager.isOnline();
  return hadNoNetwork || (status >= 400 && status < 500) ? 'untouched' : 'unknown';
}
