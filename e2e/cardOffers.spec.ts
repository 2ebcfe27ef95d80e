import type { Page } from '@playwright/test';

import { chooseRate, getField, tap, typeGuest } from './bookRoom';
import { expect, test } from './test';

test.describe.configure({ timeout: 90_000 }); // from the first search to the application
test.beforeEach(({ company }) => company.reset());

const cash = /^Best Available Rate/;
const getOffer = (page: Page) => page.getByRole('button', { name: 'Zandoro Rewards Credit Card offer' });
const getBadge = (page: Page) => page.getByTestId('barclays-banner-pre-approved-badge');
const getPayment = (page: Page) => page.getByTestId('booking-screen-payment-method-card');
const getPage = (page: Page) => page.frameLocator('iframe:not([inert])');

test('an approved guest applies for the card, comes back to the booking, and is offered it no more', async ({
  page,
}) => {
  await chooseRate(page, cash);
  await expect(getOffer(page)).toBeVisible();
  await expect(getBadge(page)).toBeHidden();
  await typeGuest(page);
  await expect(getBadge(page)).toHaveText("You've been Pre-Selected!");
  await getOffer(page).click();
  await tap(page, 'barclays-offer-bottom-sheet-apply-button');
  await expect(getPage(page).getByText('You are already approved.')).toBeVisible();
  await expect(getPage(page).getByText('12 Maple Avenue, 32801, Orlando, FL, US')).toBeVisible();
  await getPage(page).getByRole('button', { name: 'Send Application' }).click();
  await expect(getPayment(page)).toBeVisible();
  await expect(getOffer(page)).toBeHidden();
  await expect(page.getByTestId('booking-screen-first-name-text-field').getByRole('textbox')).toHaveValue('Ada');
});

test('whom the partner has refused is offered nothing', async ({ page }) => {
  await chooseRate(page, cash);
  await expect(getOffer(page)).toBeVisible();
  await page.getByTestId('booking-screen-last-name-text-field').getByRole('textbox').fill('Lindqvist');
  await page.getByTestId('booking-screen-first-name-text-field').getByRole('textbox').fill('Ada');
  await getField(page, 'country').getByRole('combobox').selectOption('US');
  await page.getByTestId('booking-screen-email-text-field').getByRole('textbox').fill('ada@guests.example');
  await page.getByTestId('booking-screen-email-text-field').getByRole('textbox').blur();
  await expect(getOffer(page)).toBeHidden();
  await expect(getPayment(page)).toBeVisible();
});

const members = [
  ['a Canadian', 'amos', 'Earn points across Canada'],
  ['a member with the smaller card', 'ines', 'Zandoro Rewards Plus'],
  ['a member with the larger card', 'dina', 'Points from your bank account'],
] as const;
for (const [who, member, card] of members) {
  test(`${who} is offered the card that is left to have`, async ({ page }) => {
    await chooseRate(page, cash, member);
    await expect(page.getByText(card)).toBeVisible();
    await expect(page.getByText('Earn 30,000 bonus points')).toBeHidden();
  });
}

const late = [
  [
    'the offer of a bank',
    'odile',
    'graphql/execute.json/zandoro/credit-card-offer-mappings',
    'More nights across Canada',
  ],
  ["the partner's approval", 'greta', 'TQRServices/services/cards/preScreenOffer', "You've been Pre-Selected!"],
  ["the member's own card", 'greta', 'ZORServices/loyalty/V4/member/mycheckWidgetToken', 'Card ending in 4242'],
] as const;
for (const [what, member, path, text] of late) {
  test(`${what} may come late without moving what the guest is about to press`, async ({ page }) => {
    await page.request.post('/mock/trouble', { data: { path: `/${path}`, kind: 'slow', delayMs: 4000 } });
    await chooseRate(page, cash, member);
    const terms = page.getByRole('checkbox', { name: /^Terms of Use/ });
    await terms.scrollIntoViewIfNeeded();
    const before = await terms.boundingBox();
    await expect(page.getByText(text)).toBeVisible();
    await expect(terms).toBeInViewport();
    expect((await terms.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, 0);
  });
}
