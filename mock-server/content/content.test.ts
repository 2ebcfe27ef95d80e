/*
 * Runs the app's own content readers against a company that lives in the test process, so a reader
 * and the document it asks for are checked together. Before the tests, both HTTP clients get
 * `answer` as their adapter, and a reader's axios request then becomes a `company.request` call
 * whose JSON goes back through the client. Where the raw reply matters, as for addresses and
 * pictures, a test calls `company.request` itself. The tests share one company with a fixed day,
 * so what one of them posts to it can be seen by those that run later.
 */
import type { InternalAxiosRequestConfig } from 'axios';

import { buildMobileAppConfigQueryUrl } from '@/content/appConfig/address';
import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { contentService } from '@/content/contentService';
import { getAllBrandDetails } from '@/content/fetchers/properties';
import { getSearchAlertContent } from '@/content/fetchers/search';
import { transformPolicies } from '@/content/legal/useGetLegalCopy';
import { getContentFragments } from '@/services/contentFragments';
import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { createCompany } from '../app';
import { scenes } from './scenes';

/**
 * The offers test compares end dates with this same day, written out a second time there. Change
 * both together.
 */
const company = createCompany({ today: '2026-05-04' });

/**
 * Stands in for axios's network adapter: it takes the finished request config and must resolve to
 * a full axios response. Only the path, the query, the method and the body are handed on; the host
 * and the request headers are dropped.
 */
const answer = async (config: InternalAxiosRequestConfig) => {
  const { pathname, search } = new URL(apiClient.getHttpInstance().getUri(config));
  const response = await company.request(pathname + search, { method: config.method, body: config.data as string });
  // An adapter has to reject failures itself. Without this throw, the body of a 404 would reach
  // the reader as content, because the response built below states status 200 whatever came in.
  if (!response.ok) throw new Error(`${response.status} ${pathname}`);
  return { data: await response.json(), status: 200, statusText: 'OK', headers: {}, config };
};

/** The app's own clients, answered by the company without a network. */
beforeAll(() => {
  store.dispatch(setEnvironment('local'));
  initApiClients({ apiEnv: 'local', dataEnv: 'local' });
  // Axios merges an instance's defaults into a request when it is made, so setting the adapter
  // here covers the later calls. It follows `initApiClients` because it is set on the instances
  // that exist at this moment.
  for (const client of [apiClient, dataApiClient]) client.getHttpInstance().defaults.adapter = answer;
});

// Each row is a name for the test title and a loader that takes the language. The loader runs once
// for English and once for German, so a row must bear being called twice.
test.each<[string, (language: string) => Promise<unknown>]>([
  ['tabs', (language) => contentService.getTabBarsLabels(language)],
  ['carousel', (language) => contentService.getHeroCarousel(language)],
  ['travel bundles', (language) => contentService.getTravelBundleTabs(language)],
  ['special rates', (language) => contentService.getSpecialRates(language)],
  ['home', (language) => contentService.getHomeScreen(language)],
  ['account', (language) => contentService.getAccountScreenContent(language)],
  ['programme', (language) => contentService.getAboutZRContent(language)],
  ['earning', (language) => contentService.getAboutZREarnContent(language)],
  ['levels', (language) => contentService.getAboutZRLevelsContent(language)],
  ['redeeming', (language) => contentService.getAboutZRRedeemContent(language)],
  ['offers', (language) => contentService.getOffersDealsContent(language)],
  ['partners to earn with', (language) => contentService.getEarnDealsContent(language)],
  ['partners to redeem with', (language) => contentService.getRedeemDealsContent(language)],
  ['cards', (language) => contentService.getCreditCardOfferMappings(language)],
  ['perks', (language) => contentService.getMembershipPerks(language)],
  ['stay', (language) => contentService.getEnhanceYourStay(language)],
  ['restaurant', (language) => contentService.getApplebeesInterstitial(language)],
  ['brands', (language) => getAllBrandDetails({ language })],
  [
    'alerts',
    async (language) => {
      // The alert list is empty until something is published, and two empty lists would fail both
      // checks below. The loader posts on both of its runs; publishing replaces the list, so the
      // second post adds no duplicates.
      await company.request('/mock/alerts', { method: 'POST', body: '["general","outage"]' });
      return contentService.getHomepageAlerts(language);
    },
  ],
  ['banners', (locale) => getSearchAlertContent({ brandId: 'zor', locale, caller: 'app' })],
])('the app reads the company’s %s, in German too', async (_, load) => {
  const [english, german] = [JSON.stringify(await load('en-us')), JSON.stringify(await load('de-de'))];
  // The length tells real content from an empty shell: `{"items":[]}` has 12 characters and would
  // fail.
  expect(english.length).toBeGreaterThan(200);
  // One differing text is enough here. What this proves is that the language travels from the
  // reader to the document.
  expect(german).not.toBe(english);
});

test('the configuration names each brand once for all, and lets this version of the app in', async () => {
  const config = await contentService.getAppConfig(buildMobileAppConfigQueryUrl('local', 'en-us'));
  expect(findBrandInfoByBrandId(config.brandInfo, 'GM')?.brandName).toBe('Glimmet by Zandoro');
  // The whole array is compared, so a third entry or another order fails as well.
  expect(config.deviceVersion.map(({ version }) => version)).toEqual(['1.0.0', '1.0.0']);
  expect((await contentService.getSplashScreen()).data.splashScreen.items).toHaveLength(2);
  expect(await contentService.getZrCorviaSubscriptionAmount()).toBe(95);
  expect((await contentService.getMobileLanguages()).map(({ language }) => language)).toHaveLength(7);
  expect(Object.keys(await contentService.getMobileSurfaceIds())).toContain('abandon-cart/home-screen/member-card');
});

// Gathers the German form of eleven documents, picks the addresses out of their raw text and opens
// them one by one.
test('every address in the texts leads to a page of this company, and to one that is about it', async () => {
  const paths = ['/api/v1/labels/mobile/de-de', '/api/v1/search/alert/zor/de-de'];
  const deals = ['earn', 'redeem', 'offers'].map((page) => `deals;lang=de-de;page=${page};`);
  const screens = ['home', 'aboutZR', 'aboutZREarn', 'aboutZRLevels', 'aboutZRRedeem'];
  const names = [
    ...screens.map((id) => `mobile-screens;id=${id};lang=de-de;`),
    ...deals,
    'mobile-app-config;lang=de-de',
  ];
  // A stored query carries its parameters in the path, after semicolons, so the home screen
  // becomes `/graphql/execute.json/zandoro/mobile-screens;id=home;lang=de-de;`.
  const documents = [...paths, ...names.map((name) => `/graphql/execute.json/zandoro/${name}`)];
  const texts = (await Promise.all(documents.map(async (path) => (await company.request(path)).text()))).join(' ');
  // Content is written with `.example` hosts, and none may be left in what the company sends. The
  // two dots in the pattern stand for the slashes.
  expect(texts).not.toMatch(/https:..[\w.-]+\.example/);
  // An address ends at a quote, white space, a backslash or `<`. The backslash matters because a
  // link inside HTML sits in a JSON string, where its closing quote is written `\"`. The set drops
  // repeats, and it is empty when `match` finds nothing and returns null.
  const addresses = new Set(texts.match(/http:\/\/localhost\/[^"\s\\<]*/g));
  // Without a minimum, an empty set would skip the loop and the test would pass without opening a
  // page.
  expect(addresses.size).toBeGreaterThan(30);
  for (const address of addresses) {
    // oxlint-disable-next-line no-await-in-loop
    const page = await company.request(address);
    // oxlint-disable-next-line no-await-in-loop
    const text = await page.text();
    // A page headed with just the company's name counts as the general one, which is not about the
    // address that was asked for. Addresses under `/sites/` may show that heading.
    const isGeneral = text.includes('<h1>Zandoro</h1>') && !address.includes('/sites/');
    const isPage = text.includes('<html lang=') && !isGeneral;
    // The address stands on both sides so that a failure prints which one it was. A redirect (302)
    // counts as leading somewhere.
    expect([address, isPage || page.status === 302]).toEqual([address, true]);
  }
});

test('consents differ by country', async () => {
  const copy = await contentService.getLegalCopy('en-us', 'zandoro:mobile/legal/enrollment-consent');
  // One copy of the texts serves the three countries; the choice by country happens in
  // `transformPolicies`, and the order of its result is checked too.
  const listFor = (country: string) => transformPolicies(copy, country).map(({ id }) => id?.html);
  const optional = ['email zandoro rewards', 'email about my stay', 'brand offers'];
  expect(listFor('US')).toEqual(['terms', ...optional, 'sms']);
  expect(listFor('DE')).toEqual(['terms', ...optional, 'data processing']);
  // For `GL` even the terms are absent, so the result is an empty list and not a shorter one.
  expect(listFor('GL')).toEqual([]);
});

test('offers end after today, and every picture that a text asks for is on the list', async () => {
  const offers = await contentService.getOffersDealsContent();
  // A deal without an end date turns into an empty array, which `flatMap` flattens away, so only
  // real dates are compared.
  const ends = offers.data.orderdealList.items.flatMap(({ deals }) =>
    deals.flatMap(({ dealPath }) => dealPath?.endDate ?? []),
  );
  expect(ends.length).toBeGreaterThan(2);
  // An offer that ends on the fixed day itself counts as over: `2026-05-04` would be listed here
  // and fail, `2026-05-05` would not.
  expect(ends.filter((end) => Date.parse(end) <= Date.parse('2026-05-04'))).toEqual([]);
  const picture = await company.request('/content/dam/zandoro/scenes/lake-pier.svg?width=800');
  // The picture is answered with a redirect, and the query with the wanted width must survive it.
  expect(picture.headers.get('Location')).toBe('/pictures/scene/lake-pier.svg?width=800');
  expect(scenes).toHaveProperty('lake-pier');
  // `encodeURI` turns the space in the file name into `%20` and leaves the slashes alone.
  expect(
    (await company.request(encodeURI('/content/dam/zandoro/mobile-app-labels-and-icons/icons/Heart On.svg'))).status,
  ).toBe(200);
});

test('copy comes under the name that its reader chose, filled with the member’s values', async () => {
  // The second offer points to a location that has no copy. It must drop out of the result without
  // spoiling the first.
  const fragments = await getContentFragments({
    offers: [
      {
        offerDetails: {
          contentFragmentLocation: '/content/dam/zandoro/surface-ids/abandon-cart/home-screen/member-card',
          modelIdentifier: 'ajoMemberCard',
          componentId: 'member-card',
        },
        placeholderData: { firstName: 'Ada', nextLevel: 'Gold', nightsToNextLevel: '3' },
      },
      {
        offerDetails: {
          contentFragmentLocation: '/content/dam/zandoro/surface-ids/nowhere',
          modelIdentifier: 'ajoContentCard',
          componentId: 'homeContentCard-0',
        },
        placeholderData: {},
      },
    ],
  });
  // The key is the offer's `componentId`, not its location or its model.
  expect(Object.keys(fragments)).toEqual(['member-card']);
  expect(fragments['member-card']).toMatchObject({ text: { html: '<p>Nights to Gold: 3</p>' }, icon: 'bed' });
});
