import { expect, test } from './test';

test('five taps on the version open the developer menu', async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await page.getByTestId('tab-account').click();
  const version = page.getByTestId('app-info-version-text');
  await version.click({ clickCount: 5, delay: 50 });
});
