import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { expectUsable } from './expectUsable';
import { searchFor } from './searchFor';
import { expect, test } from './test';

const getDate = (page: Page, calendar: string, daysFromToday: number) =>
  page.locator(`[data-testid^="${calendar}-day-${format(addDays(new Date(), daysFromToday), 'yyyy-MM-dd')}"]`);

async function openDates(page: Page) {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Book' }).click();
  await page.getByTestId('book-screen-dates-label').click();
  await expect(page.getByTestId('main-calendar-month').first()).toBeVisible();
}

/** Dates, a city, the first hotel of the results, and its calendar of prices. */
async function openPrices(page: Page) {
  await openDates(page);
  await getDate(page, 'main-calendar', 3).click();
  await getDate(page, 'main-calendar', 6).click(); // no hotel asks for more nights
  await page.getByTestId('calendar-apply').click();
  await expect(page.getByTestId('book-screen-nights-label')).toHaveText('3 Nights');
  await searchFor(page, 'Dublin, Ireland');
  await page.getByText('Price Calendar').first().click();
  await expect(page.getByTestId('pricing-calendar')).toBeVisible();
}

test('a guest finds a hotel and chooses other nights by their price', async ({ page }) => {
  await openPrices(page);
  const total = page.getByTestId('sticky-footer-total-for-stay');
  await expect(total).toContainText('EUR');
  // Which nights are free differs from day to day.
  const days = page.locator('[data-testid^="pricing-calendar-day-20"]:not([aria-disabled="true"])');
  await days.nth(8).click();
  await expect(page.getByTestId('calendar-header-check-out-value')).toHaveText('Select');
  await expect(getDate(page, 'pricing-calendar', 0)).toHaveAttribute('aria-disabled', 'true');
  await days.nth(1).click(); // the first day after the check-in on which the stay may end
  await page.getByTestId('calendar-apply').click();
  await expect(page.getByTestId('pricing-calendar')).toHaveCount(0);
});

test('prices that fail to load are told apart from full nights, and can be loaded again', async ({ company, page }) => {
  await fetch(`${company.address}/mock/trouble`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path: '/ZORServices/hotel/availability/calendarRetrieve', kind: 'httpError', times: 4 }),
  });
  await openPrices(page);
  await expect(page.getByRole('alert')).toContainText("Some prices couldn't be loaded.");
  await expect(getDate(page, 'pricing-calendar', 10).getByTestId('pricing-calendar-day-disabled-icon')).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByTestId('pricing-calendar-day-price').first()).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('the keyboard reaches a month with Tab and its days with the arrow keys', async ({ page }) => {
  await openDates(page);
  await expect(page.getByTestId('main-calendar-month').nth(1)).toBeVisible(); // a week on may lie in the next month
  await page.getByTestId('calendar-header-navigation-button').focus();
  await page.keyboard.press('Tab');
  await expect(getDate(page, 'main-calendar', 0)).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowRight');
  await expect(getDate(page, 'main-calendar', 8)).toBeFocused();
  await page.keyboard.press('Enter');
  await page.keyboard.press('ArrowDown');
  await expect(getDate(page, 'main-calendar', 15)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('calendar-apply')).toHaveText('Apply 7 Nights');
  await expectUsable(page);
});
