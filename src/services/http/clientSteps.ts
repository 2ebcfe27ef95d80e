import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios';

import { nameRequestHeaders } from '@/platform/headers/nameRequestHeaders';
import { secrets } from '@/platform/settings/secrets';

import { X_ZAN_MDEV_HEADER_NAME } from './constants';
import { isOwnAddress } from './ownHosts';

interface StepOptions {
  isDev: boolean;
  userAgent?: string;
}

/**
 * A client's own request step. The HTTP client runs request steps in the reverse order of their installation, so this
 * one, installed first, has the last word on the headers that it sets.
 */
export function addClientSteps(instance: AxiosInstance, { isDev, userAgent }: StepOptions): void {
  instance.interceptors.request.use((request: InternalAxiosRequestConfig) => {
    if (userAgent) request.headers.set('User-Agent', userAgent);
    if (isDev && secrets.mobileDevKey && isOwnAddress(request)) {
      request.headers.set(X_ZAN_MDEV_HEADER_NAME, secrets.mobileDevKey);
    }
    nameRequestHeaders(request.headers);
    return request;
  });
}
