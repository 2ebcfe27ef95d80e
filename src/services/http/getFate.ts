import { onlineManager } from '@tanstack/react-query';
import { AxiosError, isAxiosError } from 'axios';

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

/** The reservation service's own words where it gave a reason. */
export const getReason = (body: unknown): string | undefined =>
  isRecord(body) ? (toFilledText(body.errmsg) ?? toFilledText(body.errorMessage)) : undefined;

/** What the service says, if it does. One that only says that it has failed may have done its work before. */
function readVerdict(body: unknown): Fate | undefined {
  if (!isRecord(body)) return undefined;
  if (getReason(body)) return 'refused';
  const code = getZorServiceErrorCode(body) ?? normalizeZorServiceErrorCode(body.errorCode);
  if (code === '0500') return 'unknown';
  const texts = [code, body.errorText, body.ErrorMessage];
  return texts.some(toFilledText) || body.Status === 'Error' || body.success === false ? 'refused' : undefined;
}

/** Whether something was refused, or only its answer is lost. */
export function getFate(failure: unknown): Fate {
  const request = [failure, isRecord(failure) && failure.cause].find(isAxiosError);
  const status = request?.response?.status ?? 200;
  const body = parseJsonResponseData(getFailureBody(failure));
  if (lostStatuses.includes(status)) return 'unknown';
  if (gatewayStatuses.includes(status) || refusesToken(body)) return 'untouched';
  const isBroken = request?.code === AxiosError.ERR_NETWORK; // a timeout has waited for an answer
  const hadNoNetwork = isBroken && request.config?.wasOffline && !onlineManager.isOnline();
  return readVerdict(body) ?? (hadNoNetwork || (status >= 400 && status < 500) ? 'untouched' : 'unknown');
}
