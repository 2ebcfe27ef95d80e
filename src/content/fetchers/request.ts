import type { AxiosRequestConfig } from 'axios';

import { type Caller, callerOptions } from '@/services/http/constants';
import { getHeaders } from '@/services/http/jsonRequests';
import { logFailure } from '@/services/http/logFailure';
import type { apiClient } from '@/services/http/registry';

export type ContentClient = Pick<typeof apiClient, 'get'>;
export type RequestOptions = AxiosRequestConfig;

export const API_BASE_VERSION = '/api/v1';
export const GRAPHQL_BASE = '/graphql/execute.json/zandoro/';

export const getBody = async <T>(client: ContentClient, path: string, options?: RequestOptions): Promise<T> =>
  (await client.get<T>(path, options)).data;

export const withJsonHeader = (options?: RequestOptions): RequestOptions => ({
  ...options,
  headers: { 'Content-Type': 'application/json', ...getHeaders(options) },
});

export const withLog = async <T>(text: string, load: () => Promise<T>): Promise<T> => {
  try {
    return await load();
  } catch (failure) {
    logFailure(text, failure);
    throw failure;
  }
};

/** Passes a value on that has the expected form, and fails otherwise. */
export const expect = <T>(value: T, isExpected: boolean, message: string): T => {
  if (!isExpected) throw new Error(message);
  return value;
};

const codeShapes = {
  /** Languages, brands, hotels, screens, segments. */
  code: /^[\w-]+$/,
  /** "TI:00123,GM:00456" */
  codes: /^[\w-]+([:,][\w-]+)*$/,
  /** "zandoro:mobile/legal/booking-cr" */
  tag: /^[\w-]+([:/][\w-]+)*$/,
};

/**
 * Codes may come from links that anybody can write, and become parts of addresses: whatever could lead a request
 * elsewhere is refused before it is sent.
 */
export const checkCode = (value: string, shape: keyof typeof codeShapes = 'code'): string =>
  expect(value, codeShapes[shape].test(value), 'Invalid code in a content request');

export const requireCode = (value: string | undefined, name: string, shape?: keyof typeof codeShapes): string => {
  if (!value) throw new Error(`${name} is required`);
  return checkCode(value, shape);
};

export const requireCaller = (caller: Caller | undefined): Caller => {
  if (!caller || !callerOptions.includes(caller)) throw new Error('Caller must be either "app" or "web"');
  return caller;
};

/** The persisted query's path: each parameter stands in the path itself, in a fixed order. */
export const getQueryPath = (name: string, parameters: Readonly<Record<string, string>>, isClosed = false): string => {
  const written = Object.entries(parameters).map(
    ([key, value]) => `;${key}=${checkCode(value, key === 'tag' ? 'tag' : 'code')}`,
  );
  return `${GRAPHQL_BASE}${name}${written.join('')}${isClosed ? ';' : ''}`;
};
