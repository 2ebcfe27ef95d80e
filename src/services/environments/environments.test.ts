/*
 * Checks that the tables and helpers that describe environments agree with each other. The build's
 * extras and the development server are mocked, so the results don't depend on the machine that
 * runs the tests. Later tests change those mocks, which makes the order of the calls within them
 * matter.
 */
import { getBuildExtras, getDevelopmentServer } from '@/platform/appInfo/buildExtras';

import { ENVIRONMENT_CONFIG, getEnvironmentConfig, isEnvironmentConfigValid } from './environmentConfig';
import { Environments, isProdEnvironment } from './environments';
import { getAppFlavor } from './flavor';
import { getAndroidMockBaseUrl } from './mockBaseUrl';
import { getServiceHosts } from './serviceHosts';

// Jest lifts this above the imports. It has to be in place that early, because `environmentConfig`
// works out the host of its `local` row while it loads.
jest.mock('@/platform/appInfo/buildExtras', () => ({
  getBuildExtras: jest.fn(() => ({})),
  getDevelopmentServer: jest.fn(),
}));

test('every environment is complete and sends the clients to the host that the app names', () => {
  for (const name of Object.values(Environments)) {
    expect(isEnvironmentConfigValid(getEnvironmentConfig(name))).toBe(true);
    // Two separate tables hold the hosts, one for the app and one for the clients; a host changed
    // in only one of them fails here.
    expect(getServiceHosts(name).endpoint).toBe(getEnvironmentConfig(name).endpoint);
  }
  expect(getServiceHosts('local').dataEndpoint).toBe('http://10.0.2.2:8080');
});

test('an unknown name leads to production in the app, and to no host at all', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  // Names are case-sensitive: the key is `prod`, so "PROD" is unknown and gets the fallback row,
  // whose display name happens to be "PROD".
  expect(getEnvironmentConfig('PROD').name).toBe('PROD');
  expect(error).toHaveBeenCalledWith('Environment configuration not found for: PROD');
  // Every plain object inherits a `constructor`, so this name would slip through a lookup that
  // didn't ask for own keys.
  expect(() => getServiceHosts('constructor')).toThrow('No configuration found for environment: constructor');
});

test('a stored row that lacks a value is not valid', () => {
  const { auth0Domain, ...older } = ENVIRONMENT_CONFIG.prod;
  expect(auth0Domain).not.toContain('sb');
  expect(isEnvironmentConfigValid(older)).toBe(false);
  // An empty text counts as missing, whereas a flag that is `false` counts as filled; otherwise
  // the production row itself would fail.
  expect(isEnvironmentConfigValid({ ...ENVIRONMENT_CONFIG.prod, auth0ClientId: '' })).toBe(false);
  expect(Object.values(Environments).filter(isProdEnvironment)).toEqual(['prod', 'prod1']);
});

test('the local company runs on the development machine', () => {
  // Must come before the mock gets a server, since this expects the address used without one.
  expect(getAndroidMockBaseUrl()).toBe('http://10.0.2.2:8080');
  jest.mocked(getDevelopmentServer).mockReturnValue('192.168.0.7:19000');
  // Only the host is taken from the server's address; its port 19000 gives way to 8080.
  expect(getAndroidMockBaseUrl()).toBe('http://192.168.0.7:8080');
});

test('the build names its flavour', () => {
  expect(getAppFlavor()).toMatchObject({ variant: 'prod', name: 'Production', isProduction: true });
  jest.mocked(getBuildExtras).mockReturnValue({ appVariant: 'mock', flavorName: '' });
  // An empty `flavorName` still yields "Production", while `isProduction` follows the variant and
  // turns false.
  expect(getAppFlavor()).toMatchObject({ variant: 'mock', name: 'Production', isProduction: false });
});
