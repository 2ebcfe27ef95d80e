import { isEmpty, toFilledText } from './http/isEmpty';
import type { ZorServiceErrorResponse } from './types';

/** A failure that the service explained: its message for the guest, and the whole body. */
export class ServiceError extends Error {
  override name = 'ServiceError';
  readonly data: unknown;

  constructor(message = '', data?: unknown) {
    super(message);
    this.data = data ?? undefined;
  }
}

export const buildServiceError = (message?: string, data?: unknown): ServiceError => new ServiceError(message, data);

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** A body that arrived as text is not read for this. */
export const isZorServiceErrorResponse = (value: unknown): value is ZorServiceErrorResponse =>
  isObject(value) && value.Status === 'Error';

/** The hotel search says in this way that it found none. */
export const isEmptyMultiPropertySearchResponse = (response: object): boolean =>
  'status' in response && response.status === 'Error' && 'errmsg' in response;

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
  return isObject(body) ? toFilledText(body.ErrorMessage) : undefined;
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
  if (!isObject(body)) return undefined;
  return normalizeZorServiceErrorCode(body.ErrorCode) ?? normalizeZorServiceErrorCode(body.InternalErrorCode);
}

/** The answer body that a failure carries: of its response, or its own. */
export function getFailureBody(failure: unknown): unknown {
  if (!isObject(failure)) return undefined;
  return getResponseBody(failure) ?? failure.data;
}

export const getResponseBody = (failure: unknown): unknown =>
  isObject(failure) && isObject(failure.response) ? failure.response.data : undefined;
