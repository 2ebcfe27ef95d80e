import type { Page } from '@playwright/test';

import { bookTonight, tap } from './bookRoom';
import { expectUsable } from './expectUsable';
import { expect, test } from './test';

test.describe.configure({ timeout: 90_000 }); // from the check-in to the check-out
test.beforeEach(({ company }) => company.reset());

const DAY_MS = 86_400_000;
const getButton = (page: Page) => page.getByTestId('in-stay-hub-button');

async function openHub(page: Page, member: string) {
  await page.goto(`/?skipSplash=true&e2eMockEmail=${member}@guests.example`);
  await page.getByRole('tab', { name: 'Stays' }).click();
}

test('a member checks in, gets a key and checks out, and the hub moves on with each', async ({ page }) => {
  await openHub(page, 'greta');
  await expect(page.getByText('Enjoy your stay!')).toBeVisible();
  await expectUsable(page);
  const desk = page.frameLocator('iframe');
  const press = (name: string) => desk.getByRole('button', { name }).click();

  await getButton(page).click();
  await desk.getByRole('checkbox').check();
  await press('Continue');
  await desk.getByRole('textbox', { name: 'Number' }).fill('C01X00T47');
  await press('Check In');
  await press('Done');

  await expect(getButton(page)).toContainText('Activate your room key');
  await getButton(page).click();
  await press('Activate Key');
  await press('Done');
  await expect(getButton(page)).toContainText('Use your room key');

  // Two days later the guest leaves.
  await page.clock.install({ time: Date.now() + 2 * DAY_MS });
  await openHub(page, 'greta');
  await expect(page.getByText('Time to Checkout!')).toBeVisible();
  await page.getByRole('button', { name: /^Checkout from your phone: Today/ }).click();
  await press('Check Out');
  await expect(page.getByText("You're Checked Out!")).toBeVisible();
  await expect(page.getByText('Checkout Complete!')).toBeVisible();
});

test('of two stays at once each has its own page, and the way between them is short', async ({ page }) => {
  const number = await bookTonight(page, 'greta');
  await openHub(page, 'greta');
  const stay = page.getByText(/^Confirmation #/).filter({ visible: true });
  await expect(stay).toBeVisible();
  await expect(stay).not.toContainText(number);
  await page.getByRole('button', { name: 'See All Stays' }).click();
  await tap(page, `upcoming-stay-card-${number}`);
  await expect(stay).toContainText(number);
  await page.goBack();
  await expect(page.getByTestId(`upcoming-stay-card-${number}`)).toBeVisible();
});

test('the next member finds their own stay in place of the one that was left open', async ({ page }) => {
  await openHub(page, 'pavel');
  await page.getByRole('button', { name: 'See All Stays' }).click();
  await page
    .getByTestId(/^upcoming-stay-card-/)
    .first()
    .click();
  const stay = page.getByText(/^Confirmation #/).filter({ visible: true });
  const left = (await stay.textContent()) ?? '';

  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await page.getByTestId('mock-login-email-input').getByRole('textbox').fill('dina@guests.example');
  await page.getByRole('button', { name: 'Log In' }).press('Enter'); // a click here so soon would be Sign Out's second
  await expect(page.getByRole('heading', { name: 'Hi, Dina!' })).toBeVisible();
  await page.getByRole('tab', { name: 'Stays' }).click();
  await expect(stay).toBeVisible();
  await expect(stay).not.toHaveText(left);
});
