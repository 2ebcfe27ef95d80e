import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';

/** Answers every request of both clients with the given body, and keeps what was sent. */
export function answerRequests(body: unknown, status = 200, headers = {}): InternalAxiosRequestConfig[] {
  return replaceNetwork((config) => ({ data: body, status, statusText: '', headers, config }));
}

/** Lets both clients get their answers from a function, and keeps what was sent. */
export function replaceNetwork(
  answer: (config: InternalAxiosRequestConfig) => AxiosResponse,
): InternalAxiosRequestConfig[] {
  const sent: InternalAxiosRequestConfig[] = [];
  initApiClients({ apiEnv: 'prod', dataEnv: 'prod' });
  for (const client of [apiClient, dataApiClient]) {
    client.getHttpInstance().defaults.adapter = async (config) => {
      sent.push(config);
      const response = answer(config);
      const { status } = response;
      if (status < 300) return response;
      throw new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD_REQUEST', config, undefined, response);
    };
  }
  return sent;
}
