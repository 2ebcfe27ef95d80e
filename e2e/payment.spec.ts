import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { expect, test } from './test';

test.use({ site: 'dist-gallery' });
test.beforeEach(({ company }) => company.reset());

const getCard = (page: Page) => page.getByTestId('booking-screen-payment-method-card');
const getWallet = (page: Page) => page.frameLocator('iframe:not([inert])');
const update = (page: Page) => page.getByRole('button', { name: 'Update' });

async function open(page: Page, member = '') {
  await page.goto(`/?section=Payment${member && `&e2eMockEmail=${member}@guests.example`}`);
  if (member) await expect(getCard(page)).toContainText('Card ending in');
  await getCard(page).getByRole('button').click();
}

async function typeCard(page: Page, number: string) {
  const wallet = getWallet(page);
  await wallet.getByLabel('Card number').fill(number);
  await wallet.getByLabel('Expires').fill('08/35');
  await wallet.getByLabel('Security code').fill('123');
  await wallet.getByLabel('Name on card').fill('Ada Lovelace');
  await wallet.getByRole('button', { name: 'Use This Card' }).click();
}

test('a guest pays with a card typed a moment ago, after a slip of the finger', async ({ page }) => {
  await open(page);
  await typeCard(page, '4242 4242 4242 4241');
  await expect(getWallet(page).getByRole('alert')).toHaveText('Please check the card number.');
  await expect(update(page)).toBeDisabled();
  await typeCard(page, '4242 4242 4242 4242');
  await update(page).click();
  await expect(getCard(page)).toContainText('Card ending in 4242');
});

test("a member's own card is there at once, and gives way to another only with Update", async ({ page }) => {
  await open(page, 'greta');
  await getWallet(page).getByRole('button', { name: /4444/ }).click();
  await expect(getWallet(page).getByRole('button', { name: /4444/, pressed: true })).toBeVisible();
  await page.getByTestId('go-back-button').click();
  await expect(getCard(page)).toContainText('Card ending in 4242');
  await getCard(page).getByRole('button').click();
  await getWallet(page).getByRole('button', { name: /4444/ }).click();
  await expect(update(page)).toBeEnabled();
  await update(page).click();
  await expect(getCard(page)).toContainText('Card ending in 4444');
});

test("a company's account pays, also while the wallet is broken, which says so and comes back", async ({ page }) => {
  await page.request.post('/mock/trouble', { data: { path: '/content/mobile-app/', kind: 'httpError' } });
  await open(page);
  await expect(page.getByText("Your cards couldn't be loaded")).toBeVisible();
  await page.getByTestId('payment-method-screen-zandoro-direct-radio').click();
  const account = page.getByRole('textbox', { name: 'Zandoro Direct Number' });
  await account.fill('ZD12345');
  await expect(update(page)).toBeDisabled();
  await account.fill('ZD12345x');
  await update(page).click();
  await expect(getCard(page)).toContainText('ZD12345x');

  await getCard(page).getByRole('button').click();
  await expect(account).toHaveValue('ZD12345x');
  await page.getByTestId('payment-method-screen-credit-card-radio').click();
  await page.request.delete('/mock/trouble');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(getWallet(page).getByLabel('Card number')).toBeVisible();
});

test('a card removed in the account pays for no booking; no offers lie over the cards, on a width of 320 points', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 800 });
  await page.goto('/?section=Payment&e2eMockEmail=greta@guests.example');
  await expect(getCard(page)).toContainText('Card ending in');
  await page.getByRole('button', { name: 'Cards of the account' }).click();
  await getWallet(page)
    .getByRole('button', { name: /^Remove: .*4242/ })
    .click();
  await expect(getWallet(page).getByText('4242')).toHaveCount(0);
  await expect(getWallet(page).getByText(/10% off/)).toBeHidden();
  const { violations } = await new AxeBuilder({ page }).exclude('iframe').disableRules('region').analyze();
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
  await page.getByTestId('go-back-button').click();
  await expect(getCard(page)).toContainText('Card ending in 4444');
});
