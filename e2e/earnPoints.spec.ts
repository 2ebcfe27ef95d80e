import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a member reads which stays count, and is known on the partner’s page as soon as that answers', async ({
  page,
}) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Earn', exact: true }).click();
  await page.getByRole('link', { name: 'What Is a Qualified Stay?' }).click();
  const sheet = page.getByRole('dialog', { name: 'Qualified Stays' });
  await expect(sheet).toContainText('You earn 10 points for every dollar');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(sheet).toBeHidden();

  await page.request.post('/mock/trouble', { data: { path: '/sites', kind: 'httpError' } });
  await page.getByRole('button', { name: 'Learn More, Buy Points' }).click();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await page.request.delete('/mock/trouble');
  await retry.click();
  await expect(page.frameLocator('iframe').getByText('You are signed in as Greta Oduya.')).toBeVisible();
});

test('a guest signs in first, and then is known there too', async ({ page }) => {
  await page.goto('/?skipSplash=true');
  await page.getByRole('button', { name: 'Earn', exact: true }).click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Learn More, Buy Points' }).click();
  await (await opening).getByRole('button', { name: 'Pavel' }).click();
  await expect(page.frameLocator('iframe').getByText('You are signed in as Pavel Moreno.')).toBeVisible();
});
