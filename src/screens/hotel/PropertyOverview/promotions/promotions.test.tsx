/*
 * Tests the two promotions of the hotel page: when an offer runs, where its link leads, what a
 * press reports, and whether a late picture may appear. Links and analytics events are caught by
 * mocks, so that nothing is opened or sent. The recorded events are shared by the tests and
 * emptied before each one.
 */
import { fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';

import { PropertyOverviewIds as ids } from '@/components/PropertyOverviewIds';
import type { HighUpOfferDetails } from '@/content/fetchers/properties';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { setSurfaceIds } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../../../../jest/answerRequests';
import { renderComponent } from '../../../../../jest/renderComponent';
import { wait } from '../../../../../jest/wait';
import { resolveOfferLink } from './highUpOffer';
import { PropertyHighUpOffer } from './PropertyHighUpOffer';
import { PropertyPromoCarousel } from './PropertyPromoCarousel';

/**
 * Jest moves the mock below above the imports and lets its factory use only outer variables whose
 * names begin with "mock".
 */
const mockOpenLink = jest.fn();
jest.mock('@/deeplinks/handling/handleDeepLinkUrl', () => ({
  // The inner arrow reads mockOpenLink only when a link is opened, by which time it has been
  // initialised. It is async because useOpenPromotion waits for the returned promise.
  handleDeepLinkUrl: async (url: string) => mockOpenLink(url),
}));

const events: unknown[] = [];

beforeEach(() => {
  mockOpenLink.mockReset();
  events.length = 0;
  jest.spyOn(console, 'info').mockImplementation();
  // Keeps each event in the order in which it was sent, which the test of a press relies on.
  jest.spyOn(experiencePlatform, 'sendEvent').mockImplementation(async (event) => void events.push(event));
});

// Some tests freeze the clock; real timers are put back so that the next test doesn't inherit it.
afterEach(() => void jest.useRealTimers());

/**
 * Runs through June 2026 unless a test overrides its dates.
 */
const offer: HighUpOfferDetails = {
  enabled: true,
  startDate: '2026-06-01T00:00:00+0000',
  endDate: '2026-06-30T00:00:00+0000',
  title: 'Two for one',
  description: 'On Sundays.',
  ctaUrl: '/deals',
  offerId: 'TWO',
  offerType: 'property',
};

// Both limits belong to the offer. It still shows at 00:00:00 UTC on 30 June, but no longer one
// second later, so an end date means that moment and not the whole day.
test.each<[string, Partial<HighUpOfferDetails>, string, boolean]>([
  ['from its first moment', {}, '2026-06-01T00:00:00Z', true],
  ['to its last', {}, '2026-06-30T00:00:00Z', true],
  ['not before', {}, '2026-05-31T23:59:59Z', false],
  ['not after', {}, '2026-06-30T00:00:01Z', false],
  ['not when it is switched off', { enabled: false }, '2026-06-10T00:00:00Z', false],
  ['without an end', { endDate: undefined }, '2030-01-01T00:00:00Z', true],
  ['not with an end that nobody can read', { endDate: 'soon' }, '2026-06-10T00:00:00Z', false],
])('an offer shows %s', async (_when, fields, now, isShown) => {
  // The clock stands at the row's moment, while the listed functions stay real so that
  // asynchronous rendering can finish.
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await renderComponent(<PropertyHighUpOffer highUpOffer={{ ...offer, ...fields }} />);
  expect(screen.queryAllByText('Two for one')).toHaveLength(isShown ? 1 : 0);
  // An offer that isn't shown must not report an impression either.
  expect(events).toHaveLength(isShown ? 1 : 0);
});

const host = 'https://www.zandoro.example';

test.each([
  ['/deals?a=1', `${host}/deals?a=1`],
  ['deals', `${host}/deals`],
  [' https://partner.example/a ', 'https://partner.example/a'],
  ['//elsewhere.example/a', undefined],
  ['/\\\\elsewhere.example', undefined],
  ['@elsewhere.example/a', `${host}/@elsewhere.example/a`],
  ['.elsewhere.example', `${host}/.elsewhere.example`],
  ['javascript:alert(1)', undefined],
  ['//', undefined],
  ['', undefined],
])('the offer’s link %j leads to %j', (link, address) => {
  expect(resolveOfferLink(link, host)).toBe(address);
});

test('a press on an offer tells where it leads and opens it', async () => {
  // Empty dates set no limit, so this test doesn't depend on the day it is run.
  await renderComponent(<PropertyHighUpOffer highUpOffer={{ ...offer, startDate: '', endDate: '' }} />);
  await fireEventAsync.press(screen.getByRole('link', { name: 'Learn More' }));
  expect(mockOpenLink).toHaveBeenCalledWith(`${store.getState().app.environmentConfig.endpoint}/deals`);
  // One event for the impression and one for the press; they are sent asynchronously, hence the
  // wait.
  await waitFor(() => expect(events).toHaveLength(2));
  expect(events).toMatchObject([
    { offerImpression: [{ offerId: 'TWO', offerType: 'property' }] },
    { offerClick: { offerUrl: '/deals' } },
  ]);
});

// The number is the vertical position reported for the picture's place: 5000 lies beyond the
// window's height, 300 within it.
test.each([
  ['below the screen’s edge', 5000, true],
  ['where the guest is reading', 300, false],
])('a picture comes late, and its place is %s', async (_where, top, isShown) => {
  // The hook looks up this surface in the store; without it, no picture would be asked for.
  store.dispatch(
    setSurfaceIds({ 'a/home-screen/promotional-image': { _path: '/a', surfaceId: 'promo', componentId: null } }),
  );
  const content = { offer: { offerDetails: { contentFragmentLocation: '/texts/promo' } } };
  jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
  jest
    .spyOn(experiencePlatform, 'getPropositions')
    .mockResolvedValue({ 'offers/promo': [{ items: [{ schema: 'application/json', content }] }] });
  // Stands in for the native measuring and answers at once. Only the vertical position matters to
  // useQuietArrival.
  const measure = jest.fn((report: (x: number, y: number, width: number, height: number) => void) =>
    report(0, top, 0, 0),
  );
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(measure);
  answerRequests({
    propertyPageHeroPromotionalImage: {
      text: { html: '<b>Points</b> for you' },
      imagesrc: '//pictures.example/a.jpg',
      imagelink: ' /deals ',
    },
  });
  jest.useFakeTimers();
  await renderComponent(<PropertyPromoCarousel />);
  await wait(1000);
  // Measuring starts only once there is a picture, so this proves that one came, and that the
  // second row isn't passing for lack of it.
  expect(measure).toHaveBeenCalled();
  expect(screen.queryAllByTestId(ids.promoCarousel)).toHaveLength(isShown ? 1 : 0);
});
