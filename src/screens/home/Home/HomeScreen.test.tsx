/*
 * Runs the home page against a test company, with the real store and navigation, and checks what
 * guests and members see, where presses lead and which events are sent. Links, web views and the
 * experience platform's events are stubbed, and the tests read the recorded calls. The page's
 * state outlives a render in the store and the query cache, so the hooks around the tests unmount,
 * sign out and reset the mocks.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { logout } from '@/auth/session/session';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { openUrl } from '@/platform/links/links';
import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { startHomeEntrance } from '@/store/slices/homeEntranceSlice';
import { clearSurfaceIds } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { HomeScreen } from './HomeScreen';
import { HomeScreenIds } from './HomeScreenIds';

// Nothing leaves the app: the tests look at the addresses passed to this stub and the next.
jest.mock('@/auth/links/openExternalLink', () => ({ openExternalLink: jest.fn(async () => undefined) }));
jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn(async () => undefined) }));
// No picture is on disk yet, and fetching one ahead succeeds at once.
jest.mock('@/platform/imageCache/imageCache', () => ({
  isImageOnDisk: async () => false,
  prefetchImageToDisk: async () => true,
}));
jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));
// The guest test presses the button for voice search.
jest.mock('@/platform/speech/speech', () => ({ canRecognizeSpeech: () => true }));

const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Without an answer of its own this spy passes calls through to the real service; openAsMember
 * queues one when a test brings stays.
 */
const getReservations = jest.spyOn(loyaltyService, 'getMemberReservations');
const getPropositions = jest.spyOn(experiencePlatform, 'getPropositions');

/**
 * The places to which the presses in these tests lead.
 */
const others = [
  Screens.Tabs,
  Screens.SearchFocus,
  Screens.EarnPoints,
  Screens.RedeemPoints,
  Screens.Enrollment,
  Screens.OurBrands,
  Screens.DealsOffersScreen,
  Screens.UpcomingStayDetails,
];
/**
 * The page is rendered under the name of the splash route, with the others as further screens.
 */
const open = () => renderScreen(HomeScreen, Screens.Splash, undefined, others);
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));
const getRoute = () => rootNavigationRef.getCurrentRoute();
const goBack = () => act(async () => rootNavigationRef.goBack());
/**
 * Gathers one kind of entry from all events sent so far, in order. An event without that block
 * adds nothing: after one with buttonClick [a] and one with linkClick [b], 'buttonClick' gives
 * [a].
 */
const findSent = (block: string) =>
  sendEvent.mock.calls.flatMap(([data]) => (data[block] ?? []) as Record<string, unknown>[]);

/** What stands on the page, from top to bottom. */
const sections = [
  'pageHeader',
  'memberIntroCard',
  'memberIntroCardUnauthenticated',
  'quickActionButtons',
  'propertyCard',
  'discoverMore',
  'helpSection',
] as const;
/**
 * The order comes from the list above, so the result tells which sections are present.
 */
const readSections = () => sections.filter((name) => screen.queryByTestId(HomeScreenIds[name]));

async function openAsMember(email: string, stays?: Partial<Record<'current' | 'future', Reservation[]>>) {
  if (stays) {
    // Queued before the sign-in, so that it is there for the first request, whenever that comes.
    // It serves one call; a later one reaches the real service again.
    getReservations.mockResolvedValueOnce({
      success: true,
      statusCode: 200,
      body: { zonRewardsNumber: '', channel: '', property: {}, reservations: { all: [], ...stays } },
    });
  }
  await signInAs(company, email);
  await open();
  await screen.findByText(/Welcome Back, /);
  await screen.findByText('Discover More');
}

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
  // The reset also drops an implementation left by an earlier test, such as the one that proposes
  // a message.
  getPropositions.mockReset().mockResolvedValue({});
  sendEvent.mockClear();
  jest.mocked(openExternalLink).mockClear();
});
afterEach(async () => {
  // The page is unmounted first, so signing out and clearing the store don't redraw it. The real
  // clock returns before the sign-out for the tests that stopped it.
  await cleanupAsync();
  jest.useRealTimers();
  await logout();
  store.dispatch(clearSurfaceIds());
});

test('a guest may join, and go on in many ways', async () => {
  await open();
  await screen.findByText('Discover More');
  expect(readSections()).toEqual([
    'pageHeader',
    'memberIntroCardUnauthenticated',
    'quickActionButtons',
    'discoverMore',
    'helpSection',
  ]);
  const ways = [
    ['Search', Screens.SearchFocus, undefined],
    ['Use voice to search', Screens.SearchFocus, { autoStartVoice: true }],
    ['Join For Free', Screens.Enrollment, undefined],
    ['Sign In', Screens.Tabs, { screen: Screens.Account }],
    ['Earn', Screens.EarnPoints, undefined],
    ['Redeem', Screens.RedeemPoints, undefined],
    ['Our Brands', Screens.OurBrands, undefined],
    ['Special Offers & Deals', Screens.DealsOffersScreen, undefined],
  ] as const;
  // One at a time, since each press needs the home page back in front.
  for (const [button, name, params] of ways) {
    /* oxlint-disable no-await-in-loop */
    await press(button);
    // Parameters are compared just for the ways that list them.
    expect(getRoute()).toMatchObject({ name, ...(params && { params }) });
    await goBack();
    /* oxlint-enable no-await-in-loop */
  }
  const app = { buttonUrl: 'app://home', componentDescription: 'Unauthenticated Home Screen Selection' };
  // The two searches send no button event. Joining counts as a link and the last two ways as
  // cards, so the eight presses give three, one and two entries.
  expect(findSent('buttonClick')).toEqual(['Sign In', 'Earn', 'Redeem'].map((buttonText) => ({ ...app, buttonText })));
  expect(findSent('linkClick')).toEqual([
    {
      linkText: 'Join for Free',
      linkUrl: 'app://home',
      componentDescription: 'Unauthenticated Home Screen link click',
    },
  ]);
  expect(findSent('cardClick')).toEqual([
    { cardText: 'Our Brands', cardUrl: 'OurBrands', componentDescription: 'Our Brands Homepage' },
    { cardText: 'Special Offers & Deals', cardUrl: 'offers', componentDescription: 'Explore More' },
  ]);
});

test('member services are a call, a mail or a page away', async () => {
  await open();
  await press('Call');
  await press('Email');
  await fireEventAsync.press(screen.getByRole('link', { name: 'FAQs' }));
  await waitFor(() => expect(openExternalLink).toHaveBeenCalledTimes(1));
  // The calls are in the order of the presses: the phone first, then the mail.
  const [[call], [mail]] = jest.mocked(openUrl).mock.calls as [[string], [string]];
  expect([call, mail]).toEqual([expect.stringMatching(/^tel:\+\d+$/), expect.stringMatching(/^mailto:.+@/)]);
  const headerText = 'How can we help you?';
  // The event for the call carries the very address that was opened, while the one for the mail
  // carries a web address instead of the mailto link. The FAQ entry must match the link handed to
  // openExternalLink.
  expect(findSent('buttonClick')).toEqual([
    { headerText: `${headerText} Selection`, buttonText: 'Call', buttonUrl: call },
    { headerText, buttonText: 'Email', buttonUrl: expect.stringMatching(/^http/) },
    { headerText, buttonText: 'FAQ', buttonUrl: jest.mocked(openExternalLink).mock.calls[0]?.[0] },
  ]);
});

test('a new member has no stay to show', async () => {
  await openAsMember('nia@guests.example');
  expect(readSections()).toEqual(['pageHeader', 'memberIntroCard', 'discoverMore', 'helpSection']);
});

/**
 * All stays end on June 5, so the first day alone sets the nights: from June 2 there are 3, from
 * May 5 there are 31 and from May 3 there are 33.
 */
const on = (checkInDate: string, rooms = {}) => ({ rooms: { checkInDate, checkOutDate: '2026-06-05', ...rooms } });
const later = makeReservation('F1', on('2026-06-04'));
/**
 * The space after the city must not show: the label reads "Orlando, FL, US", and the event has the
 * same words without commas.
 */
const soon = makeReservation('F2', on('2026-06-02', { cityName: 'Orlando ', state: 'FL', countryCode: 'US' }));
const tomorrow = makeReservation('F3', on('2026-05-05', { cityName: 'Tampa' }));
/**
 * Has no city of its own here, and the card is expected to name the room, "Pier", in its place.
 */
const now = makeReservation('C1', on('2026-05-03', { noOfAdults: '2', noOfChildren: '1', los: '', roomDesc: 'Pier' }));

// The later stay is listed first, so the card must go by date and not by position. In the last
// case a stay under way wins over both future ones and leads to the In Stays tab instead of the
// details.
test.each([
  [
    'the next stay',
    { future: [later, soon] },
    'Your upcoming stay in Orlando, FL, US',
    ['1 Adult', '3 Nights', 'Tue, Jun 2 – Fri, Jun 5'],
    ['Your upcoming stay in Orlando FL US', 'Upcoming Stay Details/F2'],
    { name: Screens.UpcomingStayDetails, params: { confirmationNumber: 'F2' } },
  ],
  [
    'the stay that begins tomorrow',
    { future: [later, tomorrow] },
    'Your upcoming stay in Tampa',
    ['31 Nights'],
    ['Your upcoming stay in Tampa', 'Upcoming Stay Details/F3'],
    { name: Screens.UpcomingStayDetails, params: { confirmationNumber: 'F3' } },
  ],
  [
    'the stay under way',
    { current: [now], future: [later, soon] },
    'Your upcoming stay in Pier',
    ['2 Adults, 1 Child', '33 Nights', 'Sun, May 3 – Fri, Jun 5'],
    ['Your upcoming stay in Pier', 'In Stays'],
    { name: Screens.Tabs, params: { params: { screen: Screens.InStays, params: {} } } },
  ],
])('a member sees %s, and opens it', async (_name, stays, label, texts, [cardText, cardUrl], route) => {
  // Set before the page opens: at noon on May 4 the stay from May 5 is tomorrow's and the one from
  // May 3 has begun.
  stopClock('2026-05-04T12:00');
  await openAsMember('blake@guests.example', stays);
  expect(readSections()).toEqual(['pageHeader', 'memberIntroCard', 'propertyCard', 'discoverMore', 'helpSection']);
  // Screen readers hear them in one sentence.
  for (const text of texts) screen.getByText(text, { includeHiddenElements: true });
  await press(label);
  expect(getRoute()).toMatchObject(route);
  expect(findSent('cardClick')).toEqual([{ cardText, cardUrl, headerText: 'Your Upcoming Stay' }]);
});

test('the entrance ends with the first look elsewhere', async () => {
  await openAsMember('nia@guests.example');
  await act(async () => void store.dispatch(startHomeEntrance({ heroImageUrl: 'https://a.example/1.jpg' })));
  // While the entrance is active the search box is left out, which makes its presence a sign that
  // the entrance is over.
  expect(screen.queryByTestId(HomeScreenIds.pageHeaderSearchBox)).toBeNull();
  await act(async () => rootNavigationRef.navigate(Screens.OurBrands));
  // Checked while the other screen is in front: leaving ends the entrance, not coming back.
  expect(store.getState().homeEntrance).toEqual({ isActive: false, played: [], heroHandoffImageUrl: null });
  await goBack();
  expect(screen.getByTestId(HomeScreenIds.pageHeaderSearchBox)).toBeOnTheScreen();
});

test('the splash’s picture stays until the hero has one of its own', async () => {
  // A first visit loads the content, because handOver looks for the hero's picture without waiting
  // for it.
  await open();
  await screen.findByText('Discover More');
  const handOver = async (outcome: 'error' | 'load') => {
    await cleanupAsync();
    // Started between two renders, so the new page finds the entrance already active, as after a
    // splash.
    store.dispatch(startHomeEntrance({ heroImageUrl: 'https://a.example/1.jpg' }));
    await open();
    await fireEventAsync(screen.getByTestId('image-carousel-hero-item-0'), outcome, { nativeEvent: {} });
    return screen.queryByTestId(HomeScreenIds.pageHeaderSearchBox) !== null;
  };
  // The calls run one after the other. A picture that fails keeps the search box away, giving
  // false; one that loads brings it, giving true.
  expect([await handOver('error'), await handOver('load')]).toEqual([false, true]);
});

/** What the experience platform sends for the member's card: the name of an editor's text. */
const proposal = (contentFragmentLocation: string) => ({
  items: [
    {
      schema: 'application/json',
      content: { offer: { offerDetails: { contentFragmentLocation }, profilePersonalizationDetails: {} } },
    },
  ],
});

test('the member’s card closes with a word for this member', async () => {
  await contentService.getMobileSurfaceIds();
  // Answers for whichever surface is asked for first, so the test needn't know its name.
  getPropositions.mockImplementation(async ([surface = '']) => ({
    [surface]: [proposal('/content/dam/home-screen/member-message')],
  }));
  await openAsMember('greta@guests.example');
  const message = await screen.findByText('Nights to Platinum: 6');
  expect(screen.getByText('This Month Only')).toBeOnTheScreen();
  await fireEventAsync.press(message);
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.DealsOffersScreen));
});

/**
 * Five seconds leave room for the answers that the last test delays by 2.5 seconds.
 */
const endRequests = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 5000 });
/**
 * Finds the member's word and the credit card offer by how their texts begin; the list is empty
 * while neither shows.
 */
const readLate = () => screen.queryAllByText(/^(Nights to Gold: |Earn 30,000)/);

/**
 * Stands in for the system: the page's listeners are kept here, so a test can tell them that the
 * app went to the background or came back.
 */
const appStateListeners = new Set<(state: AppStateStatus) => void>();
const tellAppState = (state: AppStateStatus) => act(async () => appStateListeners.forEach((listen) => listen(state)));
const openOtherApp = async () => {
  await tellAppState('background');
  await tellAppState('active');
};
const openOtherScreen = async () => {
  await act(async () => rootNavigationRef.navigate(Screens.OurBrands));
  await goBack();
};

test.each([
  ['on another screen', openOtherScreen],
  ['in another app', openOtherApp],
])(
  'a word or a card that comes when the sections below can be pressed waits until the guest was %s',
  async (_, leave) => {
    // In place before the page mounts, or its listeners would go to the real AppState. Removing a
    // subscription takes the listener out of the set again.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listen) => {
      appStateListeners.add(listen);
      return { remove: () => appStateListeners.delete(listen) };
    });
    await contentService.getMobileSurfaceIds();
    // An earlier test may have left the mappings in the cache, and then they wouldn't come late.
    queryClient.removeQueries({ queryKey: [QueryKeys.GET_CREDIT_CARD_OFFER_MAPPINGS] });
    for (const path of ['/content/cq:graphql', '/graphql/execute.json/zandoro/credit-card-offer-mappings']) {
      // oxlint-disable-next-line no-await-in-loop
      await makeTrouble(company, { path, kind: 'slow', delayMs: 2500 });
    }
    await openAsMember('blake@guests.example');
    // The sections below are visible while the two slow answers are still on their way.
    await waitFor(() => expect(screen.getByText('Discover More')).toBeVisible(), { timeout: 5000 });
    // From here on the answers are in, so the next check proves that they are held back and not
    // just missing.
    await endRequests();
    await endTrouble(company);
    expect(readLate()).toHaveLength(0);
    await leave();
    // Both appear together after the absence, when their arrival can't shift a section under the
    // guest's finger.
    expect(readLate()).toHaveLength(2);
    // Lets requests started by the return finish before the test ends.
    await endRequests();
  },
);
