import { expect, test } from './test';

test('a tester opens the menu, moves to Korea and comes back', async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await page.getByTestId('help-support-app-info').click();
  await page.getByTestId('app-info-version-text').click({ clickCount: 5 });

  await expect(page.getByRole('radio', { name: 'MOCK' })).toBeChecked();
  await page.getByTestId('country-override-kr').click();
  await expect(page.getByTestId('country-override-active-value')).toHaveText('KR');
  await page.getByTestId('country-override-none').click();
  await expect(page.getByTestId('country-override-active-value')).toHaveText('Default (Akamai)');

  await page.getByTestId('go-back-button').filter({ visible: true }).click();
  await expect(page.getByTestId('app-info-version-text')).toBeVisible();
});
