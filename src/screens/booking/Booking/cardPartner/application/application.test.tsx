/*
 * Plays the way from the offer sheet to the application page on a rendered booking screen, with
 * the real store and navigation. The helper open() fills the store with a hotel and a rate,
 * renders the offer and waits for its amounts; a test then presses the button and looks at the
 * current route, the toast or the sign-in. The handoff is read from the route's parameters, where
 * the page would find it. The last table checks the address builder by itself, without a screen.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import * as signIn from '@/auth/session/signIn';
import { StoreAuthTokenProvider } from '@/auth/web/StoreAuthTokenProvider';
import { NativeCookieInjector } from '@/auth/web/webAuthCookies';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { clearPreScreenOutcome, setPreScreenOutcome } from '@/store/slices/barclaysSlice';
import { setSelectedProperty, setSelectedRoomAndRate, updateGuestInformation } from '@/store/slices/bookingSlice';
import { clearToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../../../jest/connectToCompany';
import { offerStay } from '../../../../../../jest/offerStay';
import { readTexts } from '../../../../../../jest/readTexts';
import { renderScreen } from '../../../../../../jest/renderScreen';
import { signInAs } from '../../../../../../jest/signInAs';
import { storeGuestFieldSoon } from '../../guest/pendingGuestFields';
import { CardPartnerOffer } from '../CardPartnerOffer';
import { buildBarclaysBridgeUrl } from './barclaysBridge';

// The library's own mock renders the sheet's content in place, so its button can be pressed
// without opening the sheet from the banner first.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));
// Events go nowhere: the presses report clicks that these tests don't look at.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: { sendEvent: async () => undefined },
}));

const company = connectToCompany();

async function open({ member = '', currencyCode = 'USD', total = 1234.5 } = {}) {
  if (member) await signInAs(company, `${member}@guests.example`);
  // Just the two fields that the offer reads from a rate, hence the cast.
  const rate = { currencyCode, totalAmountAfterTax: total } as SelectedRate;
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'ZT' }));
  store.dispatch(setSelectedRoomAndRate({ room: {} as SelectedRoom, rate, stay: offerStay() }));
  const Offer = () => <CardPartnerOffer isAuthenticated={Boolean(member)} />;
  // The application page is registered beside the booking, so that the navigation has somewhere to
  // go.
  await renderScreen(Offer, Screens.Booking, undefined, [Screens.BarclaysApplyWebView]);
  // The credit line, such as "- $100 USD", shows that the offer has arrived. Pressing the button
  // earlier would do nothing, as there would be no offer id yet.
  await screen.findByText(/^- \$1\d\d USD$/);
}
const apply = () => fireEventAsync.press(screen.getByRole('button', { name: 'Apply Instantly' }));
const getRoute = () => rootNavigationRef.getCurrentRoute();

// The screen is unmounted before the logout, so that it doesn't react to it. The outcome and the
// toast live in the shared store and would otherwise reach the next test.
afterEach(async () => {
  jest.restoreAllMocks();
  await cleanupAsync();
  await act(() => logout());
  store.dispatch(clearPreScreenOutcome());
  store.dispatch(clearToast());
});

test('the page is told who the guest is, up to the last letter, and of the partner’s approval', async () => {
  // Set before the screen is rendered, so that the offer is built with the partner's ids from the
  // start.
  store.dispatch(setPreScreenOutcome({ qualified: true, preScreenId: 'P1', offerId: 'IPS-ZRC-1' }));
  await open();
  await act(async () => store.dispatch(updateGuestInformation({ firstName: 'Ada', smsCommunications: true })));
  // Left pending on purpose: "Lovelace" gets into the handoff just because starting the
  // application flushes the waiting fields before it reads the store.
  storeGuestFieldSoon('lastName', 'Lovelace');
  await apply();
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.BarclaysApplyWebView));
  const { bridgeUrl, stateId, handoff } = (getRoute()?.params ?? {}) as Record<string, never>;
  // The id in the address must be the one in the handoff, as it ties the two together. The brand
  // "ZT" from open() appears in lower case.
  expect(bridgeUrl).toMatch(new RegExp(`^http://[^/]+/zt/reservation/barclays-apply.html\\?stateId=${stateId}$`));
  expect(handoff).toEqual({
    version: 1,
    source: 'barclays',
    stateId,
    createdAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]+\.\d{3}Z$/),
    offerId: 'IPS-ZRC-1',
    prescreenId: 'P1',
    guestInformation: {
      firstName: 'Ada',
      lastName: 'Lovelace',
      street: '',
      city: '',
      state: '',
      country: '',
      postalCode: '',
      email: '',
      phone: '',
      phoneCountryCode: '',
      phoneType: 'mobile',
      smsStayConsent: true,
      marketingSmsConsent: false,
      additionalGuests: [],
    },
    bookingDetails: { brandId: 'zt', brandTier: 'ZAN', locale: 'en-us' },
    bridgeUrl: 'barclays-apply.html',
    isAuthenticated: false,
    appliedCardCpcCode: 'ZRC',
    appliedCardKind: 'credit',
    appliedOfferType: 'Earn 30,000 bonus points',
    appliedOfferUrl: expect.stringMatching(/cards\.example\/offer$/),
  });
});

test('a member is known by the session: without one that serves, the sign-in comes first', async () => {
  await open({ member: 'greta' });
  const askSignIn = jest.spyOn(signIn, 'signIn').mockResolvedValue(undefined);
  // Null for the first press alone: the store still holds the member's credentials while the
  // session yields no tokens. The second press gets the real answer.
  jest.spyOn(StoreAuthTokenProvider.prototype, 'getValidTokens').mockResolvedValueOnce(null);
  await apply();
  await waitFor(() => expect(askSignIn).toHaveBeenCalledTimes(1));
  expect(getRoute()?.name).toBe(Screens.Booking);
  // That this press gets through also shows that the first one has released the lock against
  // double starts.
  await apply();
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.BarclaysApplyWebView));
  // For a member the guest's details stay out of the handoff.
  expect(getRoute()?.params).toMatchObject({ handoff: { isAuthenticated: true, guestInformation: null } });
});

test('a session that can’t be handed over is told of', async () => {
  await open({ member: 'greta' });
  // Fails the last step before the navigation, so the error message has to appear and the booking
  // has to stay in front.
  jest.spyOn(NativeCookieInjector.prototype, 'inject').mockRejectedValue(new Error('No cookies'));
  await apply();
  await waitFor(() => expect(store.getState().toast.toast?.message).toBe('An unknown error has occurred'));
  expect(getRoute()?.name).toBe(Screens.Booking);
});

// 1,234.50 less 100 leaves 1,134.50. For a price of 60 the credit is the larger one, and the total
// stops at 0.00 instead of going to -40.00.
test.each([
  ['USD', 1234.5, ['$1,234.50 USD', '- $100 USD', '$1,134.50 USD']],
  ['USD', 60, ['$60.00 USD', '- $100 USD', '$0.00 USD']],
  ['CAD', 1234.5, ['1,234.50 CAD', '- $100 USD']], // dollars can't be taken off another currency
])('a stay for %s %d: the credit is set against its price', async (currencyCode, total, amounts) => {
  await open({ currencyCode, total });
  // Keeps the texts that begin with a digit, after signs at most, and end in a currency code.
  // Their order on the screen is compared too.
  expect(readTexts().filter((text) => /^\W*\d.* [A-Z]{3}$/.test(text))).toEqual(amounts);
});

// The rows cover a host with a closing slash, a missing brand and an authored path without a
// leading slash. The space in "1 2" shows that the id is encoded.
test.each([
  ['https://a.example/', undefined, 'ZT', 'https://a.example/zt/reservation/barclays-apply.html?stateId=1%202'],
  ['https://a.example', undefined, '', 'https://a.example/zh/reservation/barclays-apply.html?stateId=1%202'],
  ['https://a.example', 'cards/apply', 'ZT', 'https://a.example/cards/apply?stateId=1%202'],
])('%s, %s and "%s" make %s', (environmentEndpoint, authoredPath, brand, address) => {
  expect(buildBarclaysBridgeUrl({ environmentEndpoint, authoredPath, brand, stateId: '1 2' })).toBe(address);
});
