/*
 * Checks how environment variables turn canned content on, and that the content service then
 * answers without the network. The variables are cleared before each test, and the list from
 * answerRequests shows which requests went out. The last test asks the mock service directly, by
 * query name.
 */
import { answerRequests } from '../../../../jest/answerRequests';
import { contentService } from '@/content/contentService';

import { mockAEMService } from './mockAEMService';
import { loadMockSettings, shouldUseMock } from './mockSettings';

/**
 * Earlier variables are deleted first, so that no case inherits a switch from the one before. The
 * settings read process.env at each call, hence no module has to be loaded again.
 */
function setVariables(variables: Record<string, string>) {
  for (const name of Object.keys(process.env)) if (/^(EXPO_PUBLIC_)?MOCK_/.test(name)) delete process.env[name];
  Object.assign(process.env, variables);
}
beforeEach(() => setVariables({}));

// Only '1' and 'true' count, in either case of letters and without trimming. An empty public
// variable gives way to the bare one, but 'false' is not empty and so wins over a bare 'true'. The
// general switch turns the carousel on, another kind's switch does not.
test.each([
  [{}, false],
  [{ MOCK_HERO_CAROUSEL: 'TRUE' }, true],
  [{ MOCK_HERO_CAROUSEL: '1' }, true],
  [{ MOCK_HERO_CAROUSEL: 'yes' }, false],
  [{ MOCK_HERO_CAROUSEL: ' true' }, false],
  [{ MOCK_HERO_CAROUSEL: 'true', EXPO_PUBLIC_MOCK_HERO_CAROUSEL: '' }, true],
  [{ MOCK_HERO_CAROUSEL: 'true', EXPO_PUBLIC_MOCK_HERO_CAROUSEL: 'false' }, false],
  [{ MOCK_AEM_ENABLED: '1' }, true],
  [{ MOCK_SPLASH_SCREEN: '1' }, false],
])('%j: the canned carousel is shown: %s', (variables, isShown) => {
  setVariables(variables);
  expect(shouldUseMock('mockHeroCarousel')).toBe(isShown);
});

const listSwitches = () => Object.entries(loadMockSettings()).flatMap(([name, isOn]) => (isOn ? [name] : []));

test('each variable turns one switch, under either name', () => {
  // With no variables set, logging is the one switch that is on by default.
  expect(listSwitches()).toEqual(['logMockUsage']);
  for (const field of Object.keys(loadMockSettings()).filter((name) => name.startsWith('mock'))) {
    // The lookahead matches the empty place before each capital, so mockHeroCarousel becomes
    // mock_Hero_Carousel and then MOCK_HERO_CAROUSEL. A new switch has to follow this pattern to
    // pass.
    const name = field.replaceAll(/(?=[A-Z])/g, '_').toUpperCase();
    for (const variable of [name, `EXPO_PUBLIC_${name}`]) {
      // Logging is turned off here, as it would otherwise stand in the list beside the switch
      // under test.
      setVariables({ [variable]: 'true', EXPO_PUBLIC_MOCK_LOG_USAGE: 'no' });
      // The variable's name is in both arrays only so that a failure tells which one it was.
      expect([variable, listSwitches()]).toEqual([variable, [field]]);
    }
  }
});

test.each<[variable: string, call: () => Promise<unknown>]>([
  ['MOCK_HERO_CAROUSEL', () => contentService.getHeroCarousel()],
  ['MOCK_SPLASH_SCREEN', () => contentService.getSplashScreen()],
  ['MOCK_TAB_NAVIGATION', () => contentService.getTabBarsLabels('en-US')],
  ['MOCK_TRANSLATIONS', () => contentService.getTranslations()],
  ['MOCK_OFFERS_DEALS', () => contentService.getOffersDealsContent()],
  ['MOCK_HOME_SCREEN', () => contentService.getHomeScreen()],
  ['MOCK_TRAVEL_BUNDLE_TABS', () => contentService.getTravelBundleTabs()],
  ['MOCK_SEARCH_FILTERS', () => contentService.getSearchFilters('en-US')],
  ['MOCK_ZR_CORVIA_SUBSCRIPTION_AMOUNT', () => contentService.getZrCorviaSubscriptionAmount()],
  ['MOCK_ENHANCE_YOUR_STAY', () => contentService.getEnhanceYourStay()],
  ['MOCK_APPLEBEES_INTERSTITIAL', () => contentService.getApplebeesInterstitial()],
])('%s alone spares the request', async (variable, call) => {
  setVariables({ [variable]: '1' });
  const sent = answerRequests({});
  await call();
  expect(sent).toEqual([]);
});

test('with all switches on canned content stands in, and what has none is asked for', async () => {
  setVariables({ MOCK_AEM_ENABLED: '1' });
  const sent = answerRequests({});
  expect((await contentService.getHeroCarousel()).items.map(({ title }) => title)).toEqual(['Beach', 'Boat']);
  expect((await contentService.getTabBarsLabels('de-DE')).map(({ title }) => title)).toContain('Wishlist');
  expect(await contentService.getTranslations('es')).toMatchObject({ book: { search: { title: 'Buscar' } } });
  // The Spanish texts come for exactly 'es'; 'es-LA' gets the English ones.
  expect(await contentService.getTranslations('es-LA')).toMatchObject({ book: { search: { title: 'Search' } } });
  expect(await contentService.getZrCorviaSubscriptionAmount()).toBe(95);
  expect(sent).toEqual([]);

  jest.spyOn(console, 'error').mockImplementation();
  await contentService.getRedeemDealsContent();
  // The answer {} may make this call fail. That is allowed, since only the number of requests
  // matters here.
  await contentService.getHomepageAlerts().catch(() => undefined);
  expect(sent).toHaveLength(2);
});

test('canned content goes by the names of the persisted queries too', async () => {
  expect(await mockAEMService.getContent('zandoro/mobile-translations', { lang: 'es' })).toMatchObject({
    data: { translation: { book: { search: { title: 'Buscar' } } } },
  });
  // A partial match, because the answer also carries a timestamp that differs at each run.
  expect(await mockAEMService.getContent('zandoro/foo', { a: 1 })).toMatchObject({
    data: { message: 'Mock content for endpoint: zandoro/foo', params: { a: 1 } },
  });
});
