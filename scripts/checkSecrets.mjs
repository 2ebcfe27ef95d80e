// Searches the bundles for phones for the keys of the test environments, which no guest's phone may carry.
import 'tsx/cjs';
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { root } from './prepare.mjs';

Object.assign(globalThis, { __DEV__: true }); // a development build has them all
const require = createRequire(import.meta.url);
const { secrets } = require('../src/platform/settings/secrets.ts');
const { settings } = require('../src/platform/settings/settings.ts');

const { mobileDevKey, basicAuth, cardIssuerBasicAuth, helpCentre, placesKey } = secrets;
const passwords = [basicAuth.password, cardIssuerBasicAuth.password];
const keys = [mobileDevKey, ...passwords, helpCentre.test, placesKey].filter(Boolean);

const faults = process.argv.slice(2).flatMap((folder) => {
  const names = readdirSync(join(root, folder), { recursive: true }).filter((name) => name.endsWith('.hbc'));
  if (!names.length) return `${folder} holds no bundle`;
  return names.flatMap((name) => {
    const bundle = readFileSync(join(root, folder, name));
    // A text that is always there proves that this search can find one.
    if (!bundle.includes(settings.identity.production.clientId)) return `${name} can't be searched`;
    return keys.filter((key) => bundle.includes(key)).map((key) => `${name} holds "${key}"`);
  });
});
if (faults.length) {
  console.error(`The test environments' keys don't belong into a release:\n${faults.join('\n')}`);
  process.exit(1);
}
