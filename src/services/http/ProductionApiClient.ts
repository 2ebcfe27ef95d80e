/*
 * Leads all verbs through `request`, which asks two hooks for a canned failure or answer before it
 * uses the network. Here both hooks give undefined, so requests go out unless a subclass overrides
 * one.
 */
import { AxiosError, type AxiosRequestConfig, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { ApiClientBase } from './ApiClientBase';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';
/**
 * Other fields of a real response, such as its headers, needn't be there.
 */
type MockAnswer = Pick<AxiosResponse, 'status' | 'data'>;

export class ProductionApiClient extends ApiClientBase {
  /** A subclass can give a canned failure here. */
  async checkMockError(
    _url: string,
    _method: Method,
    _options?: AxiosRequestConfig,
    _body?: unknown,
  ): Promise<MockAnswer | undefined> {
    return undefined;
  }

  /** A subclass can give a canned answer here. */
  async checkMock(
    _url: string,
    _method: Method,
    _options?: AxiosRequestConfig,
    _body?: unknown,
  ): Promise<AxiosResponse | undefined> {
    return undefined;
  }

  async request<T>(
    method: Method,
    url: string,
    options?: AxiosRequestConfig,
    body?: unknown,
  ): Promise<AxiosResponse<T>> {
    // The failure is asked for first, so it wins where a subclass has both. It is thrown whatever
    // its status, even 200.
    const failure = await this.checkMockError(url, method, options, body);
    if (failure) throw makeMockError(failure, options);
    const answer = await this.checkMock(url, method, options, body);
    // A canned answer goes back as it is: neither the request step nor `readBody` has touched it,
    // so its nulls stay.
    if (answer) return answer;
    const hasBody = method !== 'GET' && method !== 'DELETE';
    // The arguments come after the options and win over them, `data` included: for GET and DELETE
    // it is undefined whatever the options hold.
    return this.getInstance().request<T>({ ...options, method, url, data: hasBody ? body : undefined });
  }

  override get<T>(url: string, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.request<T>('GET', url, options);
  }

  override post<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.request<T>('POST', url, options, body);
  }

  override put<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.request<T>('PUT', url, options, body);
  }

  override delete<T>(url: string, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.request<T>('DELETE', url, options);
  }

  override patch<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.request<T>('PATCH', url, options, body);
  }
}

/**
 * Shaped like an error of axios with a response, so that code such as `getFate` can read its
 * status. For { status: 503, data: {} } the message is "Mock error response", the code "503" and
 * `response.status` 503.
 */
function makeMockError(failure: MockAnswer, options?: AxiosRequestConfig): AxiosError {
  const message = failure.data?.message || 'Mock error response';
  const request = options as InternalAxiosRequestConfig | undefined;
  return new AxiosError(message, String(failure.status), request, undefined, failure as AxiosResponse);
}
