import './useNodesFetch';

import type { AddressInfo } from 'node:net';

import { createAdaptorServer } from '@hono/node-server';

import { ENVIRONMENT_CONFIG } from '@/services/environments/environmentConfig';
import { getServiceHosts } from '@/services/environments/serviceHosts';
import { sessionRenewal } from '@/auth/session/renewSession';
import { setupInterceptors } from '@/services/http/interceptors';
import { initApiClients } from '@/services/http/registry';
import { setApiClientsReady, setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { type CompanyOptions, createCompany } from '../mock-server/app';
import type { Trouble } from '../mock-server/trouble';
import { endTrouble, makeTrouble } from './makeTrouble';

/** Lets every request of the app reach a local hotel company of the test's own. Import this file first. */
export async function startCompany(options?: CompanyOptions) {
  const company = createCompany(options);
  const server = createAdaptorServer({ fetch: company.fetch });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const endpoint = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  Object.assign(ENVIRONMENT_CONFIG.local, { endpoint, aemEndpoint: endpoint });
  Object.assign(getServiceHosts('local'), { endpoint, dataEndpoint: endpoint });
  store.dispatch(setEnvironment('local'));
  initApiClients({ apiEnv: 'local', dataEnv: 'local' });
  setupInterceptors(sessionRenewal);
  store.dispatch(setApiClientsReady(true));

  return {
    /** Makes paths that begin so fail until `endTrouble`. */
    makeTrouble: (path: string, kind: Trouble['kind'] = 'httpError', details: Partial<Trouble> = {}) =>
      makeTrouble(company, { path, kind, ...details }),
    endTrouble: () => endTrouble(company),
    stop: async () => {
      const closed = new Promise((resolve) => server.close(resolve));
      if ('closeAllConnections' in server) server.closeAllConnections();
      await closed;
    },
  };
}
