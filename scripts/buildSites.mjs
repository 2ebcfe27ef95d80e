// Builds the pages that the browser tests open, all or those named, unless they hold the last edit already.
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';

import { quietExpo, root, run, stop } from './prepare.mjs';

const sites = { 'dist-web': {}, 'dist-gallery': { GALLERY: '1' } };
const sources = [
  'app.config.ts',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'scripts/buildSites.mjs',
];
const folders = ['assets', 'bundler', 'e2e/gallery', 'public', 'src'];

/** A folder's own time tells when a file in it went. */
function findLastEdit() {
  const inside = folders.flatMap((folder) =>
    ['', ...readdirSync(root + folder, { recursive: true })].map((name) => `${folder}/${name}`),
  );
  return Math.max(...[...sources, ...inside].map((path) => statSync(root + path).mtimeMs));
}

async function buildSite(site) {
  const lastEdit = String(findLastEdit());
  const mark = `${root}${site}/.last-edit`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lastEdit) return;
  const env = { ...quietExpo, APP_VARIANT: 'mock', ...sites[site] };
  const args = ['--no-install', 'expo', 'export', '--platform', 'web', '--output-dir', site];
  const code = await run('npx', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (code !== 0) stop(`${site} could not be built.`);
  writeFileSync(mark, lastEdit);
}

const named = process.argv.slice(2);
// One after the other: the second finds most files compiled.
// oxlint-disable-next-line no-await-in-loop
for (const site of named.length ? named : Object.keys(sites)) await buildSite(site);
