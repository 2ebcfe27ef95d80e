import { apiClient, dataApiClient, initApiClients } from './registry';

const uninitialised = 'ApiClient not initialized. Call apiClient.init() before using!';

test('a handle leads to the client of the moment', async () => {
  await expect(apiClient.get('/x')).rejects.toThrow(uninitialised);
  expect(() => dataApiClient.getHttpInstance()).toThrow(uninitialised);

  initApiClients({ apiEnv: 'prod', dataEnv: 'prod' });
  // oxlint-disable-next-line typescript/unbound-method -- a handle binds whatever is read from it
  const oldRead = apiClient.getHttpInstance;
  initApiClients({ apiEnv: 'fqa', dataEnv: 'dev3' });
  expect(apiClient.getHttpInstance().defaults.baseURL).toBe('https://fqa.zandoro.example');
  expect(dataApiClient.getHttpInstance().defaults.baseURL).toBe('https://publish-dev.content.zandoro.example');
  expect(oldRead().defaults.baseURL).toBe('https://www.zandoro.example');

  expect(() => initApiClients({ apiEnv: 'PROD', dataEnv: 'prod' })).toThrow(
    'No configuration found for environment: PROD',
  );
  expect(apiClient.getHttpInstance().defaults.baseURL).toBe('https://fqa.zandoro.example');
});
