/*
 * Checks in which builds the simulated pushes get a route: development, testers' and mock builds
 * have one, releases none. The build is judged once, when the routes module loads, so each case
 * sets its surroundings first and then loads a fresh copy.
 */
import type { AppRoute } from '@/navigation/routes';

/**
 * Jest lets a hoisted mock factory use this variable because its name begins with "mock".
 */
const mockBuild = { appVariant: 'prod' };
jest.mock('@/platform/appInfo/buildExtras', () => ({ getBuildExtras: () => mockBuild }));

const setDevelopment = (isDevelopment: boolean) => Object.assign(globalThis, { __DEV__: isDevelopment });

function readRoutes(): AppRoute[] {
  let routes: AppRoute[] = [];
  jest.isolateModules(() => {
    routes = jest.requireActual<typeof import('./routes')>('./routes').developerRoutes;
  });
  return routes;
}

afterEach(() => {
  setDevelopment(true);
  delete process.env.EXPO_PUBLIC_TESTER_BUILD;
});

test.each([
  ['a release', false, undefined, 'prod', 0],
  ['a development build', true, undefined, 'prod', 1],
  ['a release whose switch says 0', false, '0', 'prod', 0],
  ['a release whose switch says false', false, 'false', 'prod', 0],
  ['a testers’ build', false, '1', 'prod', 1],
  ['a build for the local company', false, undefined, 'mock', 1],
])('%s simulates pushes without asking for the code: %p %p %p, %i', (_name, isDevelopment, tester, flavor, count) => {
  setDevelopment(isDevelopment);
  // Assigning undefined would store the text 'undefined' in process.env.
  if (tester) process.env.EXPO_PUBLIC_TESTER_BUILD = tester;
  mockBuild.appVariant = flavor;
  expect(readRoutes()).toHaveLength(count);
});
