const isOn = (value: string | undefined, isOnByDefault = false): boolean =>
  value ? value === '1' || value.toLowerCase() === 'true' : isOnByDefault;

/**
 * Each switch has a public name, which reaches every build, and a bare one. All are written out: a bundler puts a value only
 * where it finds the variable's whole name.
 */
export const loadMockSettings = () => ({
  enabled: isOn(process.env.EXPO_PUBLIC_MOCK_AEM_ENABLED || process.env.MOCK_AEM_ENABLED),
  mockHeroCarousel: isOn(process.env.EXPO_PUBLIC_MOCK_HERO_CAROUSEL || process.env.MOCK_HERO_CAROUSEL),
  mockSplashScreen: isOn(process.env.EXPO_PUBLIC_MOCK_SPLASH_SCREEN || process.env.MOCK_SPLASH_SCREEN),
  mockTabNavigation: isOn(process.env.EXPO_PUBLIC_MOCK_TAB_NAVIGATION || process.env.MOCK_TAB_NAVIGATION),
  mockTranslations: isOn(process.env.EXPO_PUBLIC_MOCK_TRANSLATIONS || process.env.MOCK_TRANSLATIONS),
  mockPropertyImages: isOn(process.env.EXPO_PUBLIC_MOCK_PROPERTY_IMAGES || process.env.MOCK_PROPERTY_IMAGES),
  mockHomepageAlerts: isOn(process.env.EXPO_PUBLIC_MOCK_HOMEPAGE_ALERTS || process.env.MOCK_HOMEPAGE_ALERTS),
  mockOffersDeals: isOn(process.env.EXPO_PUBLIC_MOCK_OFFERS_DEALS || process.env.MOCK_OFFERS_DEALS),
  mockHomeScreen: isOn(process.env.EXPO_PUBLIC_MOCK_HOME_SCREEN || process.env.MOCK_HOME_SCREEN),
  mockTravelBundleTabs: isOn(process.env.EXPO_PUBLIC_MOCK_TRAVEL_BUNDLE_TABS || process.env.MOCK_TRAVEL_BUNDLE_TABS),
  mockSearchFilters: isOn(process.env.EXPO_PUBLIC_MOCK_SEARCH_FILTERS || process.env.MOCK_SEARCH_FILTERS),
  mockZrCorviaSubscriptionAmount: isOn(
    process.env.EXPO_PUBLIC_MOCK_ZR_CORVIA_SUBSCRIPTION_AMOUNT || process.env.MOCK_ZR_CORVIA_SUBSCRIPTION_AMOUNT,
  ),
  mockEnhanceYourStay: isOn(process.env.EXPO_PUBLIC_MOCK_ENHANCE_YOUR_STAY || process.env.MOCK_ENHANCE_YOUR_STAY),
  mockApplebeesInterstitial: isOn(
    process.env.EXPO_PUBLIC_MOCK_APPLEBEES_INTERSTITIAL || process.env.MOCK_APPLEBEES_INTERSTITIAL,
  ),
  logMockUsage: isOn(process.env.EXPO_PUBLIC_MOCK_LOG_USAGE || process.env.MOCK_LOG_USAGE, true),
});

export type MockSwitch = keyof ReturnType<typeof loadMockSettings>;

/** Whether canned content was asked for, of this kind or of every kind. Read anew at each question. */
export function shouldUseMock(flag: MockSwitch): boolean {
  const settings = loadMockSettings();
  return settings.enabled || settings[flag];
}
