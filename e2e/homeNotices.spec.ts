import type { Page } from '@playwright/test';

import { expect, test } from './test';

const openHome = (page: Page, member = 'greta') => page.goto(`/?skipSplash=true&e2eMockEmail=${member}@guests.example`);

const publish = (address: string, alerts: string[]) =>
  fetch(`${address}/mock/alerts`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(alerts),
  });

test.afterEach(async ({ company }) => company.reset());

test('an outage comes first and once, an alert until it is dealt with', async ({ page, company }) => {
  await publish(company.address, ['general', 'outage']);
  const outage = page.getByRole('dialog', { name: 'We’ll Be Right Back' });
  const alert = page.getByRole('dialog', { name: 'Storm on the Gulf Coast' });
  await openHome(page);
  await expect(outage).toBeVisible();
  await expect(alert).toBeHidden();
  await outage.getByRole('button', { name: 'Close' }).click();
  await alert.getByRole('button', { name: 'Not Now' }).click();
  await expect(alert).toBeHidden();

  await page.reload();
  await alert.getByRole('button', { name: 'What to Do' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'How Can We Help?' })).toBeVisible();
  await expect(alert).toBeHidden();

  await openHome(page);
  await expect(page.getByText('Take Another Look')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('an outage that comes over another page closes, whatever has opened since', async ({ page, company }) => {
  await publish(company.address, ['outage']);
  const path = '/graphql/execute.json/zandoro/mobile-alerts';
  await page.request.post('/mock/trouble', { data: { path, kind: 'httpError' } });
  await openHome(page);
  await page.getByTestId('home-screen-page-header-search-box').click();
  await page.request.delete('/mock/trouble');
  const outage = page.getByRole('dialog', { name: 'We’ll Be Right Back' });
  await expect(outage).toBeVisible();
  const data = { url: 'https://www.zandoro.example/zandoro-rewards/hotel-deals/nothing' };
  await page.request.post('/mock/push', { data: { member: 'greta@guests.example', title: 'Your Offers', data } });
  await page.getByRole('button', { name: 'Your Offers' }).click();
  await expect(page.getByRole('heading', { name: 'Deals & Offers' })).toBeInViewport();
  await outage.getByRole('button', { name: 'Close' }).click();
  await expect(outage).toBeHidden();
});

test('the message of an outage is as high as its text, and its links open in the app', async ({ page, company }) => {
  await publish(company.address, ['outage']);
  await openHome(page);
  const message = page.getByTestId('outage-message-container');
  const link = message.frameLocator('iframe').getByRole('link', { name: 'Ask us about one' });
  await expect
    .poll(async () => {
      const [box, end] = [await message.boundingBox(), await link.boundingBox()];
      return box && end && Math.abs(box.y + box.height - end.y - end.height) < 4;
    })
    .toBe(true);
  await link.click();
  await expect(page.getByTestId('outage-notification-overlay')).toBeHidden();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'How Can We Help?' })).toBeVisible();
});

test('a touched hotel opens, also the one at the edge; its heart only keeps it', async ({ page }) => {
  await openHome(page, 'dina');
  const section = page.getByTestId('home-screen-take-another-look');
  await section.scrollIntoViewIfNeeded();
  const heart = page.getByTestId('home-screen-take-another-look-heart-0');
  await heart.click();
  await expect(heart).toHaveAccessibleName('Remove from Favorites');
  await expect(section).toBeVisible();

  const edge = await section.boundingBox();
  await page.mouse.click(380, (edge?.y ?? 0) + 120);
  await expect(page.getByRole('heading', { name: 'Tressal Suites by Zandoro Berlin Convention Center' })).toBeVisible();
});
