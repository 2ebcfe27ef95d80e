import { expectUsable } from './expectUsable';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a guest looks around the hotel on the map and in the list, and opens a place’s page', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await page.getByRole('tab', { name: 'Stays' }).click();
  await page.getByRole('button', { name: 'Keep Exploring' }).click();
  const map = page.getByRole('region', { name: 'Area Attractions' });
  const pin = map.getByRole('button', { name: /^\d+\. / }).first();
  await expect(pin).toBeVisible();
  await expectUsable(page);

  const name = (await pin.getAttribute('aria-label')) ?? '';
  await pin.press('Enter');
  const preview = page.getByTestId('area-attractions-preview');
  await expect(preview).toContainText(name);
  await preview.click();
  const title = name.replace(/^\d+\. /, '');
  await expect(page.frameLocator('iframe').getByRole('heading', { name: title })).toBeVisible();
  await page.goBack();
  await expect(preview).toBeVisible();

  await map.click({ position: { x: 10, y: 200 } });
  await expect(preview).toBeHidden();
  await page.getByRole('button', { name: 'List', exact: true }).click();
  await expect(page.getByRole('button', { name: /^1\. / })).toBeVisible();
  await expectUsable(page);
});

test('a search that failed is tried again', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await page.getByRole('tab', { name: 'Stays' }).click();
  const explore = page.getByRole('button', { name: 'Keep Exploring' });
  await explore.waitFor();
  await page.request.post('/mock/trouble', { data: { path: '/foursquare/places', kind: 'httpError' } });
  await explore.click();
  await expect(page.getByText("Attractions couldn't be loaded")).toBeVisible();
  await page.request.delete('/mock/trouble');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: /^\d+\. / }).first()).toBeVisible();
});
