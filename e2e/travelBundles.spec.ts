import { getCruiseSearchRedirectUrl } from '@/screens/search/Book/bundles/getCruiseSearchRedirectUrl';
import { parseWidgetSearchUrl } from '@/screens/search/Book/bundles/parseWidgetSearchUrl';
import type { TravelBundleTabKey } from '@/screens/search/Book/bundles/travelBundleTabs';
import { buildWidgetHtml } from '@/screens/search/Book/bundles/widgetPage';
import type { Page } from '@playwright/test';

import { expect, test } from './test';

// The partner's form takes its letters from another host.
test.use({ mayAskOthers: true });

const scriptPath = '/travel-packages/widgetv3/app.umd.js';

/** Opens the page that the app writes around the partner's form, as the phone's web view does. */
async function openWidget(page: Page, endpoint: string, activeTab: TravelBundleTabKey) {
  const messages: unknown[] = [];
  await page.exposeFunction('receive', (text: string) => messages.push(JSON.parse(text)));
  await page.addInitScript('window.ReactNativeWebView = { postMessage: window.receive }');
  const body = buildWidgetHtml({ activeTab, language: 'en-us', endpoint, scriptPath, retryCount: 0 });
  await page.route(/fonts\.example/, (route) => route.abort());
  await page.route(`${endpoint}/`, (route) => route.fulfill({ body, contentType: 'text/html' }));
  await page.goto(endpoint);
  await expect.poll(() => messages).toEqual([{ type: 'widget-ready' }]);
  return messages;
}

/** Sends the form; gives the address of the results without going there. */
async function search(page: Page): Promise<string> {
  await page.route(/\/search/, (route) => route.abort());
  const leading = page.waitForRequest(/\/search/);
  await page.getByRole('button', { name: 'Search' }).click();
  return (await leading).url();
}

test('shows one category without the tabs of the form, and tells the app what is searched for', async ({
  page,
  company,
}) => {
  const messages = await openWidget(page, company.address, 'all_inclusive');
  await expect(page.getByText('Cruises')).toBeHidden();
  await page.getByLabel('To').fill('Cancún & Tulum');
  await page.getByLabel('Check-in').fill('2027-03-14');
  await page.getByLabel('Check-out').fill('2027-03-21');
  await page.getByLabel('Travelers').fill('1 Room, 2 Adults, 1 Child');
  const submitUrl = await search(page);
  expect(messages.at(-1)).toEqual({ type: 'search-submitted', submitUrl });
  expect(parseWidgetSearchUrl(submitUrl)).toMatchObject({
    tabName: 'All Inclusive',
    destination: 'Cancún & Tulum',
    checkIn: 'March 14th, 2027',
    nights: 7,
    totalGuests: 3,
  });
});

test('cruises learn that the app asks', async ({ page, company }) => {
  await openWidget(page, company.address, 'cruises');
  await page.getByLabel('To').fill('Caribbean');
  const address = await search(page);
  expect(getCruiseSearchRedirectUrl(address)).toBe(`${address}&src=mobileApp`);
});
