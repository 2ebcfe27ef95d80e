import { settings } from '@/platform/settings/settings';

import { builtInBrands } from './brands';
import { builtInUnicodeCharacters } from './unicodeCharacters';

const { companyAddress, restaurantPartnerDomain, storePages } = settings;

const corpAndRateCodes = {
  additionalCorpCodes: null,
  evergreenRateCodes: ['SMA', 'SMA2', 'SMA4', 'SMA6'],
  instantHoldCorpCodes: ['1000099999', '1000037915'],
  instantHoldRateCodes: ['SMO1', 'SMO2'],
  memberRatePlanCodes: ['SZR', 'SZR1'],
  corviaRatePlanCodes: ['SZR1C'],
  corviaCorpCodes: ['1000097341'],
  zrccCodes: [
    'ZRC',
    'ZRCB',
    'ZRCE',
    'ZRCEP',
    'ZRCP',
    'ZRCBE',
    'ZRCBEP',
    'ZRCD',
    'ZRCCA',
    'ZRCCAP',
    'ZRC1',
    'ZRC2',
    'ZRCBIZ1',
  ],
  zrccCorpCodes: ['1000047607'],
  zrccRateCodes: ['SZR1CC'],
  channelSpecificRateCodes: ['CBEAPP'],
};

const rateBadge = (rateType: string, rateCodes: string[], corpCode: string, label: string) => ({
  rateType,
  rateCodes,
  corpCode,
  labelKey: `search.roomsAndRates.rateBadge${label}`,
  enabled: true,
});

const rateBadges = [
  rateBadge('AAA', ['S3A', 'AAA1'], '1000037915', 'Aaa'),
  rateBadge('AARP', ['AARP'], '1000047607', 'Aarp'),
  rateBadge('GOVERNMENT', ['SGV'], '1000011084', 'Government'),
  rateBadge('MILITARY', ['SML'], '1000022313', 'Military'),
  rateBadge('SENIOR', ['SSR'], '1000011086', 'Senior'),
  rateBadge('CORPORATE', ['SMA2', 'SMO2'], '1000037915', 'Corporate'),
  rateBadge('GROUP', ['SMA', 'SMA4'], '1000047607', 'Group'),
];

const item = {
  maxRoomCount: 9,
  deepLinkingConfigPath: {
    path: '/content/dam/zandoro/deep-linking-mobile-config/deepLinkingMobileConfig.json',
  },
  zrNonParticipatingBrands: ['IV'],
  digitalPFPIATAList: ['00093752', '00093763', '00093774', '00093785', '00093796', '00093800', '00065402'],
  sameDayBooking__enableJsonFormat: false,
  sameDayBooking__cutoffTime: '04:00',
  sameDayBooking__enabled: true,
  showOnlyConfigInfo: [],
  corpAndRateCodes,
  fluent: { referrerCode: 'zandoro-app-mobile-production', eligibleCountries: ['US', 'CA'] },
  applebees: { termsUrl: `https://${restaurantPartnerDomain}/en/terms-of-use` },
  rateBadges,
  featureFlags__sendAdobeJourneyData: 'false',
  featureFlags__enableFluent: 'true',
  featureFlags__newCheckoutFlow: 'false',
  featureFlags__loyaltyDashboardV2: 'false',
  featureFlags__promoCarouselEnabled: 'false',
  featureFlags__instantHoldEnabled: 'false',
  featureFlags__enhanceYourStayDiningPartners: 'false',
  featureFlags__enhanceYourStayTravelPartners: 'false',
  featureFlags__enhanceYourStayApplebees: 'false',
  featureFlags__showCanadaCoBrandCCOffers: 'false',
  smsEligibleCountries: ['US'],
  glacivaWidgetURL: '/travel-packages/widgetv3/app.umd.js',
  glacivaAuthPartnerURL: '/travel-packages/sso/zandoro/fpost',
  botmanProtectedEndpoints: [
    '/ZORServices/hotel/availability/summaryRetrieve',
    '/ZORServices/hotel/availability/detailRetrieve',
    '/TQRServices/services/search/getMultiPropertySearch',
    '/TQRServices/services/search/property/search',
    '/ZORServices/loyalty/V3/member/updateProfile',
    '/ZORServices/loyalty/V3/member/verifyEmail',
    '/ZORServices/loyalty/V4/member/update',
    '/ZORServices/loyalty/V4/member/claimPointPack',
    '/ZORServices/loyalty/member/enroll',
    '/ZORServices/loyalty/V4/member/enroll',
    '/TQRServices/services/booking/confirmReservation',
    '/TQRServices/services/booking/modifyReservation',
  ],
};

const airlineMilesPartners = [
  { partnerProgramCode: 'AC', description: 'Air China PhoenixMiles' },
  { partnerProgramCode: 'LM', description: 'Avianca Airlines LifeMiles' },
  { partnerProgramCode: 'CA', description: 'China Eastern Airlines' },
  { partnerProgramCode: 'MW', description: 'Frontier Airlines FRONTIER Miles' },
  { partnerProgramCode: 'HN', description: 'Hainan Airlines Fortune Wings Club Kilometer' },
  { partnerProgramCode: 'MAM', description: 'Lufthansa Miles & More Award Miles' },
  { partnerProgramCode: 'PB', description: 'PAYBACK' },
  { partnerProgramCode: 'PGA', description: 'Pegasus Airlines' },
  { partnerProgramCode: 'TK', description: 'Turkish Airlines Miles&Smiles Miles' },
  { partnerProgramCode: 'UA', description: 'United MileagePlus Miles' },
];

const deviceVersion = (deviceName: string, storePage: string) => ({
  deviceName,
  version: '5.14.0',
  dropDeadDate: '2099-01-01T00:00:00Z',
  notificationCTAURL: storePage,
  notificationLinkURL: companyAddress,
});

/** The configuration document in the content platform's own form, as it stood when this app was built. */
export const builtInDocument = {
  data: {
    mobileAppConfig: { item },
    airlineMilesPartners: { items: airlineMilesPartners },
    deviceVersion: {
      items: [deviceVersion('Android', storePages.android), deviceVersion('IOS', storePages.ios)],
    },
    unicodeCharacters: { items: builtInUnicodeCharacters },
    brandInfo: { items: builtInBrands },
  },
};
