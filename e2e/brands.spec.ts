import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a member finds a hotel through its brand, hearts it and comes to its rooms', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=nia@guests.example');
  await page.getByTestId('home-screen-discover-more-card-our-brands-cta').click();
  await expect(page.getByRole('heading', { name: 'Hotels', exact: true })).toBeVisible();

  await page.getByRole('tab', { name: 'Condos & Resorts' }).click();
  await expect(page.getByRole('heading', { name: 'Condos & Resorts' })).toBeVisible();
  await page.getByRole('button', { name: 'Surplo Holidays' }).click();

  const hotel = page.getByRole('button', { name: /^Surplo Holidays .+, Florida$/ });
  await expect(hotel).toBeVisible();
  await page.getByRole('button', { name: 'Add to Favorites' }).first().click();
  await expect(page.getByRole('button', { name: 'Remove from Favorites' })).toHaveCount(1);
  await hotel.click();
  await page.getByRole('button', { name: 'Select Room', disabled: false }).click();
  await expect(page.getByTestId('rooms-and-rates-screen-room-card-name').first()).toBeVisible();
});
