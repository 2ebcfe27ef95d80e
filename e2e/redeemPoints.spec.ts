import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a member reads what partners give for points, and is known at the one chosen', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Redeem', exact: true }).click();

  await page.getByRole('button', { name: 'Learn More, Tours & Activities' }).click();
  const tours = page.getByRole('dialog', { name: 'Tours & Activities' });
  await expect(tours.getByRole('link', { name: 'Guided Tours' })).toBeVisible();
  await tours.getByRole('button', { name: 'Close' }).click();
  await expect(tours).toBeHidden();

  await page.getByRole('button', { name: 'Learn More, Gift Cards' }).click();
  const cards = page.getByRole('dialog', { name: 'Gift Cards' });
  await cards.getByRole('button', { name: 'Learn More' }).click();
  await expect(page.frameLocator('iframe').getByText('You are signed in as Greta Oduya.')).toBeVisible();
  await expect(cards).toBeHidden();

  await page.goBack();
  await page.getByRole('button', { name: 'Learn More, Tours & Activities' }).click();
  await expect(tours.getByRole('link', { name: 'Guided Tours' })).toBeVisible();
});
