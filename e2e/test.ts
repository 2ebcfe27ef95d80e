import { expect, test as base } from '@playwright/test';

import { openCompany } from './openCompany';

export { expect } from '@playwright/test';

interface Company {
  /** The address of this worker's own hotel company, which serves the production build of the app too. */
  address: string;
  /** Begins anew, so that no test meets what another one booked. */
  reset(): Promise<void>;
}

/** Each worker talks to a hotel company of its own, in memory, on a free port. */
export const test = base.extend<{ mayAskOthers: boolean; outsideWorld: void }, { company: Company; site: string }>({
  /** The folder with the pages that the company serves. */
  site: ['dist-web', { option: true, scope: 'worker' }],
  company: [
    async ({ site }, provide) => {
      const { address, end } = await openCompany(site);
      await provide({
        address,
        reset: async () => {
          await fetch(`${address}/mock/reset`, { method: 'POST' });
        },
      });
      end();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ company }, provide) => provide(company.address),
  /** For pages that show others' on purpose. */
  mayAskOthers: [false, { option: true }],
  /** Whatever a guest does, the app asks nobody but the company. */
  outsideWorld: [
    async ({ context, company, mayAskOthers }, provide) => {
      const asked: string[] = [];
      context.on('request', (request) => asked.push(request.url()));
      await provide();
      const isOutside = (address: string) => /^(http|ws)/.test(address) && !address.startsWith(company.address);
      if (!mayAskOthers) expect(asked.filter(isOutside)).toEqual([]);
    },
    { auto: true },
  ],
});
