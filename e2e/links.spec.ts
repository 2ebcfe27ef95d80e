import type { Page } from '@playwright/test';

import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

const web = 'https://www.zandoro.example';

const getDay = (daysAhead: number) => new Date(Date.now() + daysAhead * 86_400_000).toISOString().slice(0, 10);
const days = [getDay(50), getDay(53)];
const stay = `checkin=${days[0]}&checkout=${days[1]}&adults=2&children=1&childAge=7`;
const write = (options: Intl.DateTimeFormatOptions) =>
  days.map((day) => new Date(day ?? '').toLocaleDateString('en-US', { timeZone: 'UTC', ...options })).join(' - ');
const search = `${write({ year: '2-digit', month: '2-digit', day: '2-digit' })} | 1 Room, 3 Guests`;
const hotel = ['Zandoro Totavra Orlando Library Square', write({ year: 'numeric', month: 'short', day: 'numeric' })];

/** Starts the app by a link, as the system does when a guest presses one in a mail. */
const openLink = (page: Page, link: string, member?: string) =>
  page.goto(
    `/?skipSplash=true&link=${encodeURIComponent(link)}${member ? `&e2eMockEmail=${member}%40guests.example` : ''}`,
  );

/** What a guest must find there. */
const links: readonly (readonly [link: string, sights: readonly (string | RegExp)[], member?: string])[] = [
  [`${web}/search?destination=London&${stay}`, ['London', search]],
  [`${web}/hotels/87041?${stay}`, hotel],
  [`zandoro://hotels/87041?${stay}`, hotel],
  [
    `${web}/hotels/87041/rooms-rates?${stay}&specialRate=AAA`,
    ['Zandoro Totavra Orlando Library Square', 'AAA Rate, Flexible'],
  ],
  [`${web}/zandoro-rewards/deals`, ['Looking for Great Offers?']],
  [`${web}/zandoro-rewards/hotel-deals/city-break`, ['City Break', 'Offer details']],
  [`${web}/zandoro-rewards/join`, ['Join for Free']],
  ['http://localhost/hotels/87041', ['Where to next?']],
  [`${web}/my-account`, ['Hi, Greta!'], 'greta'],
  [`${web}/zandoro-rewards/claim-points?voucherNumber=LAKE2500`, ['Claim Points'], 'greta'],
  [`${web}/zandoro-rewards/book`, ['No Room Chosen Yet'], 'greta'],
];

test('each link opens its screen with its stay', async ({ page }) => {
  for (const [link, sights, member] of links) {
    await test.step(link, async () => {
      await openLink(page, link, member);
      for (const sight of sights) await expect(page.getByText(sight).filter({ visible: true }).first()).toBeVisible();
    });
  }
});

test('the way back from a hotel leads through its town', async ({ page }) => {
  await openLink(page, `${web}/hotels/87041?${stay}&loc=Orlando`);
  await expect(page.getByRole('button', { name: 'Select Room' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText(search)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Book' })).toHaveAttribute('aria-selected', 'true');
});

test('a member’s page opens once the guest has signed in', async ({ page }) => {
  const signIn = page.waitForEvent('popup');
  await openLink(page, `${web}/my-account/reservations`);
  const form = await signIn;
  await form.getByRole('button', { name: /Greta/ }).click();
  await expect(page.getByRole('tab', { name: 'Stays' })).toHaveAttribute('aria-selected', 'true');
});

test('what the app has no screen for opens as the company’s page', async ({ page, company }) => {
  const pages = [
    ['zandoro-rewards/earn', 'Earn Points'],
    ['zandoro-rewards/redeem', 'Redeem Points'],
    ['zandoro-rewards/how-it-works', 'How Zandoro Rewards Works'],
    ['zandoro-rewards/our-brands', 'Our Brands'],
    ['collections/beach', 'Hotel Collections'],
  ] as const;
  for (const [path, title] of pages) {
    await openLink(page, `${company.address}/${path}`);
    await expect(page.frameLocator('iframe').getByRole('heading', { name: title })).toBeVisible();
  }
});
