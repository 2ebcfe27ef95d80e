/*
 * Runs the content operations against stubbed HTTP clients and checks which addresses they ask,
 * which answers they accept and which failures they pass on. `answerWith` replaces the adapter of
 * both clients and records the addresses, so a test calls it before it loads anything, and again
 * to change the answer. The store is the real one and is shared between tests; only the
 * environment is set back before each.
 */
import type { InternalAxiosRequestConfig } from 'axios';

import { apiClient, dataApiClient, initApiClients } from '@/services/http/registry';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { buildMobileAppConfigQueryUrl } from './appConfig/address';
import { contentService } from './contentService';
import { contentServiceWrapper, resolveOffersDealsDamUri } from './contentServiceWrapper';
import { getGenericPropertyServlet, getSearchImages } from './fetchers/properties';
import { getLegalCopy } from './fetchers/legalCopy';
import { getSearchAlertContent, getSearchFiltersList } from './fetchers/search';

/**
 * Gets the full address of a request. An `Error` that it returns stands for a failed request,
 * anything else for the body of a 200.
 */
type Answer = (path: string) => unknown;

const web = 'https://www.zandoro.example';
const publish = 'https://publish-prod.content.zandoro.example';
const graph = '/graphql/execute.json/zandoro/';

/** Answers both clients' requests and lists where they went. */
const answerWith = (answer: Answer): string[] => {
  const requests: string[] = [];
  const adapter = async (config: InternalAxiosRequestConfig) => {
    // One client can spell out the addresses of both: the config that reaches an adapter already
    // carries its own client's `baseURL`, which wins over the defaults of `apiClient`.
    const url = apiClient.getHttpInstance().getUri(config);
    requests.push(url);
    const data = answer(url);
    // Thrown inside the adapter, where a broken connection would surface too, so the client's own
    // error handling runs.
    if (data instanceof Error) throw data;
    return { data, status: 200, statusText: 'OK', headers: {}, config };
  };
  for (const client of [apiClient, dataApiClient]) client.getHttpInstance().defaults.adapter = adapter;
  // The list is still empty here and fills as requests go out, so tests read it after the load.
  return requests;
};

beforeEach(() => {
  store.dispatch(setEnvironment('prod'));
  initApiClients({ apiEnv: 'prod', dataEnv: 'prod' });
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

// The rows pin habits that differ by operation: the host, the case of the language and the closing
// semicolon. `getHomeScreen('en-US')` asks for 'lang=en-us;', while `getHeroCarousel('en-US')`
// asks for 'lang=en-US' without a semicolon.
test.each<[() => Promise<unknown>, string]>([
  [() => contentServiceWrapper.getMobileLanguages(), `${web}/api/v1/languages/mobile`],
  [() => contentService.getTravelBundleTabs('EN-us'), `${publish}${graph}travel-bundle;lang=en-us;`],
  [() => contentService.getApplebeesInterstitial(), `${web}${graph}applebees-interstitial;lang=en-us;`],
  [() => contentService.getEnhanceYourStay('EN-US'), `${web}/api/v1/enhance-your-stay/en-us`],
  [() => contentServiceWrapper.getHeroCarousel('en-US'), `${web}${graph}mobile-hero-carousel;lang=en-US`],
  [() => contentServiceWrapper.getTabNavigation('en-US'), `${web}${graph}mobile-labels;lang=en-US`],
  [() => contentServiceWrapper.getTranslations(' fr-CA '), `${web}/api/v1/labels/mobile/fr-CA`],
  [() => contentService.getLegalCopy(), `${web}${graph}legal-copy;lang=en-us;tag=app-terms-legal`],
  [() => contentService.getMobileSurfaceIds(), `${web}${graph}mobile-surface-ids`],
  [() => contentService.getHomeScreen('en-US'), `${web}${graph}mobile-screens;id=home;lang=en-us;`],
  [() => contentService.getAboutZREarnContent('en-US'), `${web}${graph}mobile-screens;id=aboutZREarn;lang=en-US;`],
  [() => contentService.getCreditCardOfferMappings(), `${web}${graph}credit-card-offer-mappings;lang=en-us`],
  [
    () => contentService.getOffersDealsContent('EN-US'),
    `${web}${graph}deals;lang=en-us;page=offers;user=userauthenticated;`,
  ],
  [() => contentService.getEarnDealsContent('en-us', 'x'), `${web}${graph}deals;lang=en-us;page=earn;user=x;`],
  [() => contentServiceWrapper.getOurBrandsHero(), `${web}${graph}mobile-our-brands-hero;lang=en-us;`],
  [() => contentServiceWrapper.getSearchFilters('en-US'), `${web}/api/v1/search/filters/en-US`],
  [() => contentService.getZrCorviaSubscriptionAmount(), `${web}${graph}zr-corvia-subscription-amount`],
  [() => contentService.getHomepageAlerts(), `${web}${graph}mobile-alerts;lang=en-us;tag=sitewide;`],
  [
    () => getLegalCopy({ tag: 'zandoro:mobile/legal/booking-cr' }),
    `${publish}${graph}legal-copy;lang=en-US;tag=zandoro:mobile/legal/booking-cr;`,
  ],
  [
    () => getGenericPropertyServlet({ brandCode: 'TV', hotelCode: '00A12', language: 'en-US' }),
    `${publish}/api/v1/property/tv:00A12/details/en-us`,
  ],
  [
    () => getSearchImages({ propertyId: 'TV:00123,GM:00456', locale: 'en-us', caller: 'app' }),
    `${publish}/api/v1/property/TV:00123,GM:00456/gallery/en-us?locale=en-us&caller=app`,
  ],
])('%s asks %s', async (load, address) => {
  const requests = answerWith(() => ({}));
  // An empty object is no usable answer for some of these operations. Their rejection is ignored,
  // since only the address counts here.
  await load().catch(() => undefined);
  expect(requests).toEqual([address]);
});

// These codes would change the address they are put into: ';' begins another parameter, '?' a
// query string, and '..' climbs out of the path. A slash alone is no reason to refuse a tag, as
// 'zandoro:mobile/legal/booking-cr' above shows.
test.each<() => Promise<unknown>>([
  () => contentServiceWrapper.getSearchFilters('../../ZORServices/loyalty'),
  () => getLegalCopy({ tag: 'a/../../b' }),
  () => getLegalCopy({ tag: 'a', language: 'en;tag=b' }),
  () => getGenericPropertyServlet({ brandCode: 'tv', hotelCode: '1/../2' }),
  () => getSearchAlertContent({ brandId: 'zr?x=1', locale: 'en-us', caller: 'app' }),
  () => contentService.getOffersDealsContent('en-us', 'a;page=b'),
])('%s is refused before anything is sent', async (load) => {
  const requests = answerWith(() => ({}));
  // `load()` has to return a rejected promise. A synchronous throw would end the test before
  // `rejects` could look at it.
  await expect(load()).rejects.toThrow('Invalid code');
  expect(requests).toEqual([]);
});

const tabs = (items: unknown[]) => ({ data: { tabNavigation: { items } } });

test('tabs fall back to English for an empty answer, never for a failed request', async () => {
  const requests = answerWith((url) => tabs(url.endsWith('en-us') ? [{ key: 'book' }] : []));
  expect(await contentService.getTabBarsLabels('fr-ca')).toEqual([{ key: 'book' }]);
  // The first request is for fr-ca, whose list is empty, the second for en-us.
  expect(requests).toHaveLength(2);
  const failed = answerWith(() => new Error('offline'));
  await expect(contentService.getTabBarsLabels('fr-ca')).rejects.toThrow('offline');
  // A single request: the rejection leaves `getTabBarsLabels` before it gets to English.
  expect(failed).toHaveLength(1);
});

test('an answer that hides all tabs is none: nobody could use the app', async () => {
  // One tab with `visible: false` is enough for "all hidden". An empty list is a different case
  // and leads to the English fallback instead.
  answerWith(() => tabs([{ key: 'book', visible: false }]));
  await expect(contentService.getTabBarsLabels('en-us')).rejects.toThrow('The answer hides all tabs');
});

test('special rates fall back to English only without a body', async () => {
  const empty = { data: { specialRates: { items: [] } } };
  // English has no body here, so falling back by mistake would reject instead of giving `empty`.
  // The empty list of rates still counts as a body.
  answerWith((url) => (url.endsWith('en-us') ? null : empty));
  expect(await contentService.getSpecialRates('fr-ca')).toEqual(empty);
  answerWith(() => null);
  await expect(contentService.getSpecialRates('fr-ca')).rejects.toThrow('Network response was not ok');
});

test('built-in content never comes as an answer', async () => {
  // Each of these is unusable in its own way: a failure, plain text, an object without content, a
  // message in place of content, labels that are null, and a list without entries. All three
  // operations must reject each one.
  for (const answer of [new Error('offline'), 'maintenance', {}, { message: 'maintenance' }, { labels: null }, []]) {
    answerWith(() => answer);
    // oxlint-disable-next-line no-await-in-loop
    await expect(contentService.getTranslations('fr-ca')).rejects.toThrow(/./);
    // oxlint-disable-next-line no-await-in-loop
    await expect(contentService.getAppConfig('https://x.example/config')).rejects.toThrow(/./);
    // oxlint-disable-next-line no-await-in-loop
    await expect(contentService.getMobileLanguages()).rejects.toThrow(/./);
  }
  // One group that the bundled translations also have makes the answer count as labels, however
  // few it holds. The `labels` wrapper is taken off.
  answerWith(() => ({ labels: { common: { yes: 'Oui' } } }));
  expect(await contentService.getTranslations('fr-ca')).toEqual({ common: { yes: 'Oui' } });
});

test('no alerts and a failed load are told apart, so that an outage leaves its own notice up', async () => {
  answerWith(() => new Error('offline'));
  await expect(contentService.getHomepageAlerts()).rejects.toThrow('offline');
  await expect(contentService.getOurBrandsHero()).rejects.toThrow('offline');
  // An empty list is a good answer and resolves, so a caller may clear its notice on it, which a
  // rejection gives no ground for.
  answerWith(() => ({ data: { mobileAlertList: { items: [] } } }));
  expect(await contentService.getHomepageAlerts()).toEqual({ alerts: [] });
});

test('the local company is asked for its own configuration, whatever host names it', async () => {
  store.dispatch(setEnvironment('local'));
  const address = buildMobileAppConfigQueryUrl('local', 'fr-CA');
  // This address names the cache entry. Its host is dropped before the request, which goes to the
  // client's own host, set up for prod before the test.
  expect(address).toBe(`https://dev65.zandoro.example${graph}mobile-app-config;lang=fr-CA`);
  const requests = answerWith(() => ({ data: { mobileAppConfig: { item: { maxRoomCount: 3 } } } }));
  expect(await contentService.getAppConfig(address)).toMatchObject({ maxRoomCount: 3 });
  // The nonce is a whole number from 0 to 999,999, hence one to six digits.
  expect(requests[0]).toMatch(/^https:\/\/www\.zandoro\.example\/.*mobile-app-config;lang=fr-CA\?nonce=\d{1,6}$/);
});

const entry = (surfaceId: string) => ({ _path: '/content/dam/ajo/cart/home/card', surfaceId });

test('surface ids are stored by journey, screen and component, and survive a failure', async () => {
  // Both entries have the same path and so the same key, 'cart/home/card', made of its last three
  // segments. The later one, 'b', replaces 'a'.
  answerWith(() => ({ data: { mobileSurfaceIdList: { items: [entry('a'), entry('b')] } } }));
  const expected = { ...entry('b'), componentId: null };
  expect(await contentService.getMobileSurfaceIds()).toEqual({ 'cart/home/card': expected });
  answerWith(() => new Error('offline'));
  await expect(contentService.getMobileSurfaceIds()).rejects.toThrow('offline');
  // The ids stored by the first load outlive the failed one, because the dispatch comes only after
  // a successful answer. The store holds 'offers/b' where the operation returned plain 'b'.
  expect(store.getState().surfaceId).toEqual({ 'cart/home/card': { ...expected, surfaceId: 'offers/b' } });
});

test('account content keeps the kinds that this version knows', async () => {
  const title = { plaintext: 'Join', html: '<p>Join</p>' };
  const cta = { type: 'MobileScreenGenericCtaModel', id: 'join', tags: [], title, url: '/join', screen: null };
  const card = {
    type: 'MobileScreenGenericCardModel',
    id: 'card',
    tags: [],
    title,
    subtitle: title,
    description: title,
  };
  const container = { type: 'MobileScreenGenericContainerModel', id: 'tiles', tags: [], items: [cta, card] };
  // The same card stands inside the container and next to it, which shows that the place matters
  // as well as the kind.
  const items = [{ id: 'accountScreen', items: [container, card, { type: 'Unheard', id: 'new' }] }];
  answerWith(() => ({ data: { mobileScreenGenericContainerList: { items } } }));
  const text = { plaintext: 'Join', markdown: null, html: '<p>Join</p>' };
  // `toMatchObject` compares the length of arrays, so the unknown item has to be gone, and so does
  // the card inside the container. Text fields that the answer lacks, such as `markdown`, come
  // back as null.
  expect((await contentService.getAccountScreenContent()).items).toMatchObject([
    { type: 'GenericContainerModel', modelAfter: null, items: [{ id: 'join', title: text, subtitle: null }] },
    { type: 'GenericCardModel', id: 'card', title: text, description: { ...text, plaintext: null }, image: null },
  ]);
  // No screen with the id 'accountScreen' means no items, not a failure.
  answerWith(() => ({ data: { mobileScreenGenericContainerList: { items: [] } } }));
  expect(await contentService.getAccountScreenContent()).toEqual({ items: [] });
});

test('search filters leave out parent brands', async () => {
  const brands = [
    { name: 'Kel', value: 'kl' },
    { name: 'Glimmet', value: 'GM' },
  ];
  const filters = { amenities: [], 'distance-options': [], 'hotel-brands': brands };
  answerWith(() => filters);
  const request = { caller: 'app', locale: 'en-us' } as const;
  // 'kl' goes and 'GM' stays. This answer has no 'hotel-types' at all, which is accepted.
  expect((await getSearchFiltersList(request))['hotel-brands']).toEqual([brands[1]]);
  // Once 'hotel-types' is present it has to be a list, so an object fails the whole answer.
  answerWith(() => ({ ...filters, 'hotel-types': {} }));
  await expect(getSearchFiltersList(request)).rejects.toThrow('hotel-types must be an array');
});

test('a deal’s picture lies on the web host', () => {
  // The space in front is trimmed, and the host comes from the `baseURL` of `apiClient`.
  expect(resolveOffersDealsDamUri(' /content/dam/a.png')).toBe(`${web}/content/dam/a.png`);
  expect(resolveOffersDealsDamUri(' ')).toBeNull();
});
