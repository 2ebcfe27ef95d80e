import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { expectUsable } from './expectUsable';
import { expect, test } from './test';

const checkIn = addDays(new Date(), 20);
const checkOut = addDays(checkIn, 3);

const tap = (page: Page, id: string) => page.getByTestId(id).click();

async function openForm(page: Page) {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Book' }).click();
  await expect(page.getByTestId('book-screen-search-button')).toBeVisible();
}

async function chooseDestination(page: Page, typed: string, place: RegExp) {
  await tap(page, 'book-screen-where-to-text');
  const field = page.getByRole('textbox', { name: 'Where to next?' });
  await expect(field).toBeFocused();
  await field.fill(typed);
  await page.getByRole('button', { name: place }).first().click();
}

async function findSearches(address: string) {
  const { events } = (await (await fetch(`${address}/mock/events`)).json()) as { events: { searchSubmit?: object }[] };
  return events.flatMap(({ searchSubmit }) => searchSubmit ?? []);
}

test.beforeEach(({ company }) => company.reset());

test('a guest says where, when and for whom, and the results open for exactly that', async ({ page, company }) => {
  await openForm(page);
  await expect(page.getByTestId('book-screen-search-button')).toBeDisabled();
  await chooseDestination(page, 'Lisbon', /^Lisbon/);

  await tap(page, 'book-screen-dates-label');
  await tap(page, `main-calendar-day-${format(checkIn, 'yyyy-MM-dd')}`);
  await tap(page, `main-calendar-day-${format(checkOut, 'yyyy-MM-dd')}`);
  await tap(page, 'calendar-apply');

  await tap(page, 'book-screen-party-composition-label');
  await tap(page, 'party-composition-screen-adults-increment-button');
  await tap(page, 'party-composition-screen-children-increment-button');
  await tap(page, 'party-composition-child-1-age-row');
  await page.getByRole('slider', { name: 'Child 1 Age' }).press('End');
  await page.getByRole('slider', { name: 'Child 1 Age' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('party-composition-child-1-age-row')).toContainText('16');
  await tap(page, 'party-composition-screen-apply-button');

  await expect(page.getByTestId('book-screen-dates-label')).toContainText(`${format(checkIn, 'LLL d')} - `);
  await expect(page.getByTestId('book-screen-dates-label')).toContainText('| 3 Nights');
  await expect(page.getByTestId('book-screen-party-composition-label')).toContainText('1 Room, 3 Guests');
  await tap(page, 'book-screen-search-button');
  await expect(page.getByText(/1 Room, 3 Guests/).filter({ visible: true })).toContainText(format(checkIn, 'MM/dd/yy'));
  await expect
    .poll(() => findSearches(company.address))
    .toEqual([
      expect.objectContaining({
        tabName: 'hotels',
        destination: expect.stringMatching(/^Lisbon/),
        checkIn: format(checkIn, 'MMMM do, yyyy'),
        checkOut: format(checkOut, 'MMMM do, yyyy'),
        nights: 3,
        adults: 2,
        children: 1,
        specialRate: false,
      }),
    ]);

  await page.goBack();
  await expect(page.getByTestId('book-screen-search-button')).toBeEnabled();
});

test('the form and its editors can be used by everyone, on a width of 320 points too', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openForm(page);
  for (const field of ['', 'party-composition', 'special-rates']) {
    // oxlint-disable no-await-in-loop -- one screen after the other
    if (field) await tap(page, `book-screen-${field}-label`);
    await page.waitForTimeout(500); // colours are judged once the screen has come
    await expectUsable(page);
    if (field) await page.goBack();
    // oxlint-enable no-await-in-loop
  }
});

test('the keyboard stays on the category that is shown', async ({ page }) => {
  await openForm(page);
  await page.getByRole('tab', { name: 'Transfers' }).click();
  await expect(page.getByTestId('book-screen-where-to-text')).toBeHidden(); // once the page has slid away
  await page.getByRole('tab', { name: 'Transfers' }).press('Tab');
  await expect(page.getByRole('tab', { name: 'Explore' })).toBeFocused();
});
