// Runs `npm start`, looks for a hotel there and edits: the browser and the hotel company must both notice.
import 'tsx/cjs';
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { chromium } from '@playwright/test';

import { endOnSignals, findFreePort, root } from './prepare.mjs';

/**
 * The `tsx/cjs` import hooks `require`, which is why a TypeScript file can be loaded here from a
 * plain script.
 */
const { default: prepareBrowser, launchOptions } = createRequire(import.meta.url)('../e2e/browser.ts');
const folder = `${root}dist-start`;
const page = `${folder}/page.js`;
const ports = { APP_PORT: await findFreePort(), COMPANY_PORT: await findFreePort() };
mkdirSync(folder, { recursive: true });
writeFileSync(page, '"first words"');

const program = spawn(process.execPath, ['scripts/start.mjs'], {
  cwd: root,
  env: { ...process.env, ...ports, BROWSER: 'none' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
let output = '';
program.stdout.on('data', (data) => (output += data));
program.on('exit', () => end('"npm start" has stopped'));
// Exit handlers can only do synchronous work, which both steps are. `kill` sends SIGTERM, on which
// `start.mjs` ends the company and the bundler it started.
process.on('exit', () => {
  program.kill();
  rmSync(folder, { recursive: true, force: true });
});

endOnSignals();

await waitFor('The app is never ready', 300, () => output.includes('The app is ready'));

await prepareBrowser();
const browser = await chromium.launch(launchOptions);
// `end` leaves the process at once, so after a failure the exit handler does the tidying.
await findHotel(await browser.newPage()).catch((failure) => end(`No hotel is found: ${failure}`));
await browser.close();

const readPage = async () =>
  (await fetch(`http://localhost:${ports.APP_PORT}/dist-start/page.bundle?platform=web&dev=true`)).text();
// The first text must be seen in a build before the file is rewritten. Otherwise a first build
// that already held the second text would pass as a noticed edit.
await waitFor('The page is never built', 30, async () => (await readPage()).includes('first words'));
writeFileSync(page, '"other words"');
await waitFor('An edit never reaches the browser', 30, async () => (await readPage()).includes('other words'));

/**
 * Splitting gives one more than the number of starts: 2 after one start, 3 after a restart. Both
 * counts carry the same extra one, so comparing them is sound.
 */
const countStarts = () => output.split('The local hotel company answers').length;
const starts = countStarts();
// Only the file's times change, not its content, which is enough for Node's `--watch` to restart
// the company.
utimesSync(`${root}mock-server/money.ts`, new Date(), new Date());
await waitFor('The hotel company never notices an edit', 30, () => countStarts() > starts);

end();

async function findHotel(visitor) {
  await visitor.goto(`http://localhost:${ports.APP_PORT}/?skipSplash=true`);
  await visitor.getByRole('tab', { name: 'Book' }).click();
  await visitor.getByTestId('book-screen-where-to-text').click();
  await visitor.getByRole('textbox').fill('Lisbon');
  await visitor
    .getByRole('button', { name: /^Lisbon/ })
    .first()
    .click();
  await visitor.getByTestId('book-screen-search-button').click();
  await visitor.getByText('/Night').first().waitFor();
}

/**
 * Tries about every 200 ms and takes plain or promised answers. The limit is read between tries,
 * and when it has passed the whole check ends with the fault.
 */
async function waitFor(fault, seconds, isDone) {
  for (const latest = Date.now() + seconds * 1000; Date.now() < latest;) {
    // oxlint-disable-next-line no-await-in-loop
    if (await isDone()) return;
    // oxlint-disable-next-line no-await-in-loop
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  end(fault);
}

function end(fault) {
  if (fault) console.error(`${output}\n${fault}.`);
  process.exit(fault ? 1 : 0);
}
