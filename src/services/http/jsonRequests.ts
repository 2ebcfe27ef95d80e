import type { AxiosRequestConfig, RawAxiosRequestHeaders } from 'axios';

import {
  buildServiceError,
  getFailureBody,
  getResponseBody,
  getZorServiceErrorMessage,
  isZorServiceErrorResponse,
} from '../errors';

import { apiClient } from './registry';

export const getHeaders = (options?: AxiosRequestConfig): RawAxiosRequestHeaders => options?.headers ?? {};

export const buildJsonRequestConfig = (options?: AxiosRequestConfig): AxiosRequestConfig => ({
  ...options,
  headers: { ...getHeaders(options), 'Content-Type': 'application/json' },
});

/** Gives whatever body a success status brings. */
export async function postJson<T>(path: string, body: unknown, options?: AxiosRequestConfig): Promise<T> {
  return (await apiClient.post<T>(path, body, buildJsonRequestConfig(options))).data;
}

/** Takes a message of the service for a failure, whatever the status. */
export async function postZorJson<T>(path: string, body: unknown, options?: AxiosRequestConfig): Promise<T> {
  let answer: T;
  try {
    answer = await postJson<T>(path, body, options);
  } catch (failure) {
    throw toServiceError(getFailureBody(failure), failure) ?? failure;
  }
  const message = getZorServiceErrorMessage(answer);
  if (message || isZorServiceErrorResponse(answer)) throw buildServiceError(message, answer);
  return answer;
}

/** A member's request. With a success status only `Status` "Error" is a failure, not a message alone. */
export async function postRequest<T>(path: string, body: unknown, options?: AxiosRequestConfig): Promise<T> {
  let answer: T;
  try {
    answer = await postJson<T>(path, body, options);
  } catch (failure) {
    throw toServiceError(getResponseBody(failure), failure) ?? failure;
  }
  if (isZorServiceErrorResponse(answer)) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
  return answer;
}

function toServiceError(body: unknown, cause: unknown): Error | undefined {
  const message = getZorServiceErrorMessage(body);
  return message ? buildServiceError(message, body, cause) : undefined;
}
