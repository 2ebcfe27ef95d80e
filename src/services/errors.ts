import { getIn, isRecord, writeId } from '@/content/records';

import { isEmpty, toFilledText } from './http/isEmpty';

/** The error body of the loyalty and availability services. It may come with a success status too. */
export interface ZorServiceErrorResponse {
  Status: 'Error';
  ErrorCode?: string | number;
  ErrorMessage?: string;
  InternalErrorCode?: string | number;
  InternalErrorMessage?: string;
  Source?: string;
}

/** A failure that the service explained: its message for the guest, and the whole body. */
export class ServiceError extends Error {
  override name = 'ServiceError';
  readonly data: unknown;

  constructor(message = '', data?: unknown, cause?: unknown) {
    super(message, { cause });
    this.data = data ?? undefined;
  }
}

export const buildServiceError = (message?: string, data?: unknown, cause?: unknown): ServiceError =>
  new ServiceError(message, data, cause);

/** A body that arrived as text is not read for this. */
export const isZorServiceErrorResponse = (value: unknown): value is ZorServiceErrorResponse =>
  isRecord(value) && value.Status === 'Error';

/** Some services write their flags as texts. */
const readSuccess = (body: unknown): string => String(getIn(body, 'success'));
export const hasSucceeded = (body: unknown): boolean => readSuccess(body) === 'true';
export const hasFailed = (body: unknown): boolean => readSuccess(body) === 'false';

/** Services refuse with a success status too: any sign of a refusal makes it a failure. */
export function findRefusal(answer: unknown, fallbackMessage?: string, cause?: unknown): ServiceError | undefined {
  const body = parseJsonResponseData(answer);
  if (!isRecord(body)) return undefined;
  const message = getZorServiceErrorMessage(body);
  const isRefused = body.Status === 'Error' || hasFailed(body) || getZorServiceErrorCode(body) || message;
  const reason = hasFailed(body) ? toFilledText(body.message) : undefined;
  return isRefused ? buildServiceError(message ?? fallbackMessage ?? reason, answer, cause) : undefined;
}

export function assertAccepted<T>(answer: T): T {
  const refusal = findRefusal(answer);
  if (refusal) throw refusal;
  return answer;
}

/** The hotel search says in this way that it found none. */
export const isEmptyMultiPropertySearchResponse = (response: object): boolean =>
  'status' in response && response.status === 'Error' && 'errmsg' in response;

/** Whether a search has looked, and found nothing. One that is broken writes the same, with a code that says so. */
export const hasFoundNone = (answer: unknown): boolean =>
  isRecord(answer) && isEmptyMultiPropertySearchResponse(answer) && !isHardErrorCode(getAnyCode(answer));

/** What a text holds as JSON, or the text itself. */
export function parseJsonResponseData(data: unknown): unknown {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch {
    return data;
  }
}

/** The service's own words for the guest. */
export function getZorServiceErrorMessage(data: unknown): string | undefined {
  const body = parseJsonResponseData(data);
  return isRecord(body) ? toFilledText(body.ErrorMessage) : undefined;
}

/** Codes are texts, and 500 is written "0500". */
export function normalizeZorServiceErrorCode(code: unknown): string | undefined {
  const isCode = typeof code === 'string' ? !isEmpty(code) : Number.isFinite(code);
  if (!isCode) return undefined;
  const text = String(code).trim();
  return text === '500' ? '0500' : text;
}

export function getZorServiceErrorCode(data: unknown): string | undefined {
  const body = parseJsonResponseData(data);
  if (!isRecord(body)) return undefined;
  return normalizeZorServiceErrorCode(body.ErrorCode) ?? normalizeZorServiceErrorCode(body.InternalErrorCode);
}

/** The booking services have a place of their own for it. */
export const getErrorCode = (body: unknown): string | undefined =>
  getZorServiceErrorCode(body) ?? normalizeZorServiceErrorCode(getIn(body, 'errorCode'));

/** They may fill only the place that gateways use too: alone it proves nothing. */
export const getAnyCode = (body: unknown): string | undefined =>
  getErrorCode(body) ?? normalizeZorServiceErrorCode(getIn(body, 'statusCode'));

/** Of a reservation system that is down. */
export const SYSTEM_ERROR = 448;

/** The service itself is broken. Every other code speaks of what was asked, such as a rate that the hotel hasn't. */
export const isHardErrorCode = (code: unknown): boolean =>
  Number(code) === SYSTEM_ERROR || (Number(code) >= 500 && Number(code) < 600);

/** Whether a body says that the session is none, or has ended. What was asked hasn't been looked at then. */
export const refusesToken = (body: unknown): boolean =>
  isRecord(body) &&
  [body.ErrorCode, body.InternalErrorCode, body.errorCode, body.statusCode].some(
    (code) => writeId(code).trim() === '401',
  );

/** The answer body that a failure carries: of its response, or its own. */
export function getFailureBody(failure: unknown): unknown {
  if (!isRecord(failure)) return undefined;
  return getResponseBody(failure) ?? failure.data;
}

/** The service's own words in a failure. Whether it has refused, `getFate` tells. */
export const getRefusal = (failure: unknown): string | undefined =>
  failure instanceof ServiceError ? failure.message : getZorServiceErrorMessage(getResponseBody(failure));

export const getResponseBody = (failure: unknown): unknown =>
  isRecord(failure) && isRecord(failure.response) ? failure.response.data : undefined;
