/*
 * Holds the list of missing values to the README and to the settings. The first test looks for
 * each listed name there in backticks. The second loads the settings as a fully supplied release
 * would and searches them for leftover placeholders.
 */
import { readFileSync } from 'node:fs';

import { listMissing } from './listMissing';
import { settings } from './settings';

test('the README says what each value is for that a build lacks', () => {
  const readme = readFileSync('README.md', 'utf8');
  expect(listMissing()).toContain('EXPO_PUBLIC_MAP_KEY_ANDROID');
  expect(listMissing().filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});

/**
 * Walks nested objects and arrays and gives the dotted paths of placeholder strings: `{ a: { b:
 * 'x.example' } }` gives `['a.b']`.
 */
const listPlaceholders = (value: unknown, path = ''): string[] => {
  if (typeof value === 'string') return /\bexample\b|555-?01\d\d$/.test(value) ? [path] : [];
  return Object.entries(value ?? {}).flatMap(([name, part]) => listPlaceholders(part, path ? `${path}.${name}` : name));
};

test('a release that brings all variables that it is told of keeps no placeholder that it is not told of', () => {
  const { env } = process;
  process.env = { ...env, ...Object.fromEntries(listMissing().map((name) => [name, 'brought.com'])) };
  // The settings read the environment once, while they load, so only fresh copies of both modules
  // see the changed variables.
  jest.isolateModules(() => {
    const release = jest.requireActual<{ settings: typeof settings }>('./settings').settings;
    const missing = jest.requireActual<{ listMissing: typeof listMissing }>('./listMissing').listMissing();
    expect(missing).toEqual(['identity.production.tenantHost', 'webDomains']);
    expect(listPlaceholders(release).filter((path) => !missing.some((name) => path.startsWith(name)))).toEqual([
      'webTestDomains.rewardsCatalogue',
      'webTestDomains.rewardsCatalogueSignIn',
      'helpCentre.test.host',
      'helpCentre.test.pageUrl',
      'identity.sandbox.tenantHost',
      'restaurantPartnerTestDomain',
    ]);
  });
  process.env = env;
});
