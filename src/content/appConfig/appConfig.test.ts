import { brandIdsEqual, buildFullPropertyName, findBrandInfoByBrandId, resolveBrandIdBySlugOrId } from './brands';
import { bundledAppConfig, normalizeToAppConfig } from './normalizeAppConfig';
import type { BrandInfo } from './types';

const normalizeItem = (item: unknown) => normalizeToAppConfig({ data: { mobileAppConfig: { item } } });

test.each([null, 'text', 7, [], {}, { data: null }, { data: { mobileAppConfig: { item: 'none' } } }])(
  '%j holds no configuration, so the built-in one stands in',
  (document) => expect(normalizeToAppConfig(document)).toBe(bundledAppConfig),
);

test('a configuration without settings is made of defaults, never of built-in values', () => {
  expect(normalizeItem({})).toEqual({
    zrNonParticipatingBrands: [],
    digitalPFPIATAList: [],
    sameDayBooking: { enableJsonFormat: false, cutoffTime: '04:00', enabled: 'false' },
    showOnlyConfigInfo: [],
    corpAndRateCodes: {
      enableJsonFormat: false,
      additionalCorpCodes: [],
      evergreenRateCodes: [],
      instantHoldCorpCodes: [],
      instantHoldRateCodes: [],
      memberRatePlanCodes: [],
      zrccCodes: [],
      zrccCorpCodes: [],
      zrccRateCodes: [],
      corviaRatePlanCodes: [],
      corviaCorpCodes: [],
      channelSpecificRateCodes: [],
    },
    featureFlags: { enableJsonFormat: false, sendAdobeJourneyData: 'false', enableFluent: false },
    epicFlags: {
      newCheckoutFlow: false,
      loyaltyDashboardV2: false,
      promoCarouselEnabled: false,
      instantHoldEnabled: false,
      enhanceYourStayDiningPartners: false,
      enhanceYourStayTravelPartners: false,
      enhanceYourStayApplebees: false,
      showCanadaCoBrandCCOffers: false,
    },
    fluent: { referrerCode: '', eligibleCountries: [] },
    smsEligibleCountries: [],
    botmanProtectedEndpoints: [],
    airlineMilesPartners: { defaultPartnerList: [] },
    deviceVersion: [],
    unicodeCharacters: [],
    brandInfo: [],
    supportedLanguages: [],
  });
});

test.each([
  [{ sameDayBooking__enabled: true }, { sameDayBooking: { enabled: 'true' } }],
  [{ sameDayBooking__cutoffTime: 4 }, { sameDayBooking: { cutoffTime: '04:00' } }],
  [{ featureFlags__instantHoldEnabled: 'true' }, { epicFlags: { instantHoldEnabled: true } }],
  [{ featureFlags__instantHoldEnabled: 'TRUE' }, { epicFlags: { instantHoldEnabled: false } }],
  [{ featureFlags__instantHoldEnabled: 1 }, { epicFlags: { instantHoldEnabled: false } }],
  [{ featureFlags__sendAdobeJourneyData: true }, { featureFlags: { sendAdobeJourneyData: 'true' } }],
  [{ featureFlags__sendAdobeJourneyData: null }, { featureFlags: { sendAdobeJourneyData: 'false' } }],
  [{ featureFlags__enableFluent: 'True' }, { featureFlags: { enableFluent: false } }],
  [{ corpAndRateCodes: { zrccCodes: ['A', 7, null] } }, { corpAndRateCodes: { zrccCodes: ['A'], zrccRateCodes: [] } }],
  [{ brandNameShort: { brandNameShort: [{ brandId: 'GM' }] } }, { brandNameShort: [{ brandId: 'GM' }] }],
  [{ deepLinkingConfigPath: { path: '' } }, { deepLinkingConfigPath: { path: '' } }],
  [
    { supportedLanguages: [{ code: 'EN-US' }, { code: '' }, null] },
    { supportedLanguages: [{ code: 'EN-US', translationKey: '', fallbackLabel: 'EN-US', aemLocale: 'en-us' }] },
  ],
  [
    { rateBadges: [{ rateType: 'aaa' }, { rateType: 'AAA', enabled: 'false', corpCode: '', rateCodes: ['S3A', 1] }] },
    {
      rateBadges: [
        { rateType: 'AAA', rateCodes: ['S3A'], labelKey: 'search.roomsAndRates.rateBadgeAaa', enabled: true },
      ],
    },
  ],
])('%j becomes %j', (item, expected) => {
  expect(normalizeItem(item)).toMatchObject(expected);
});

test.each([
  [{ path: '', _dmS7Url: 'x' }, 'x'],
  [{ path: '/p', _dmS7Url: 'x' }, '/p'],
  ['/logo.svg', '/logo.svg'],
  ['', null],
  [5, null],
  [{}, null],
])('the logo %j is found at %s', (brandLogoAndroid, expected) => {
  const data = { mobileAppConfig: { item: {} }, brandInfo: { items: [{ brandLogoAndroid }, 'no brand'] } };
  const [brand, noBrand] = normalizeToAppConfig({ data }).brandInfo;
  expect(brand?.brandLogoAndroid).toBe(expected);
  expect(noBrand).toEqual({ brandLogoAndroid: null, brandLogoIos2x: null, brandLogoIos3x: null });
});

test('the built-in configuration is whole', () => {
  const { brandInfo, unicodeCharacters, rateBadges, airlineMilesPartners, corpAndRateCodes } = bundledAppConfig;
  expect([
    brandInfo.length,
    new Set(brandInfo.map(({ brandId }) => brandId)).size,
    unicodeCharacters.length,
    rateBadges?.length,
    airlineMilesPartners.defaultPartnerList.length,
    corpAndRateCodes.zrccCodes.length,
  ]).toEqual([44, 40, 153, 7, 10, 13]);
  expect(unicodeCharacters.find(({ name }) => name === 'check-in-out')?.value).toBe(String.raw`\uE95E`);
});

const brand = (brandId: string, lastUpdated?: string): BrandInfo => ({
  brandId,
  lastUpdated,
  brandLogoAndroid: null,
  brandLogoIos2x: null,
  brandLogoIos3x: null,
});

test('a code listed twice means its latest entry, and the first where none is dated', () => {
  const june = brand('GM', '2025-06-01T00:00:00Z');
  const january = brand('gm ', '2025-01-01T00:00:00Z');
  expect(findBrandInfoByBrandId([brand('gm'), june, january], ' Gm')).toBe(june);
  expect(findBrandInfoByBrandId([brand('gm'), brand('GM', 'soon'), january], 'gm')).toBe(january);
  expect(findBrandInfoByBrandId(bundledAppConfig.brandInfo, 'GM')?.brandName).toBe('Glimmet DE');
  expect(findBrandInfoByBrandId(bundledAppConfig.brandInfo, '  ')).toBeUndefined();
  expect([brandIdsEqual(' cb', 'CB '), brandIdsEqual('', ''), brandIdsEqual(undefined, 'cb')]).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([
  ['corbel-house-by-zandoro', 'cb'],
  ['CorbelHouseByZandoro', 'cb'],
  ['corbel-house', 'cb'],
  ['Somnara & Nocterra Hotels', undefined],
  ['GM', 'gm'],
  ['nowhere', undefined],
  [' ', undefined],
])('%j names the brand %s', (value, expected) => {
  expect(resolveBrandIdBySlugOrId(bundledAppConfig.brandInfo, value)).toBe(expected);
});

test.each([
  ['Tavrel Inn Midtown', 'Tavrel Inn by Zandoro', 'Tavrel Inn by Zandoro Midtown'],
  ['Tavrel Inn by Zandoro Midtown', 'Tavrel Inn by Zandoro', 'Tavrel Inn by Zandoro Midtown'],
  ['Midtown Tavrel Inn', 'Tavrel Inn by Zandoro', 'Midtown Tavrel Inn'],
  ['Kel Midtown', 'Kel', 'Kel Midtown'],
  ['Kel Midtown', null, 'Kel Midtown'],
])('%s of the brand %s is %s', (propertyName, brandName, expected) => {
  expect(buildFullPropertyName(propertyName, brandName)).toBe(expected);
});
