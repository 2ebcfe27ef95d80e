// Searches the bundles for phones for what no guest's phone may carry: the keys of the test environments, and content that
// was made up for those who build and test the app.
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

/** One text of each folder, which stands nowhere else. */
const madeUp = {
  'src/services/mocks/content/propertyDetails.ts': 'Sophisticated accommodations in a great location',
  'src/services/mocks/documents/enrollMember.ts': 'Mock enrollment completed successfully.',
};
for (const [file, text] of Object.entries(madeUp)) {
  if (!readFileSync(join(root, file), 'utf8').includes(text)) throw new Error(`${file} holds "${text}" no more`);
}
const unwanted = [...keys, ...Object.values(madeUp)];

const faults = process.argv.slice(2).flatMap((folder) => {
  const names = readdirSync(join(root, folder), { recursive: true }).filter((name) => name.endsWith('.hbc'));
  if (!names.length) return `${folder} holds no bundle`;
  return names.flatMap((name) => {
    const bundle = readFileSync(join(root, folder, name));
    // A text that is always there proves that this search can find one.
    if (!bundle.includes(settings.identity.production.clientId)) return `${name} can't be searched`;
    return unwanted.filter((text) => bundle.includes(text)).map((text) => `${name} holds "${text}"`);
  });
});
if (faults.length) {
  console.error(`This doesn't belong into a release:\n${faults.join('\n')}`);
  process.exit(1);
}
