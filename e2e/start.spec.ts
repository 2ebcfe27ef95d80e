import { expect, test } from './test';

const explore = { name: 'Explore' };

test('the logo shows before any script has run', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page).toHaveTitle('Zandoro');
  await expect(page.locator('img')).toBeInViewport();
});

test("the browser's Back leaves a tab, not the app", async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Stays' }).click();
  await expect(page.getByRole('tab', explore)).toHaveAttribute('aria-selected', 'false');
  await page.goBack();
  await expect(page.getByRole('tab', explore)).toHaveAttribute('aria-selected', 'true');
});

test("the browser's Back closes what lies over a screen before it leaves the screen", async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Book' }).click();
  await page.getByTestId('book-screen-party-composition-label').click();
  await page.getByTestId('party-composition-screen-children-increment-button').click();
  const age = page.getByTestId('party-composition-child-1-age-row');
  await age.click();
  await expect(page.getByRole('dialog').locator(':focus')).toBeVisible(); // before that it hears no key
  await page.goBack();
  await expect(page.getByRole('slider')).toHaveCount(0);
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(age).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('book-screen-search-button')).toBeVisible();
});

test('a damaged memory of the last visit keeps nobody out', async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await expect(page.getByRole('tab', explore)).toBeVisible();
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"auth":[7],"app":');
  });
  await page.reload();
  await expect(page.getByRole('tab', explore)).toBeVisible();
});
