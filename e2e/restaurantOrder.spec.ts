import { bookTonight, tap } from './bookRoom';
import { expectUsable } from './expectUsable';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a member of two stays orders dinner to one of them, and comes back to that one', async ({ page }) => {
  const number = await bookTonight(page, 'greta');
  const tomorrow = new Date();
  tomorrow.setDate(tomorrow.getDate() + 1);
  await page.clock.install({ time: tomorrow.setHours(8, 0) }); // both stays have begun, and neither is over
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await page.getByRole('tab', { name: 'Stays' }).click();
  const stay = page.getByText(/^Confirmation #/).filter({ visible: true });
  await expect(stay).not.toContainText(number);
  await page.getByRole('button', { name: 'See All Stays' }).click();
  await tap(page, `upcoming-stay-card-${number}`);
  await expect(stay).toContainText(number);

  await page.getByRole('button', { name: /^Order Applebee's/ }).click();
  const offer = page.getByRole('dialog', { name: 'Free delivery, and points for dinner' });
  await expect(offer).toBeVisible();
  await expectUsable(page);
  await offer.getByRole('button', { name: 'Terms of Use' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Applebee’s Terms of Use' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await offer.getByRole('button', { name: 'CONTINUE' }).click();

  const restaurant = page.frameLocator('iframe');
  await expect(restaurant.getByText('Surplo Holidays Orlando Arts District')).toBeVisible();
  await restaurant.getByRole('button', { name: 'Garden Salad' }).click();
  await expect(restaurant.getByRole('status')).toContainText('on its way');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(stay).toContainText(number);
  await expect(offer).toBeHidden();
});
