import type { Page } from '@playwright/test';

/** The lists of a member whose tab begins with the stay that is under way. */
export async function openAllStays(page: Page) {
  await page.getByRole('tab', { name: 'Stays' }).click();
  await page.getByRole('button', { name: 'See All Stays' }).click();
}
