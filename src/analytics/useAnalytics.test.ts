/*
 * Sends events through the real enrichment, store and key-value storage, and looks at what reaches
 * a mocked experience platform. Most tests set up the store, the storage or the tracked page, call
 * `send` and compare the blocks for property, user, page and campaign. Sending goes on after
 * `dispatchEvent` returns, so tests have to settle before they look. The store and the tracked
 * page are shared by all tests here, so what one leaves behind can show in the next.
 */
import { formatDate } from '@/content/dates/writeDates';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { appStorage } from '@/store/appStorage';
import { clearAuth, setCredentials } from '@/store/slices/authSlice';
import {
  endChoice,
  setPaymentMethodDisplay,
  setSelectedProperty,
  setSelectedRoomAndRate,
} from '@/store/slices/bookingSlice';
import { clearTrackingParams, setChannel, setTrackingParams } from '@/store/slices/deeplinkSlice';
import { setAvailablePoints } from '@/store/slices/loyaltySlice';
import { setSavedPaymentMethod } from '@/store/slices/paymentSlice';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { offerStay } from '../../jest/offerStay';
import type { AnalyticsMember } from './analyticsMember';
import { enrichEventData } from './enrichEventData';
import { updateNavigationTracking } from './navigationTracking';
import type { AnalyticsEvent } from './types';
import { dispatchEvent } from './useAnalytics';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: { sendEvent: jest.fn(async () => undefined) },
}));

const sendEvent = jest.mocked(experiencePlatform.sendEvent);
const consoleSpies = (['info', 'log', 'warn', 'error', 'debug'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(() => undefined),
);
/**
 * A timer fires only after the pending promise steps have run, so by then an event has been
 * enriched and handed to the platform.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

type Sent = Record<string, unknown> & Record<'property' | 'user' | 'page' | 'campaign', { Alldata: object }>;

/**
 * `dispatchEvent` returns nothing to wait for, so the result is read from the mock: the first
 * argument of its latest call.
 */
async function send(event: AnalyticsEvent): Promise<Sent> {
  dispatchEvent(event);
  await settle();
  return sendEvent.mock.lastCall?.[0] as Sent;
}

// `clearAllMocks` forgets the recorded calls but keeps the implementations, so the platform still
// resolves and the console stays silent. The tracked page and the chosen hotel are not reset here.
beforeEach(() => {
  store.dispatch(clearAuth());
  store.dispatch(clearTrackingParams());
  store.dispatch(setChannel('direct'));
  appStorage.clearAll();
  jest.clearAllMocks();
});

test('every event tells where a guest is, and nothing of a member', async () => {
  // The first move in this file, which is why the breadcrumbs below hold "book/" alone: the
  // previous route sets the previous page but adds no breadcrumb.
  updateNavigationTracking({ current: Screens.Book, previous: Screens.Explore });
  expect(await send({ eventType: 'scroll', xdmData: { scroll: { scrollDepth: 25 } } })).toEqual({
    eventType: 'scroll',
    scroll: { scrollDepth: 25 },
    property: {
      Alldata: { platform: 'iOS', siteLanguageVariant: 'en', siteCountryVariant: 'us', breadcrumbs: 'book/' },
    },
    user: {
      Alldata: {
        iataCode: null,
        signInAuthenticated: 'False',
        zandoroRewardsId: '',
        zandoroRewardsLevel: '',
        zandoroMemberProgression: '',
        zandoroCorvia: false,
        pointsBalance: '',
        pointsExpiration: '',
        rewardLockStatus: '',
        paymentTypeStored: 'No',
        userAttribute: '',
        promoProgress: [],
      },
    },
    page: {
      Alldata: {
        brand: 'Zandoro-Hotel-Group',
        brandId: 'zor',
        pageTitle: 'Book',
        pageType: 'book',
        pagePublishDate: formatDate(new Date()),
        pageLanguage: 'en-us',
        pageUrl: 'https://www.zandoro.example/book',
        channel: 'direct',
        previousPageName: 'Explore',
        previousPageUrl: 'https://www.zandoro.example/explore',
      },
    },
    campaign: {
      Alldata: {
        cid: null,
        icid: null,
        derbysoft: { clickId: null, campaignId: null },
        groupCode: null,
        corpCode: null,
      },
    },
  });
});

/**
 * Calls the enrichment directly with a given member, so nothing has to be sent or awaited.
 */
const getUser = (member: AnalyticsMember) => (enrichEventData({}, {}, member).xdmData as Sent).user.Alldata;

test("a member's events tell level, balance and registered promotions", () => {
  store.dispatch(
    setCredentials({ accessToken: 'a', refreshToken: 'r', idToken: 'i', user: { membership_number: '880000001' } }),
  );
  store.dispatch(setAvailablePoints(45_000));
  const memberProfile = {
    currentTierLevel: 'gold',
    nightsNeeded: 6,
    projectedTier: { tierCode: 'PLAT', description: 'Platinum' },
    accountStatusCode: 'LOCKED',
    isMilitaryMember: true,
    isPlenorPremier: true,
  };
  const promotions = [
    { promotionCode: 'SPRING', registered: true },
    { promotionCode: 'SUMMER', registered: false },
  ];
  // The second member has no profile yet: the number still comes from the store, while level and
  // progression stay without values. For the first, 6 nights and the tier code make "6 - PLAT",
  // and only the registered promotion is kept.
  expect([getUser({ memberProfile, promotions }), getUser({})]).toEqual([
    {
      iataCode: null,
      signInAuthenticated: 'True',
      zandoroRewardsId: '880000001',
      zandoroRewardsLevel: 'gold',
      zandoroMemberProgression: '6 - PLAT',
      zandoroCorvia: false,
      pointsBalance: '45000',
      pointsExpiration: '',
      rewardLockStatus: 'Locked',
      paymentTypeStored: 'No',
      userAttribute: 'Military, Premier',
      promoProgress: [{ promotionCode: 'SPRING', registered: true }],
    },
    expect.objectContaining({
      zandoroRewardsId: '880000001',
      zandoroRewardsLevel: '',
      zandoroMemberProgression: ' - ',
      rewardLockStatus: 'Active',
      userAttribute: 'None',
    }),
  ]);
});

test('an event replaces single fields of the shared blocks and adds its own', async () => {
  // Blocks merge field by field: `pageUrl` is replaced, `brandId` stays and `extra` stands beside
  // `Alldata`. An `eventType` inside `xdmData` wins over the event's own.
  const sent = await send({
    eventType: 'searchSubmit',
    event: '',
    xdmData: { eventType: 'own', page: { Alldata: { pageUrl: 'https://own.example' }, extra: 1 } },
  });
  expect(sent).toMatchObject({
    eventType: 'own',
    page: { Alldata: { pageUrl: 'https://own.example', brandId: 'zor' }, extra: 1 },
  });
  expect(sent).not.toHaveProperty('event');
});

async function getPageAfter(route: string) {
  updateNavigationTracking({ current: route });
  return (await send({})).page.Alldata;
}

test('only pages about a hotel name its brand', async () => {
  store.dispatch(setSelectedProperty({ hotelCode: '06929', brand: 'DV' }));
  // The awaits run one after the other, which matters because both calls move the same tracked
  // page.
  const [rooms, search] = [await getPageAfter(Screens.Rooms), await getPageAfter(Screens.SearchResults)];
  expect(rooms).toMatchObject({ brand: 'Dravina Hotels and Resorts by Zandoro', brandId: 'dv' });
  expect(search).toMatchObject({ brand: 'Zandoro-Hotel-Group', brandId: 'zor' });

  // Once a room and rate are chosen, the booking page keeps the brand of that hotel, "dv", even
  // though another hotel is selected afterwards.
  store.dispatch(setSelectedRoomAndRate({ room: {} as SelectedRoom, rate: {} as SelectedRate, stay: offerStay() }));
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'BU' })); // looked at since
  expect(await getPageAfter(Screens.Booking)).toMatchObject({ brandId: 'dv' });
  // Ends the choice here because `beforeEach` dispatches nothing for the booking slice.
  store.dispatch(endChoice());
});

// The link comes first, then the kept entries in the order of their names. Blank texts count as
// missing: with "  " under `CID`, the search goes on to `cid`, whose " kept " is trimmed to
// "kept".
test.each([
  ['the link', { CID: 'link' }, { CID: 'kept' }, { cid: 'link' }],
  ['what is kept', {}, { CID: '  ', cid: ' kept ' }, { cid: 'kept' }],
  ['what is kept, for a blank one', { CID: ' ' }, { CID: 'kept' }, { cid: 'kept' }],
])('the campaign comes from %s', async (_, link, kept, expected) => {
  store.dispatch(setTrackingParams(link));
  for (const [key, value] of Object.entries(kept)) appStorage.set(key, value);
  expect((await send({})).campaign.Alldata).toMatchObject(expected);
});

test('kept parameters are read at once, the page only after the caller has moved on', async () => {
  appStorage.set('IATA', '12345678');
  updateNavigationTracking({ current: Screens.Explore });
  dispatchEvent({ eventType: 'buttonClick' });
  // Removed before the event is sent, yet still reported: `dispatchEvent` reads the storage in the
  // caller's step and the page one promise step later, when it is already "Account".
  appStorage.remove('IATA');
  updateNavigationTracking({ current: Screens.Account });
  await settle();
  expect(sendEvent.mock.lastCall?.[0]).toMatchObject({
    user: { Alldata: { iataCode: '12345678' } },
    page: { Alldata: { pageTitle: 'Account' } },
  });
});

test('a platform that fails or never answers costs nobody anything', async () => {
  // The first event is rejected, the second never gets an answer and the third meets the default
  // mock. Each is sent on its own, so none waits for the one before.
  sendEvent.mockRejectedValueOnce(new Error('offline')).mockReturnValueOnce(new Promise(() => undefined));
  // Hits the first read of the first event only, which then goes out without kept parameters.
  const storageFailure = jest.spyOn(appStorage, 'getString').mockImplementationOnce(() => {
    throw new Error('no storage');
  });
  for (const eventType of ['first', 'second', 'third']) dispatchEvent({ eventType });
  await settle();
  expect(sendEvent.mock.calls.map(([data]) => data.eventType)).toEqual(['first', 'second', 'third']);
  storageFailure.mockRestore();
});

test('no event and no log holds a secret', async () => {
  // Every value that must not leak contains "secret", so one pattern finds them all. The
  // membership number does not, because events do carry it.
  const secrets = {
    accessToken: 'secret-access',
    refreshToken: 'secret-refresh',
    idToken: 'secret-id',
    user: { membership_number: '880000001', email: 'secret@guest.example', name: 'secret-name' },
  };
  store.dispatch(setCredentials(secrets));
  store.dispatch(setSavedPaymentMethod({ lastDigits: 'secret-digits', cardTypeAsset: 'visa' }));
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: 'secret-card' }));
  store.dispatch(
    setQuantumMetricSession({
      sessionCookie: 'secret-cookie',
      userString: 'secret-user',
      replayUrl: 'https://replay.example/secret',
    }),
  );
  // One failure and one success, so that the logs of both outcomes are searched as well.
  sendEvent.mockRejectedValueOnce(new Error('offline'));
  await send({ eventType: 'pageView' });
  await send({ eventType: 'pageView' });
  expect(sendEvent).toHaveBeenCalledTimes(2);
  const said = consoleSpies.flatMap((spy) => spy.mock.calls);
  expect(JSON.stringify([sendEvent.mock.calls, said])).not.toMatch(/secret/);
});
