import { onlineManager } from '@tanstack/react-query';
import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { sessionRenewal } from '@/auth/session/renewSession';
import { setupInterceptors } from '@/services/http/interceptors';
import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';
import { setApiClientsReady, setEnvironment, setUuid } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import './watchMarks';
import { createCompany } from '../mock-server/app';

/** Lets the local hotel company answer all requests, in the same process. */
export function connectToCompany(today = '2026-05-04') {
  const company = createCompany({ today });
  store.dispatch(setEnvironment('local'));
  store.dispatch(setUuid('device-1'));
  initApiClients({ apiEnv: 'local', dataEnv: 'local' });
  const adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    if (!onlineManager.isOnline()) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const answer = await company.request(axios.getUri(config), {
      method: config.method?.toUpperCase(),
      headers: Object.entries(config.headers.toJSON()).map(([name, value]) => [name, String(value)]),
      body: config.data as string | undefined,
    });
    const { status, statusText } = answer;
    const headers = Object.fromEntries(answer.headers.entries());
    const response = { data: await answer.text(), status, statusText, headers, config };
    if (answer.ok) return response;
    throw new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD_REQUEST', config, null, response);
  };
  const clients = [axios, apiClient.getHttpInstance(), dataApiClient.getHttpInstance()];
  for (const client of clients) client.defaults.adapter = adapter;
  setupInterceptors(sessionRenewal);
  store.dispatch(setApiClientsReady(true));
  return company;
}
