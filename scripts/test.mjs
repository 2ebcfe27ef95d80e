// `npm test`: every check, with what it is doing and how long it took. A check prints its output only when it fails.
import { spawn } from 'node:child_process';
import { getPriority, setPriority } from 'node:os';

import { endOnSignals, prepare, quietExpo, root, stop } from './prepare.mjs';

const phones = { ...quietExpo, APP_VARIANT: 'prod' };
/** A switch that says so is off. */
const switchedOff = { ...phones, EXPO_PUBLIC_TESTER_BUILD: '0' };
/** Nobody watches: what a busy machine has spoilt gets a second try. */
const alone = { CI: '1' };
const bundle = (platform, folder) => ['expo', 'export', '--platform', platform, '--output-dir', folder];

/** One group after the other, the checks of a group side by side. */
const groups = [
  [
    { name: 'types for phones', args: ['tsc', '--noEmit'] },
    { name: 'types for browsers', args: ['tsc', '--noEmit', '-p', 'tsconfig.web.json'] },
    { name: 'lint for phones', args: ['oxlint', '--type-aware'] },
    { name: 'lint for browsers', args: ['oxlint', '--type-aware', '--tsconfig', 'tsconfig.web.json'] },
    { name: 'format', args: ['oxfmt', '--check', '.'] },
  ],
  [
    { name: 'unit and component tests', args: ['jest', '--ci'], env: alone },
    { name: 'bundles for browsers', args: ['node', 'scripts/buildSites.mjs'] },
  ],
  [{ name: 'browser flows', args: ['playwright', 'test'], env: alone }],
];

/** These watch no clock, or give the machine minutes, so they run beside the others and let them go first. */
const patientGroups = [
  [{ name: 'React Compiler', args: ['node', 'scripts/checkCompiler.mjs'] }],
  [{ name: 'native project settings', args: ['node', 'scripts/checkNative.mjs'], env: phones }],
  [{ name: 'bundle for Android', args: bundle('android', 'dist-android'), env: switchedOff }],
  [{ name: 'bundle for iOS', args: bundle('ios', 'dist-ios'), env: phones }],
  [{ name: 'no test data in the bundles', args: ['node', 'scripts/checkSecrets.mjs', 'dist-android', 'dist-ios'] }],
  [{ name: 'start with edits', args: ['node', 'scripts/checkStart.mjs'] }],
];

/** The higher the number, the later a program's turn. */
const PATIENCE = 5;

let passed = 0;
const running = new Set();
process.on('exit', () => running.forEach((child) => child.kill()));
endOnSignals();

if (process.platform === 'win32') stop('Expo makes no iPhone project on Windows: run "npm test" in WSL.');
await prepare();
const begin = Date.now();
await Promise.all([runGroups(groups), runGroups(patientGroups, PATIENCE)]);
console.log(`\nAll checks passed in ${seconds(begin)}.\n${passed} passed, 0 failed`);

async function runGroups(list, patience = 0) {
  for (const group of list) {
    console.log(`… ${group.map(({ name }) => name).join(', ')}`);
    // oxlint-disable-next-line no-await-in-loop
    const results = await Promise.all(group.map((entry) => check(entry, patience)));
    if (results.includes(false)) process.exit(1);
  }
}

function check({ name, args: [program, ...args], env }, patience) {
  const start = Date.now();
  const output = [];
  const command = program === 'node' ? process.execPath : `${root}node_modules/.bin/${program}`;
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env } });
    running.add(child);
    if (patience && child.pid) setPriority(child.pid, Math.max(getPriority(), patience));
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('error', (error) => output.push(Buffer.from(String(error))));
    child.on('close', (code) => {
      running.delete(child);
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
