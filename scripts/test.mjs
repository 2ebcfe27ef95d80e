// `npm test`: every check, with what it is doing and how long it took. A check prints its output only when it fails.
import { spawn } from 'node:child_process';

import { prepare, quietExpo, root } from './prepare.mjs';

const web = { ...quietExpo, APP_VARIANT: 'mock' };
const phones = { ...quietExpo, APP_VARIANT: 'prod' };
const bundle = (platform, folder) => ['expo', 'export', '--platform', platform, '--output-dir', folder];

/** Checks of one group run side by side; most use every core and so stand alone. */
const groups = [
  [
    { name: 'types for phones', args: ['tsc', '--noEmit'] },
    { name: 'types for browsers', args: ['tsc', '--noEmit', '-p', 'tsconfig.web.json'] },
    { name: 'lint for phones', args: ['oxlint', '--type-aware'] },
    { name: 'lint for browsers', args: ['oxlint', '--type-aware', '--tsconfig', 'tsconfig.web.json'] },
    { name: 'format', args: ['oxfmt', '--check', '.'] },
  ],
  [{ name: 'unit and component tests', args: ['jest', '--ci'] }],
  [{ name: 'bundle for browsers', args: bundle('web', 'dist-web'), env: web }],
  [{ name: 'bundle of the gallery', args: bundle('web', 'dist-gallery'), env: { ...web, GALLERY: '1' } }],
  [{ name: 'browser flows', args: ['playwright', 'test'] }],
  [
    { name: 'bundle for Android', args: bundle('android', 'dist-android'), env: phones },
    { name: 'native project settings', args: ['node', 'scripts/checkNative.mjs'], env: phones },
  ],
  [{ name: 'bundle for iOS', args: bundle('ios', 'dist-ios'), env: phones }],
];

let passed = 0;

await prepare();
const begin = Date.now();
for (const group of groups) {
  console.log(`… ${group.map(({ name }) => name).join(', ')}`);
  const results = await Promise.all(group.map(check));
  if (results.includes(false)) process.exit(1);
}
console.log(`\nAll checks passed in ${seconds(begin)}.\n${passed} passed, 0 failed`);

function check({ name, args, env }) {
  const start = Date.now();
  const output = [];
  const command = args[0] === 'node' ? args : ['npx', '--no-install', ...args];
  return new Promise((resolve) => {
    const child = spawn(command[0], command.slice(1), { cwd: root, env: { ...process.env, ...env } });
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('error', (error) => output.push(Buffer.from(String(error))));
    child.on('close', (code) => {
      const text = Buffer.concat(output).toString();
      if (code !== 0) console.log(`\n${text}\n✗ ${name} failed after ${seconds(start)}`);
      else console.log(`✓ ${name} (${[seconds(start), ...countTests(text)].join(', ')})`);
      resolve(code === 0);
    });
  });
}

/** Test runners say at their end how many tests passed. */
function countTests(text) {
  const count = /^(?:Tests: .*?| +)(\d+) passed/m.exec(text)?.[1];
  if (!count) return [];
  passed += Number(count);
  return [`${count} tests`];
}

function seconds(start) {
  return `${((Date.now() - start) / 1000).toFixed(0)} s`;
}
