/*
 * Renders the section at a chosen time and checks which cards guests see, what a press opens and
 * what it leaves in the store. Each test begins with open, which stops the clock, renders, and
 * waits for the hotel's two cards, so later queries meet a settled list. The Applebee's flag is
 * switched on before each test, which leaves the time of day to decide whether that card shows.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { ReservationProperty } from '@/services/reservations/types';
import { setEpicFlagOverride } from '@/store/slices/featureFlagDebugSlice';
import { store } from '@/store/store';

import { describeStayHotel } from '../../../../../mock-server/answers/reservation';
import { findHotel } from '../../../../../mock-server/world/hotels';
import { connectToCompany } from '../../../../../jest/connectToCompany';
import { renderScreen } from '../../../../../jest/renderScreen';
import { stopClock } from '../../../../../jest/stopClock';
import { ApplebeesInterstitialIds as Ids } from '../restaurant/ApplebeesInterstitialIds';
import { EnhanceYourStay } from './EnhanceYourStay';

// Jest lifts this call above the imports, so the factory can't use an imported name and has to
// require the fake itself.
jest.mock('@/platform/webView/WebView', () => ({
  WebView: jest.requireActual<typeof import('../../../../../jest/FakeWebView')>('../../../../../jest/FakeWebView')
    .FakeWebView,
}));

connectToCompany();
/**
 * Replaced so that the calls can be read back below, where the order of the events is checked.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

/** It has two restaurants. */
const hotel: ReservationProperty = describeStayHotel(findHotel('87041')!, 'http://company.example');
/**
 * Two nights, under the same property code and brand as the hotel above, so that the stay and the
 * property describe one place.
 */
const stay = makeReservation('H1', {
  rooms: {
    checkInDate: '2026-05-04',
    checkOutDate: '2026-05-06',
    propertyCode: hotel.propertyCode,
    brandId: hotel.brandId,
  },
});

const Hub = () => (
  <PortalProvider>
    <EnhanceYourStay address="7 Lake Street" property={hotel} stay={stay} />
    <PortalHost name="app-overlay" />
  </PortalProvider>
);

/**
 * The clock has to stand before the first render, because the list of cards depends on it. The
 * last argument to renderScreen names the screens that the tests navigate to.
 */
async function open(now: string) {
  stopClock(now);
  await renderScreen(Hub, Screens.InStays, undefined, [Screens.ApplebeesOrderWebView, Screens.Dinings]);
  await screen.findByRole('button', { name: /^Explore Amenities/ });
  await screen.findByRole('button', { name: /^Hotel Dining/ });
}
/**
 * Waits for the button, so it also works for one that only appears after the press before.
 */
const press = async (name: string | RegExp) => fireEventAsync.press(await screen.findByRole('button', { name }));

// Clearing the spy matters: the test of the order looks at the first two events, and those of an
// earlier test would come before them.
beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  store.dispatch(setEpicFlagOverride({ key: 'enhanceYourStayApplebees', value: true }));
  sendEvent.mockClear();
});
// The tree is unmounted before the real timers return, so its clean-up still runs under the
// stopped clock.
afterEach(async () => {
  await cleanupAsync();
  jest.useRealTimers();
});

// Both moments lie on the arrival day: the card is missing at 12:00 and present at 20:00, so the
// check-in hour falls between them.
test('dinner comes to the room from the check-in on, also while the page is open', async () => {
  await open('2026-05-04T12:00');
  expect(screen.queryByRole('button', { name: /^Order Applebee's/ })).toBeNull();
  await cleanupAsync();
  await open('2026-05-04T20:00');
  expect(screen.getByRole('button', { name: /^Order Applebee's/ })).toBeOnTheScreen();
});

test('guests read the offer and its terms, go back step by step, and order for their hotel', async () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  // Calls only the listener registered last, which is also the one that Android asks first. Thus
  // one step back closes the terms and leaves the offer open, and the next closes the offer.
  const goBack = () => act(async () => void listeners.at(-1)?.({} as never));

  await open('2026-05-04T20:00');
  await press(/^Order Applebee's/);
  expect(screen.getByTestId(Ids.applebeesInterstitialBody)).toHaveTextContent(/7 Lake Street/);
  await press('Terms of Use');
  expect(screen.getByTestId(Ids.applebeesInterstitialTermsWebview)).toBeOnTheScreen();
  await goBack();
  expect(screen.queryByTestId(Ids.applebeesInterstitialTermsWebview)).toBeNull();
  await goBack();
  expect(screen.queryByTestId(Ids.applebeesInterstitial)).toBeNull();

  await press(/^Order Applebee's/);
  await press('CONTINUE');
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.ApplebeesOrderWebView));
  const { encryptedPayload = '' } = hotel.deliveryAvailability?.[0] ?? {};
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({
    url: expect.stringContaining(`&em=${encodeURIComponent(encryptedPayload)}`),
    reservation: stay,
  });
  // Reduces each event to its card click or exit link and drops those with neither. The click has
  // to come first, then the exit link.
  const sent = sendEvent.mock.calls.map(([{ cardClick, exitLink }]) => cardClick ?? exitLink).filter(Boolean);
  expect(sent.slice(0, 2)).toMatchObject([{ cardText: "Order Applebee's" }, { linkText: "Order Applebee's" }]);
});

test('the hotel’s cards open its pages', async () => {
  await open('2026-05-04T12:00');
  await press(/^Hotel Dining/);
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Dinings));
  // The amenities are checked together with the chosen hotel because choosing one clears them;
  // they are there only if they were stored afterwards.
  const { selectedProperty, hotelAmenities } = store.getState().booking;
  expect(selectedProperty).toMatchObject({ hotelCode: '87041', brandTier: hotel.brandId });
  expect(hotelAmenities).not.toEqual([]);
});
