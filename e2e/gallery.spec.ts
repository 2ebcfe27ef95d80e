/*
 * Checks the gallery's components in a browser: first every listed section for accessibility and
 * width, then sheets, toasts, carousels and hotel cards one behaviour at a time. Each test loads
 * its section afresh, so none depends on another. Within a test the focus carries over from step
 * to step, and many steps press keys on whatever has it.
 */
import { AxeBuilder } from '@axe-core/playwright';

import { expect, test } from './test';

test.use({ site: 'dist-gallery', mayAskOthers: true });

/**
 * The names have to equal those in the gallery's list, as the page filters by exact name. A
 * section that is added there but not here gets no test from the loop below.
 */
const sections = [
  'Texts',
  'Buttons',
  'Loading',
  'Images',
  'Cards',
  'HotelCards',
  'Rates',
  'Prices',
  'Confirmations',
  'Carousels',
  'Notices',
  'Sheets',
  'Fields',
  'Choices',
  'Forms',
  'Footers',
  'Containers',
  'Payment',
  'WebPages',
];

for (const section of sections) {
  test(`${section}: everyone can use them, on a width of 320 points too`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 800 });
    await page.goto(`/?section=${section}`);
    // Waiting for the heading keeps the analysis from passing on a page that has not drawn
    // anything yet.
    await expect(page.getByRole('heading', { name: section })).toBeVisible();
    const { violations } = await new AxeBuilder({ page }).analyze();
    // Rule and markup are joined into one line for each element, so a failure shows at once what
    // is wrong and where.
    expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
    // Zero means that nothing sticks out sideways; content 330 wide in a box of 320 would give 10.
    expect(await page.getByRole('main').evaluate((main) => main.scrollWidth - main.clientWidth)).toBe(0);
  });
}

test('a sheet takes the focus, closes with Escape and gives the focus back', async ({ page }) => {
  await page.goto('/?section=Sheets');
  const opener = page.getByRole('button', { name: 'Sheet with pictures' });
  await opener.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Pictures Bottom sheet modal' });
  await expect(sheet).toBeFocused();
  await expect(sheet.getByRole('button', { name: 'Close gallery' })).toBeInViewport();
  expect((await new AxeBuilder({ page }).analyze()).violations.map(({ id }) => id)).toEqual([]);
  // The sheet itself has the focus here, so a step back has to land on its close button and not on
  // the page behind.
  await sheet.press('Shift+Tab');
  await expect(sheet.getByRole('button', { name: 'Close gallery' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(opener).toBeFocused();
  // A second opening shows that giving the focus back has not kept the sheet from taking it again.
  await opener.press('Enter');
  await expect(sheet).toBeFocused();
});

test('a sheet opens again after its caller was told that it has gone', async ({ page }) => {
  await page.goto('/?section=Sheets');
  const sheet = page.getByRole('dialog', { name: 'Rollover nights Bottom sheet modal' });
  // The count rises only when the caller hears of a closing: 0 at the first opening, 1 at the
  // second.
  for (const closings of [0, 1]) {
    await page.getByRole('button', { name: 'Sheet with its own header' }).click();
    await expect(sheet.getByText(`Closed so far: ${closings}`)).toBeInViewport();
    await sheet.getByText('Close', { exact: true }).click();
    await expect(sheet).toHaveCount(0);
  }
});

test('the keyboard goes round a sheet and the toast above it', async ({ page }) => {
  await page.goto('/?section=Sheets');
  await page.getByRole('button', { name: 'Sheet with its own header' }).press('Enter');
  const learnMore = page.getByRole('button', { name: 'Learn more' });
  await learnMore.press('Enter');
  const closeToast = page.getByTestId('toast-close-button');
  await expect(closeToast).toBeInViewport();
  // The focus starts on "Learn more", so three Tabs make one full round: the sheet's Close, the
  // toast's, and back to the start.
  for (const next of [page.getByRole('dialog').getByRole('button', { name: 'Close' }), closeToast, learnMore]) {
    await page.keyboard.press('Tab');
    await expect(next).toBeFocused();
  }
  await page.keyboard.press('Shift+Tab');
  await expect(closeToast).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(closeToast).toHaveCount(0);
  // The focused button has just gone with its toast; the next Tab must still find its way back
  // into the sheet.
  await page.keyboard.press('Tab');
  await expect(learnMore).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a toast is read out, stays in reach of the keyboard and closes', async ({ page }) => {
  await page.goto('/?section=Notices');
  await page.getByRole('button', { name: 'Error toast' }).press('Enter');
  await expect(page.getByRole('status').last()).toHaveText(
    'An Error Has Occurred. Your card was declined. Try another one.',
  );
  expect((await new AxeBuilder({ page }).analyze()).violations.map(({ id }) => id)).toEqual([]);
  await page.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(page.getByTestId('toast-container')).toHaveCount(0);
});

test('a carousel turns with a swipe and with the arrow keys, round its end', async ({ page }) => {
  await page.goto('/?section=Carousels');
  const counter = page.getByTestId('hero-counter-text');
  const carousel = page.getByRole('slider', { name: 'The lake at dusk, item 1 of 7' }).first();
  // Left from item 1 of 7 has to wrap round to item 7.
  await carousel.press('ArrowLeft');
  await expect(counter).toHaveText('7/7');
  await expect(page.getByRole('status')).toHaveText('Item 7 of 7, By the park');
  await page.mouse.move(300, 300);
  await page.mouse.down();
  // A finger takes its time: without speed there is no swipe.
  for (let x = 280; x >= 80; x -= 20) {
    await page.mouse.move(x, 300);
    await page.waitForTimeout(10);
  }
  await page.mouse.up();
  await expect(counter).toHaveText('1/7');
});

test('a press on a slide opens the slide, one on its offer the offer alone', async ({ page }) => {
  await page.goto('/?section=Carousels');
  const toast = page.getByTestId('toast-text');
  const shown: string[] = [];
  // Every toast text is collected, since a wrong toast could be replaced before the final check
  // sees it. The function has to exist in the page before the observer calls it.
  await page.exposeFunction('report', (text: string) => shown.push(text));
  await page.evaluate(() => {
    const { report } = window as unknown as { report: (text: string) => void };
    new MutationObserver(() => {
      const text = document.querySelector('[data-testid="toast-text"]')?.textContent;
      if (text) report(text);
    }).observe(document.body, { characterData: true, childList: true, subtree: true });
  });
  await page.getByTestId('carousel-offer').click();
  await expect(toast).toHaveText('Members only');
  expect(shown).not.toContain('The lake at dusk');
  // Pressed by position, to hit the slide itself beside its offer.
  await page.mouse.click(340, 250);
  await expect(toast).toHaveText('The lake at dusk');
});

test('a hotel card says everything once, and its parts follow one another on the keyboard', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 800 });
  await page.goto('/?section=HotelCards');
  // Matches a name like "Inn, 2 mi away, 4.5 out of 5 stars, From $99.00 USD": everything in one
  // label, in this order.
  const card = page.getByRole('button', { name: /^\w.+, \d.* away, .+ out of 5 stars, From \$\d+\.\d\d USD/ }).first();
  const photos = page.getByRole('slider').first();
  await expect(photos).toBeVisible();
  expect((await new AxeBuilder({ page }).analyze()).violations.map(({ id }) => id)).toEqual([]);
  expect(await page.getByRole('main').evaluate((main) => main.scrollWidth - main.clientWidth)).toBe(0);
  await card.focus();
  for (const part of [page.getByRole('button', { name: 'Price Calendar' }).first(), photos]) {
    await page.keyboard.press('Tab');
    await expect(part).toBeFocused();
  }
  // The third stop is the heart. Its name changes when pressed, yet the focus has to stay on it.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Remove from Favorites' })).toBeFocused();
});
