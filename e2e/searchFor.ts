import type { Page } from '@playwright/test';

const tap = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).click();

/** Searches for hotels from the form, with the dates and guests that it holds. */
export async function searchFor(page: Page, place: string) {
  await page.getByRole('tab', { name: 'Book' }).click();
  await tap(page, 'book-screen-where-to-text');
  await page.getByRole('textbox', { name: 'Where to next?' }).fill(place);
  await page
    .getByRole('button', { name: new RegExp(`^${place}`) })
    .first()
    .click();
  await tap(page, 'book-screen-search-button');
}
