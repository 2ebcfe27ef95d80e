/*
 * Checks that the content fetchers give the expected values when their requests are answered from
 * the sample documents. Each row of the table names a service, calls it and states a part of the
 * answer; one shared test body runs them all. The answers are set up anew before each row, so no
 * row depends on another.
 */
import { normalizeToAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { contentService } from '@/content/contentService';
import { getMobileLabels, getTranslations } from '@/content/fetchers/labels';
import { getLegalCopyForBookingScreen } from '@/content/fetchers/legalCopy';
import { getAvailableDealsForBookingScreen, getEnrollmentPerks } from '@/content/fetchers/offers';
import { getHeroCarousel, getMobileAppConfig, getSplashScreen } from '@/content/fetchers/screens';
import { getContentFragments } from '@/services/contentFragments';

import { answerFromDocuments } from '../../../../jest/answerFromDocuments';

beforeEach(() => {
  answerFromDocuments();
  // Keeps warnings out of the test output; a warning doesn't fail a row.
  jest.spyOn(console, 'warn').mockImplementation();
});

const language = 'en-us';

// The calls are wrapped in functions so that they start inside the test, after the setup, and not
// while the table is built. Spanish has its own text, 'Buscar', while German is expected to give
// the English 'Search'.
test.each<[service: string, call: () => Promise<unknown>, answer: object]>([
  [
    'getAvailableDealsForBookingScreen',
    () => getAvailableDealsForBookingScreen({ language, pageType: 'booking', userType: 'authenticated' }),
    { data: { orderdealList: { items: [{ deals: [{ title: 'Deal Model 2', dealPath: { minLengthStay: 3 } }] }] } } },
  ],
  ['getEnrollmentPerks', () => getEnrollmentPerks({}), [{ title: 'How to earn' }, { title: 'How to earn.' }]],
  ['getHeroCarousel', () => getHeroCarousel({}), [{ title: 'Beach' }, { title: 'Boat' }]],
  [
    'getSplashScreen',
    () => getSplashScreen({}),
    { data: { splashScreen: { items: [{}, { title: 'Unauth image' }] } } },
  ],
  [
    'getMobileLabels',
    () => getMobileLabels({ locale: language }),
    { 'level-1': { 'level-2': { 'label-2-2': 'Value 4' } } },
  ],
  [
    'getLegalCopyForBookingScreen',
    () => getLegalCopyForBookingScreen({ tag: 'zor:booking' }),
    { data: { legalCopy: { items: [{ title: { html: 'Sample text' } }] } } },
  ],
  ['getTranslations', () => getTranslations({ locale: 'es-LA' }), { book: { search: { title: 'Buscar' } } }],
  ['getTranslations in German', () => getTranslations({ locale: 'de-DE' }), { book: { search: { title: 'Search' } } }],
  [
    'getContentFragments',
    () => getContentFragments({ offers: [] }),
    {
      '/content/dam/zandoro/ajo/en-us/testing/testing': { linktext: 'Test Link' },
      memberCardSurfaceId: { buttontext: 'Learn More' },
    },
  ],
  [
    'getHomeSitewideAlerts',
    () => contentService.getHomepageAlerts(language),
    { alerts: [{ type: 'general', title: 'Service Disruption' }, { type: 'outage' }] },
  ],
  ['getMobileAppConfig', async () => normalizeToAppConfig({ data: await getMobileAppConfig() }), { maxRoomCount: 9 }],
])('%s reads its sample document', async (_, call, answer) => {
  // Fields left out of the expected answer aren't checked, but arrays must have the same length.
  // The empty object in the splash screen's row therefore demands a first item without saying what
  // it holds.
  await expect(call()).resolves.toMatchObject(answer);
});
