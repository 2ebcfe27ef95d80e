import { transformSync } from '@babel/core';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const source = join(__dirname, '..');

interface CompilerEvent {
  kind: string;
  fnLoc?: { start: { line: number } } | null;
  detail?: { reason?: string };
}

/** What the compiler leaves as it is. It says nothing of that in a build, and the screen is drawn more slowly. */
function findSkipped(file: string): string[] {
  const filename = join(source, file);
  const code = readFileSync(filename, 'utf8');
  if (!/\buse[A-Z]|<\/|\/>/.test(code)) return []; // neither hooks nor components
  const skipped: string[] = [];
  const logEvent = (_: unknown, { kind, fnLoc, detail }: CompilerEvent) => {
    if (kind !== 'CompileSuccess') skipped.push(`${file}:${fnLoc?.start.line}: ${detail?.reason}`);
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

test('the React Compiler takes every component and hook', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' });
  expect(files.filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file)).flatMap(findSkipped)).toEqual([]);
});
