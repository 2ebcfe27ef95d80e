/*
 * Wraps one axios instance, which `init` creates and every verb then uses. Until `init` has run, a
 * request fails with the error of `getInstance`. Answers pass through `readBody`, so callers get
 * them without null fields, and requests pass through the client's own step.
 */
import axios, { type AxiosInstance, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { addClientSteps } from './clientSteps';
import { readBody } from './dropNulls';

export interface ClientOptions {
  baseURL: string;
  isDev?: boolean;
  withCredentials?: boolean;
  userAgent?: string;
  /** Milliseconds for one request, its answer included; without it a request waits for ever. */
  timeout?: number;
}

export class ApiClientBase {
  httpInstance?: AxiosInstance;
  isDev = false;

  /**
   * A second call makes a new instance; steps that others added to the former one don't come
   * along.
   */
  init({ baseURL, isDev = false, withCredentials = false, userAgent, timeout }: ClientOptions): void {
    this.isDev = isDev;
    // A given `transformResponse` replaces the one of axios, which is why `readBody` brings the
    // default parsing with it.
    this.httpInstance = axios.create({
      baseURL,
      withCredentials,
      transformResponse: readBody(),
      ...(timeout === undefined ? {} : { timeout }),
      ...(userAgent === undefined ? {} : { headers: { 'User-Agent': userAgent } }),
    });
    // This has to come before anyone else can reach the instance: axios runs the step installed
    // first as the last one. It also reads `isDev`, which is therefore set above.
    this.setupInterceptors(userAgent);
  }

  setupInterceptors(userAgent?: string): void {
    if (this.httpInstance) addClientSteps(this.httpInstance, { isDev: this.isDev, userAgent });
  }

  getInstance(): AxiosInstance {
    if (!this.httpInstance) throw new Error('ApiClient not initialized. Call apiClient.init() before using!');
    return this.httpInstance;
  }

  /** The underlying instance, for those who add steps of their own or change its base address. */
  getHttpInstance(): AxiosInstance {
    return this.getInstance();
  }

  /**
   * Being async, the verbs turn the throw of `getInstance` into a rejected promise.
   */
  async get<T>(url: string, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.getInstance().get<T>(url, options);
  }

  async post<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.getInstance().post<T>(url, body, options);
  }

  async put<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.getInstance().put<T>(url, body, options);
  }

  async delete<T>(url: string, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.getInstance().delete<T>(url, options);
  }

  async patch<T>(url: string, body?: unknown, options?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.getInstance().patch<T>(url, body, options);
  }
}
