import { expect, test } from './test';

const explore = { name: 'Explore' };

test('the logo shows before any script has run', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page).toHaveTitle('Zandoro');
  await expect(page.locator('img')).toBeInViewport();
});

test("the browser's Back leaves a tab, not the app", async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Stays' }).click();
  await expect(page.getByRole('tab', explore)).toHaveAttribute('aria-selected', 'false');
  await page.goBack();
  await expect(page.getByRole('tab', explore)).toHaveAttribute('aria-selected', 'true');
});

test('a damaged memory of the last visit keeps nobody out', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', explore)).toBeVisible();
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"auth":[7],"app":');
  });
  await page.reload();
  await expect(page.getByRole('tab', explore)).toBeVisible();
});
