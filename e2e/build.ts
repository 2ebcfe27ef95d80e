import { execFileSync } from 'node:child_process';

import { test } from '@playwright/test';

test('the pages hold the latest edit', () => {
  test.setTimeout(600_000);
  // The project bears the name of the pages that its tests need.
  execFileSync(process.execPath, ['scripts/buildSites.mjs', test.info().project.name], { stdio: 'inherit' });
});
