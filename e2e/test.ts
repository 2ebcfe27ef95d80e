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
export const test = base.extend<object, { company: Company; site: string }>({
  /** The folder with the pages that the company serves. */
  site: ['dist-web', { option: true, scope: 'worker' }],
  company: [
    async ({ site }, use) => {
      const { process, address } = await openCompany(site);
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

function openCompany(site: string): Promise<{ process: ChildProcess; address: string }> {
  const args = ['--import', 'tsx', 'mock-server/main.ts', '--port', '0', '--site', site, '--quiet'];
  const company = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    company.stdout.on('data', (data: Buffer) => {
      const address = /http:\S+/.exec(data.toString())?.[0];
      if (address) resolve({ process: company, address });
    });
    company.on('exit', (code) => reject(new Error(`The hotel company ended with code ${code}`)));
  });
}
