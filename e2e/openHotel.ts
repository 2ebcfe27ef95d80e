import type { Page } from '@playwright/test';

import { searchFor } from './searchFor';

const tap = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).click();

/** The company's largest hotel: thirty kinds of rooms at a dozen rates each, and open on every day. */
export const largestHotel = { code: '59234', brand: 'Surplo', name: 'Surplo Holidays Orlando Arts District' };

/** Searches in Orlando, picks the brand and opens the hotel, as a guest who knows where to stay. */
export async function openHotel(page: Page, hotel = largestHotel) {
  await searchFor(page, 'Orlando');
  await tap(page, 'search-results-header-filter-button');
  await page.getByRole('button', { name: /^Brands/ }).click();
  await page.getByRole('checkbox', { name: new RegExp(`^${hotel.brand}`) }).click();
  await tap(page, 'search_results_screen_filter_apply_button');
  await page.getByRole('button', { name: new RegExp(`^${hotel.name}`) }).click();
}

/** Starts the app and opens the hotel that stands first in Orlando. */
export async function openFirstHotel(page: Page) {
  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Orlando');
  await page
    .getByTestId(/^search-results-property-card-/)
    .first()
    .click();
}
