import type { AxiosRequestConfig, RawAxiosRequestHeaders } from 'axios';

import { getHeaders } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { assertAnswered } from './assertAnswered';

interface GraphQuery {
  query: string;
  searchParameters: object;
  headers?: RawAxiosRequestHeaders;
}

/** Asks the search index. The caller's headers may replace the query's own. */
export async function postGraphQuery<T>(
  path: string,
  { query, searchParameters, headers }: GraphQuery,
  options?: AxiosRequestConfig,
): Promise<T> {
  const allHeaders = { 'Content-Type': 'application/json', ...headers, ...getHeaders(options) };
  const body = { query, variables: { searchParameters } };
  try {
    return assertAnswered((await apiClient.post<T>(path, body, { ...options, headers: allHeaders })).data);
  } catch (failure) {
    logFailure('Error asking the search index:', failure);
    throw failure;
  }
}

/** One query over the properties that fit the parameters. */
export const writeQuery = (name: string, selection: string): string =>
  `query ${name}($searchParameters: SearchParameters) {
  searchProperties(searchParameters: $searchParameters) { ${selection} }
}`;
