import { type Environment, Environments } from '../environments/environments';
import { ProductionApiClient } from '../http/ProductionApiClient';
import { initApiClients } from '../http/registry';

/** Gives both hosts of an environment fresh clients, without the app's own headers and time limit. */
export function setupMockClients(environment: Environment = Environments.DEV65): void {
  initApiClients({ apiEnv: environment, dataEnv: environment });
}

/** A client that knows no host yet. */
export const createMockApiClient = (): ProductionApiClient => new ProductionApiClient();
export const createMockDataApiClient = createMockApiClient;
