import type { Page } from '@playwright/test';

import { tap } from './bookRoom';
import { expectUsable } from './expectUsable';
import { readRecord } from './readRecord';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openPreferences(page: Page) {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await tap(page, 'account-info-preferences');
}

/** Opens a section's sheet, chooses there, and applies it. */
async function change(page: Page, section: string, choose: () => Promise<unknown>) {
  await tap(page, `${section}-preferences-section-edit-button`);
  await choose();
  await expectUsable(page);
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('what a member wishes for in hotels, rooms, work and miles is there after a reload', async ({ page }) => {
  const choose = (role: 'checkbox' | 'radio', name: string) => page.getByRole(role, { name }).click();
  const type = (name: string, text: string) => page.getByRole('textbox', { name: `${name} Input` }).fill(text);
  const select = (name: string, option: string) => page.getByRole('combobox', { name }).selectOption(option);

  await openPreferences(page);
  await change(page, 'search-results', async () => {
    await choose('radio', 'Distance');
    await choose('checkbox', 'Free Breakfast');
    await choose('radio', 'Skerrow by Zandoro');
  });
  await change(page, 'room-type', async () => {
    await choose('radio', 'Two beds');
    await choose('checkbox', 'Accessible Room');
    await type('Corporate Code', '1000 037 915');
  });
  await change(page, 'business-travel', async () => {
    await choose('checkbox', 'Traveling for work');
    await select('Customer Type', 'I am a Travel Advisor');
  });
  await change(page, 'earning', async () => {
    await choose('radio', 'Airline Miles');
    await select('Frequent Travel Partner', 'Pegasus Airlines');
    await type('Frequent Travel Partner Number', 'PG 4711');
  });

  await openPreferences(page);
  const summary = [
    ['search-results', 'Sort ByDistanceAmenities FilterFree BreakfastBrands FilterSkerrow by Zandoro'],
    ['room-type', 'Room TypeTwo bedsAccessibilityAccessible RoomSmokingNon SmokingCorporate Code1000037915'],
    ['business-travel', 'Business TravelI am a Travel Advisor'],
    ['earning', 'Points TypePegasus Airlines'],
  ] as const;
  for (const [section, text] of summary) {
    // oxlint-disable-next-line no-await-in-loop
    await expect(page.getByTestId(`${section}-preferences-section`)).toContainText(text);
  }
  const { preferences, aliases } = await readRecord(page);
  expect(preferences).toContainEqual(expect.objectContaining({ preferenceRuleCode: 'BRAND_PREF', value: 'SK' }));
  expect(preferences).toContainEqual(
    expect.objectContaining({ preferenceRuleCode: 'BUSTRAV', value: 'Travel Advisor' }),
  );
  expect(aliases).toMatchObject([{ typeCode: 'PartnerPreferred', partnerProgramCode: 'PGA', alias: 'PG 4711' }]);
});
