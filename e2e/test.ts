import { expect, type Request, test as base } from '@playwright/test';

import { moveDate, span } from './moveDate';
import { openCompany } from './openCompany';

export { expect } from '@playwright/test';

interface Company {
  /** The address of this worker's own hotel company, which serves the production build of the app too. */
  address: string;
  /** Begins anew, so that no test meets what another one booked. */
  reset(): Promise<void>;
}

const isStandIn = (request: Request) =>
  /\/(ZOR|TQR)Services\//.test(request.url()) && !request.headers()['x-app-cookie'];

interface Options {
  mayAskOthers: boolean;
  showsAds: boolean;
}

/** Each worker talks to a hotel company of its own, in memory, on a free port. */
export const test = base.extend<Options & { outsideWorld: void }, { company: Company; site: string }>({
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
  context: async ({ context }, provide) => {
    await context.addInitScript(moveDate, span);
    await provide(context);
  },
  baseURL: async ({ company }, provide) => provide(company.address),
  /** The advertising partner's offer lies over each confirmation. A guest who wants to go on closes it. */
  showsAds: [false, { option: true }],
  page: async ({ page, showsAds }, provide) => {
    const close = page.getByRole('dialog').getByTestId('fluent-ad-modal-close');
    if (!showsAds) await page.addLocatorHandler(close, () => close.click());
    await provide(page);
  },
  /** For pages that show others' on purpose. */
  mayAskOthers: [false, { option: true }],
  /** Whatever a guest does, the app asks nobody but the company, and its services as phones do: with the session. */
  outsideWorld: [
    async ({ context, company, mayAskOthers }, provide) => {
      const asked: Request[] = [];
      context.on('request', (request) => asked.push(request));
      await provide();
      const isOutside = (request: Request) =>
        /^(http|ws)/.test(request.url()) && !request.url().startsWith(company.address);
      const faults = asked.filter((request) => (isOutside(request) && !mayAskOthers) || isStandIn(request));
      expect(faults.map((request) => request.url())).toEqual([]);
    },
    { auto: true },
  ],
});
