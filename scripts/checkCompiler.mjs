// The React Compiler takes every component and hook. What it leaves as it is it doesn't name in a build, and the screen is
// drawn more slowly.
import { readdirSync, readFileSync } from 'node:fs';

import { transformSync } from '@babel/core';

import { root } from './prepare.mjs';

function findSkipped(file) {
  const filename = `${root}src/${file}`;
  const code = readFileSync(filename, 'utf8');
  if (!/\buse[A-Z]|<\/|\/>/.test(code)) return []; // neither hooks nor components
  const skipped = [];
  const logEvent = (_, { kind, fnLoc, detail }) => {
    if (kind !== 'CompileSuccess') skipped.push(`src/${file}:${fnLoc?.start.line}: ${detail?.reason}`);
  };
  transformSync(code, {
    ast: false,
    babelrc: false,
    code: false,
    configFile: false,
    filename,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['react-compiler', { logger: { logEvent } }]],
  });
  return skipped;
}

const files = readdirSync(`${root}src`, { recursive: true }).filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file));
const skipped = files.flatMap(findSkipped);
if (skipped.length) {
  console.error(`The React Compiler leaves these as they are:\n${skipped.join('\n')}`);
  process.exit(1);
}
