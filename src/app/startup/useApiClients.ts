import { useEffect, useLayoutEffect, useState } from 'react';

import { sessionRenewal } from '@/auth/session/renewSession';
import { isFlavor } from '@/services/environments/flavor';
import { getAndroidMockBaseUrl } from '@/services/environments/mockBaseUrl';
import { setupInterceptors } from '@/services/http/interceptors';
import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';
import { getUserAgent } from '@/services/http/userAgent';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectApiClientsReady, selectEnvironment, setApiClientsReady } from '@/store/slices/appSlice';

const TIMEOUT_MS = 30_000;

function makeClients(environment: string, userAgent: string) {
  initApiClients({ apiEnv: environment, dataEnv: environment, timeout: TIMEOUT_MS, userAgent });
  if (isFlavor('mock')) {
    for (const client of [apiClient, dataApiClient]) {
      client.getHttpInstance().defaults.baseURL = getAndroidMockBaseUrl();
    }
  }
  setupInterceptors(sessionRenewal);
}

/** Makes both HTTP clients once the user agent is known, and anew whenever the environment changes. */
export function useApiClients(): boolean {
  const store = useAppStore();
  const [userAgent, setUserAgent] = useState('');

  useEffect(() => {
    void getUserAgent().then(setUserAgent);
  }, []);

  // At once and not with the next render: whoever changes the environment empties the cache a moment later, and what is
  // then fetched anew must come from the new one.
  useLayoutEffect(() => {
    if (!userAgent) return undefined;
    let current: string | undefined;
    const followEnvironment = () => {
      const environment = selectEnvironment(store.getState());
      if (environment === current) return;
      current = environment;
      makeClients(environment, userAgent);
    };
    followEnvironment();
    store.dispatch(setApiClientsReady(true));
    return store.subscribe(followEnvironment);
  }, [store, userAgent]);

  return useAppSelector(selectApiClientsReady);
}
