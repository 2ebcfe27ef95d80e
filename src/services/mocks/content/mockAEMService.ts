/*
 * Gathers the canned documents behind one object of async methods, so that callers await them like
 * real answers. Most methods hand out a document that was built when its module loaded; offers are
 * built at each call, and translations depend on the language. The same content can also be had
 * through getContent, by query name.
 */
import { SupportedLanguages } from '@/services/http/constants';

import { mockHeroCarousel } from '../documents/heroCarousel';
import { mockSplashScreen } from '../documents/splashScreen';
import { mockZrCorviaSubscriptionAmount } from '../documents/subscriptionAmount';
import { translationsDocument } from '../documents/translations';
import { buildMockOffersDealsResponse } from './offersDeals';
import { mockPropertyDetails } from './propertyDetails';
import { mockHomeScreen, mockTabNavigation, mockTravelBundleTabs } from './screens';
import { mockFilterData } from './searchFilters';
import { mockApplebeesInterstitial, mockEnhanceYourStay } from './stayContent';

const getNow = () => new Date().toISOString();
/**
 * Compares the whole string: 'es' gives the es-LA document, while 'de-DE' and even 'es-LA' give
 * the en-US one.
 */
const chooseTranslations = (language: string) => translationsDocument[language === 'es' ? 'es-LA' : 'en-US'];

/** Answers as the content platform does, the same for everybody. The documents are shared: change none. */
export const mockAEMService = {
  getHeroCarousel: async () => mockHeroCarousel,
  getSplashScreen: async () => mockSplashScreen,
  getTabNavigation: async () => mockTabNavigation,
  getHomeScreen: async () => mockHomeScreen,
  getTravelBundleTabs: async () => mockTravelBundleTabs,
  getOffersDealsContent: async () => buildMockOffersDealsResponse(),
  getTranslations: async (language: string = SupportedLanguages.EN_US) => chooseTranslations(language),
  // Both filter methods return the same whole document, so a caller who wants amenities alone has
  // to pick them out.
  getAmenitiesFilter: async () => mockFilterData,
  getSearchFilters: async () => mockFilterData,
  getZrCorviaSubscriptionAmount: async () => mockZrCorviaSubscriptionAmount,
  getEnhanceYourStay: async () => mockEnhanceYourStay,
  getApplebeesInterstitial: async () => mockApplebeesInterstitial,
  getPropertyDetails: async () => mockPropertyDetails,
  healthCheck: async () => ({ status: 'healthy', timestamp: getNow() }),

  /** By the persisted query's name. */
  async getContent(endpoint: string, params: Readonly<Record<string, unknown>> = {}) {
    switch (endpoint) {
      case 'zandoro/mobile-hero-carousel':
        return mockHeroCarousel;
      case 'zandoro/mobile-splash-screen':
        return mockSplashScreen;
      case 'zandoro/mobile-labels':
        return mockTabNavigation;
      case 'zandoro/mobile-translations':
        // The document is wrapped here, whereas getTranslations returns it bare. A missing lang
        // becomes the string 'undefined' and so ends in English.
        return { data: { translation: chooseTranslations(String(params.lang)) } };
      // An unknown name does not fail but gets its name and params back, so a misspelt one shows
      // only in the message.
      default:
        return { data: { message: `Mock content for endpoint: ${endpoint}`, params, timestamp: getNow() } };
    }
  },
};
