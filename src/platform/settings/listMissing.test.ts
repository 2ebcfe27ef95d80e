import { readFileSync } from 'node:fs';

import { listMissing } from './listMissing';

test('the README says what each variable is for that a build lacks', () => {
  const readme = readFileSync('README.md', 'utf8');
  expect(listMissing()).toContain('EXPO_PUBLIC_MAP_KEY_ANDROID');
  expect(listMissing().filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});
