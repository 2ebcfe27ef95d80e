import { CanceledError } from 'axios';

import { getServiceHosts } from '@/services/environments/serviceHosts';

import { ProductionApiClient } from './ProductionApiClient';

export interface ApiClientsOptions {
  apiEnv: string;
  dataEnv: string;
  isDev?: boolean;
  withCredentials?: boolean;
  timeout?: number;
  userAgent?: string;
}

const current = { api: new ProductionApiClient(), data: new ProductionApiClient() };

/** Reads everything from the client that is current at that moment, so a handle taken once outlives its clients. */
const makeHandle = (name: keyof typeof current): ProductionApiClient =>
  new Proxy(current[name], {
    get: (_, property) => {
      const client = current[name];
      const value: unknown = Reflect.get(client, property);
      const isOperation = typeof value === 'function' && !Object.hasOwn(client, property);
      return isOperation ? value.bind(client) : value;
    },
    set: () => false,
  });

/** The client of the company's web service host. */
export const apiClient = makeHandle('api');

/** The client of the content platform's publish host. */
export const dataApiClient = makeHandle('data');

export function setApiClient(client: ProductionApiClient): void {
  current.api = client;
}

export function setDataApiClient(client: ProductionApiClient): void {
  current.data = client;
}

/** What comes after the client was replaced belongs to an environment that was left: nobody may show or keep it. */
function dropLateAnswers(client: ProductionApiClient): void {
  const pass = <Outcome>(outcome: Outcome): Outcome => {
    if (client !== current.api && client !== current.data) throw new CanceledError('The environment has changed');
    return outcome;
  };
  client.getHttpInstance().interceptors.response.use(pass, (failure: unknown) => Promise.reject(pass(failure)));
}

/** Replaces both clients. Requests under way finish on the old ones, but their answers reach nobody. */
export function initApiClients({ apiEnv, dataEnv, isDev, ...options }: ApiClientsOptions): void {
  const api = getServiceHosts(apiEnv);
  const data = getServiceHosts(dataEnv);
  const shared = { ...options, isDev: isDev ?? api.isDev };
  setApiClient(new ProductionApiClient());
  setDataApiClient(new ProductionApiClient());
  current.api.init({ ...shared, baseURL: api.endpoint });
  current.data.init({ ...shared, baseURL: data.dataEndpoint });
  dropLateAnswers(current.api);
  dropLateAnswers(current.data);
}
