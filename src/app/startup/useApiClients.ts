import { useEffect, useLayoutEffect, useState } from 'react';

import { isFlavor } from '@/services/environments/flavor';
import { getAndroidMockBaseUrl } from '@/services/environments/mockBaseUrl';
import { setupInterceptors } from '@/services/http/interceptors';
import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';
import { getUserAgent } from '@/services/http/userAgent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectEnvironment, setApiClientsReady } from '@/store/slices/appSlice';

const TIMEOUT_MS = 30_000;

function makeClients(environment: string, userAgent: string) {
  initApiClients({ apiEnv: environment, dataEnv: environment, timeout: TIMEOUT_MS, userAgent });
  if (isFlavor('mock')) {
    for (const client of [apiClient, dataApiClient]) {
      client.getHttpInstance().defaults.baseURL = getAndroidMockBaseUrl();
    }
  }
  setupInterceptors();
}

/** Makes both HTTP clients once the user agent is known, and anew whenever the environment changes. */
export function useApiClients(): boolean {
  const dispatch = useAppDispatch();
  const environment = useAppSelector(selectEnvironment);
  const [userAgent, setUserAgent] = useState('');

  useEffect(() => {
    void getUserAgent().then(setUserAgent);
  }, []);

  // Before anything is drawn, so that no screen sends a request to the environment that was left.
  useLayoutEffect(() => {
    if (!environment || !userAgent) return;
    makeClients(environment, userAgent);
    dispatch(setApiClientsReady(true));
  }, [dispatch, environment, userAgent]);

  return useAppSelector(selectApiClientsReady);
}
