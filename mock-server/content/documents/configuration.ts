import { builtInDocument } from '@/content/appConfig/builtIn/document';

const { item } = builtInDocument.data.mobileAppConfig;
const { corpAndRateCodes } = item;
/** The Canadian cards open the same rates as the others. */
const zrccCodes = [...corpAndRateCodes.zrccCodes, 'CZC', 'CZP'];

/** Every feature is on here, so that each can be seen. */
const flags = {
  featureFlags__instantHoldEnabled: 'true',
  featureFlags__enhanceYourStayDiningPartners: 'true',
  featureFlags__enhanceYourStayTravelPartners: 'true',
  featureFlags__enhanceYourStayApplebees: 'true',
  featureFlags__showCanadaCoBrandCCOffers: 'true',
  featureFlags__sendAdobeJourneyData: 'true',
};

/** Some brands appear twice; the one with the latest date counts, which is each brand's later entry. */
const brands = builtInDocument.data.brandInfo.items.map((brand, index) => ({
  ...brand,
  brandLogoAndroid: { path: `/pictures/brand/${brand.brandId}.svg`, type: 'image', _dmS7Url: null },
  lastUpdated: `2026-01-01T00:00:${String(index).padStart(2, '0')}Z`,
}));

const versions = builtInDocument.data.deviceVersion.items.map((device) => ({ ...device, version: '1.0.0' }));

export const appConfiguration = {
  data: {
    ...builtInDocument.data,
    mobileAppConfig: { item: { ...item, ...flags, corpAndRateCodes: { ...corpAndRateCodes, zrccCodes } } },
    deviceVersion: { items: versions },
    brandInfo: { items: brands },
  },
};
