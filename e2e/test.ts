import { type ChildProcess, spawn } from 'node:child_process';

import { test as base } from '@playwright/test';

export { expect } from '@playwright/test';

interface Company {
  /** The address of this worker's own hotel company, which serves the production build of the app too. */
  address: string;
  /** Begins anew, so that no test meets what another one booked. */
  reset(): Promise<void>;
}

/** Each worker talks to a hotel company of its own, in memory, on a free port. */
export const test = base.extend<object, { company: Company }>({
  company: [
    // oxlint-disable-next-line no-empty-pattern -- the runner wants the first argument taken apart
    async ({}, use) => {
      const { process, address } = await openCompany();
      await use({
        address,
        reset: async () => {
          await fetch(`${address}/mock/reset`, { method: 'POST' });
        },
      });
      process.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ company }, use) => use(company.address),
});

function openCompany(): Promise<{ process: ChildProcess; address: string }> {
  const args = ['--import', 'tsx', 'mock-server/main.ts', '--port', '0', '--site', 'dist-web', '--quiet'];
  const company = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    company.stdout.on('data', (data: Buffer) => {
      const address = /http:\S+/.exec(data.toString())?.[0];
      if (address) resolve({ process: company, address });
    });
    company.on('exit', (code) => reject(new Error(`The hotel company ended with code ${code}`)));
  });
}
