import type { Page } from '@playwright/test';

import { swipeSlowly } from './swipe';
import { expect, test } from './test';

async function openProgramme(page: Page, member?: string) {
  await page.goto(`/?skipSplash=true${member ? `&e2eMockEmail=${member}%40guests.example` : ''}`);
  await page.getByRole('tab', { name: member ? 'Account' : 'Sign In' }).click();
  await page.getByTestId('explore-more-zandoro-rewards').click();
  await expect(page.getByRole('heading', { name: 'Zandoro Rewards', exact: true })).toBeVisible();
}

const getLeft = async (page: Page, testID: string) => (await page.getByTestId(testID).boundingBox())?.x ?? Number.NaN;

test('members begin with the perks of their own level', async ({ page }) => {
  await openProgramme(page, 'theo');
  await expect(page.getByRole('slider')).toHaveAccessibleName(/^Titanium Member Perks/);
  await expect(page.getByText('Avis Presidents Club')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Join For Free' })).toBeHidden();
});

test('guests begin with the first level, and are invited', async ({ page }) => {
  await openProgramme(page);
  const perks = page.getByRole('slider');
  await expect(perks).toHaveAccessibleName(/^Blue Member Perks/);
  await perks.press('ArrowRight');
  await expect(perks).toHaveAccessibleName(/^Gold Member Perks/);
  await expect(page.getByText('Late Checkout')).toBeInViewport();
  await swipeSlowly(perks);
  await expect(perks).toHaveAccessibleName(/^Platinum Member Perks/);
  await expect.poll(() => getLeft(page, 'explore-zr-member-perks-carousel-slide-P')).toBe(0);
  await page.getByRole('button', { name: 'Join Today' }).click();
  await expect(page.getByRole('heading', { name: 'Zandoro Rewards', exact: true })).toBeHidden();
});

test('a row of cards rests on a card, moved by mouse, keyboard or touch', async ({ page }) => {
  await openProgramme(page, 'greta');
  const card = 'explore-zr-earn-points-carousel-card-';
  const [first, second, third] = ['hotel', 'creditCards', 'rentalCars'].map((name) => card + name) as [
    string,
    string,
    string,
  ];
  const picture = page.getByTestId(first);
  await picture.scrollIntoViewIfNeeded();
  const start = await getLeft(page, first);

  await picture.hover();
  await page.mouse.down();
  await page.mouse.move(60, 400, { steps: 8 });
  await page.mouse.up();
  await expect.poll(() => getLeft(page, second)).toBe(start);

  await page.getByRole('link', { name: 'Learn More, Zandoro Credit & Debit Cards' }).press('ArrowRight');
  await expect.poll(() => getLeft(page, third)).toBe(start);

  await page.getByTestId('explore-zr-earn-points-carousel-snap-carousel').evaluate((row) => row.scrollBy(-200, 0));
  await expect.poll(() => getLeft(page, second)).toBe(start);
});

test('every next step opens its own screen, and the way back ends where it began', async ({ page }) => {
  await openProgramme(page, 'greta');
  for (const [role, name, heading] of [
    ['link', 'See All Level Perks', 'Member Levels'],
    ['button', 'More Ways to Earn', /Earn/],
    ['button', 'More Ways to Redeem', /Redeem/],
    ['button', 'Keep Exploring', 'Our Brands'],
  ] as const) {
    const step = page.getByRole(role, { name });
    await step.press('Enter');
    await expect(step).toBeHidden();
    await expect(page.getByRole('heading', { name: heading }).last()).toBeVisible();
    await page.goBack();
    await expect(step).toBeInViewport();
  }
  await page.getByRole('link', { name: 'Book Now, Free Nights' }).click();
  await expect(page.getByRole('tab', { name: 'Book' })).toHaveAttribute('aria-selected', 'true');
});
