import { expectUsable } from './expectUsable';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a member of the highest level reads through all five, whose titles stay in view, and goes on to book', async ({
  page,
}) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=theo%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Benefits' }).click();
  await expect(page.getByRole('heading', { name: 'Stay More Nights, Unlock More Perks' })).toBeVisible();
  await expectUsable(page);

  const getTop = async (level: string) => {
    const box = await page.getByRole('heading', { name: `${level} Perks` }).boundingBox();
    return Math.round(box?.y ?? 0);
  };
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    const [blue = 0, ...tops] = await Promise.all(['Blue', 'Gold', 'Platinum', 'Diamond', 'Titanium'].map(getTop));
    expect(tops.map((top) => top - blue)).toEqual([55, 110, 165, 220]);
  }).toPass();
  await expectUsable(page);

  const details = page.getByRole('button', { name: 'See Details, 30,000 Bonus Points a Year' });
  await page.getByRole('button', { name: 'Call Concierge' }).focus();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(details).toBeFocused();
  await details.click(); // nothing lies over it any more
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Free Nights' })).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Book a Stay' }).click();
  await expect(page.getByRole('tab', { name: 'Book' })).toHaveAttribute('aria-selected', 'true');
});
