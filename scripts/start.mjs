// `npm start`: the local hotel company and the app in its mock flavour, ready to be used in a browser.
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';

import { isPortFree, prepare, quietExpo, root, stop } from './prepare.mjs';

const companyPort = Number(process.env.COMPANY_PORT ?? 8080);
const appPort = Number(process.env.APP_PORT ?? 8081);
const page = `http://localhost:${appPort}/`;
const state = '.company-state.json';

await prepare();
for (const [port, name] of [
  [companyPort, 'COMPANY_PORT'],
  [appPort, 'APP_PORT'],
]) {
  if (!(await isPortFree(port))) {
    stop(`Port ${port} is in use: end the program that uses it, or choose another with ${name}=… npm start.`);
  }
}

const children = [];
let isEnding = false;
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

if (process.argv.includes('--new')) rmSync(`${root}${state}`, { force: true });
console.log(`Starting the local hotel company on port ${companyPort} …`);
const companyArgs = ['mock-server/main.ts', '--port', String(companyPort), '--state', state];
start('The hotel company', ['--watch', '--watch-preserve-output', '--import', 'tsx', ...companyArgs], {}, 'inherit');

console.log('Building the app (about half a minute the first time) …');
start(
  'The app',
  ['node_modules/expo/bin/cli', 'start', '--port', String(appPort)],
  {
    ...quietExpo,
    // In CI mode the bundler never notices an edit.
    CI: undefined,
    // All screens in one program: each in its own would be built with everything that it shares with the others.
    EXPO_NO_METRO_LAZY: '1',
    APP_VARIANT: 'mock',
    EXPO_PUBLIC_COMPANY_ADDRESS: `http://localhost:${companyPort}`,
  },
  ['ignore', 'ignore', 'inherit'],
);

await firstBuild();
console.log(
  `\nThe app is ready: ${page}\nEnd both with Ctrl+C. "npm start -- --new" begins with a new hotel company.\n`,
);
openBrowser();

/** Runs a program without a shell or `npx` between, so that ending the child ends the program. */
function start(name, args, env, stdio) {
  const child = spawn(process.execPath, args, { cwd: root, env: { ...process.env, ...env }, stdio });
  child.on('error', (error) => end(1, `${name} could not be started: ${error.message}`));
  child.on('exit', (code) => end(code ?? 1, `${name} has stopped.`));
  children.push(child);
}

function end(code, reason) {
  if (isEnding) return;
  isEnding = true;
  if (reason) console.error(reason);
  for (const child of children) child.kill();
  process.exit(code);
}

/** Asks for the page and its program once, so that the first visitor doesn't wait for the build. */
async function firstBuild() {
  for (;;) {
    try {
      const html = await (await fetch(page)).text();
      const script = /<script src="([^"]+)"/.exec(html)?.[1];
      if (script) {
        const answer = await fetch(new URL(script, page));
        await answer.text();
        if (answer.ok) return;
        end(1, 'The app could not be built: the reason stands above.');
      }
    } catch {
      // not listening yet
    }
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

function openBrowser() {
  if (process.env.CI || process.env.BROWSER === 'none') return;
  const hasDisplay = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!hasDisplay) return;
  const [command, ...args] = { darwin: ['open'], win32: ['cmd', '/c', 'start', ''] }[process.platform] ?? ['xdg-open'];
  spawn(command, [...args, page], { stdio: 'ignore', detached: true })
    .on('error', () => undefined)
    .unref();
}
