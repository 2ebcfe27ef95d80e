import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openActivity(page: Page) {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByTestId('account-info-my-activity').click();
}

const balance = 'activity-filters-card-points-value';

async function expectReadable(page: Page) {
  const { violations } = await new AxeBuilder({ page }).disableRules('region').analyze();
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
}

test('a member finds a stay and how it came to its points', async ({ page }) => {
  await openActivity(page);
  await expect(page.getByTestId(balance)).toHaveText('26,400');
  await expect(page.getByText('Rental car')).toBeVisible();
  await expectReadable(page);
  await page.getByRole('combobox', { name: 'Date Range' }).selectOption('Show last year');
  await page.getByRole('combobox', { name: 'Activity Type' }).selectOption('Stay');
  await expect(page.getByText('Rental car')).toBeHidden();
  const stay = page.getByRole('button', { name: /^STAY \/ 3 Nights/ });
  const [, points = ''] = /([\d,]+)\s*POINTS$/.exec((await stay.textContent()) ?? '') ?? [];
  await stay.click();
  await expect(page.getByTestId('activity-breakdown-total')).toHaveText(`Total${points}`);
  await expect(page.getByTestId('activity-breakdown-item-0')).toHaveText(`Room Rate${points} points`);
  await expectReadable(page);
});

/** Only links from outside lead to some screens. This goes there as such a link does. */
const openRoute = (page: Page, name: string, params: object) =>
  page.evaluate(
    ([route, given]) => {
      type Fiber = { ref?: { navigate?: (name: string, params: object) => void }; child?: Fiber; sibling?: Fiber };
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const waiting = Object.keys(root).flatMap((key) => (key.startsWith('__reactContainer$') ? root[key]! : []));
      for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
        if (typeof fiber.ref?.navigate === 'function') return fiber.ref.navigate(route, given);
        waiting.push(...[fiber.sibling, fiber.child].filter((next) => next !== undefined && next !== null));
      }
      throw new Error('The app has no navigation yet');
    },
    [name, params] as const,
  );

test('a claimed voucher is in the balance and among the activity', async ({ page }) => {
  await openActivity(page);
  await expect(page.getByTestId(balance)).toHaveText('26,400');
  await openRoute(page, 'Claim Points', { voucherNumber: 'LAKE2500' });
  const site = page.frameLocator('iframe');
  await expect(site.getByRole('textbox', { name: 'Voucher number' })).toHaveValue('LAKE2500');
  await site.getByRole('button', { name: 'Claim Points' }).click();
  await expect(site.getByRole('status')).toHaveText('2,500 points are yours.');
  await page.getByTestId('go-back-button').filter({ visible: true }).click();
  await expect(page.getByTestId(balance)).toHaveText('28,900');
  await expect(page.getByText('Voucher LAKE2500')).toBeVisible();
});
