import { AxeBuilder } from '@axe-core/playwright';

import { searchFor } from './searchFor';
import { expect, test } from './test';

const bubbles = /^\d+ properties$/;

test('a guest opens a bubble and finds a price, which its card repeats', async ({ page }) => {
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Miami, FL, USA');
  const openMap = page.getByRole('button', { name: 'Map', exact: true });
  await openMap.waitFor();
  expect(requests.filter((address) => /BrowserMap|maps\/tiles/.test(address))).toEqual([]);

  await openMap.click();
  const map = page.getByRole('region', { name: 'Map' });
  await map.getByRole('button', { name: bubbles }).first().press('Enter');
  const pin = map.getByRole('button', { name: /, Price \$/ }).first();
  await pin.waitFor();
  await page.waitForTimeout(500); // colours are judged once the pins have come
  const { violations } = await new AxeBuilder({ page }).include('[aria-label="Map"]').analyze();
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);

  const [name = '', price = ''] = ((await pin.getAttribute('aria-label')) ?? '').split(', Price ');
  await pin.press('Enter');
  await expect(page.getByRole('button', { name: new RegExp(`${name}.*From \\${price} USD`) })).toBeInViewport();
  await expect(page.getByRole('dialog', { name })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(pin).toBeFocused();

  // Whoever comes back from the hotel finds the map where it was.
  await pin.press('Enter');
  await page
    .getByRole('dialog', { name })
    .getByRole('button', { name: new RegExp(name) })
    .press('Enter');
  await expect(map).toBeHidden();
  await page.goBack();
  await expect(pin).toBeFocused();
});

test('prices show even while the land cannot be drawn', async ({ page, company }) => {
  const trouble = { path: '/maps/tiles', kind: 'httpError' };
  await page.request.post(`${company.address}/mock/trouble`, { data: trouble });
  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Berlin, Germany');
  await page.getByRole('button', { name: 'Map', exact: true }).click();
  await expect(page.getByRole('region', { name: 'Map' }).getByRole('button', { name: bubbles }).first()).toBeVisible();
  await page.request.delete(`${company.address}/mock/trouble`);
});

test('a guest who closes the map while it still zooms meets no error', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Miami, FL, USA');
  await page.getByRole('button', { name: 'Map', exact: true }).click();
  const map = page.getByRole('region', { name: 'Map' });
  await map.getByRole('button', { name: bubbles }).first().press('Enter');
  await expect(map.locator('.leaflet-zoom-anim')).toBeAttached();
  await page.getByRole('button', { name: 'List', exact: true }).press('Enter');
  await expect(map).toBeHidden();
  await page.waitForTimeout(500); // a zoom takes a quarter of a second
  expect(errors).toEqual([]);
});
