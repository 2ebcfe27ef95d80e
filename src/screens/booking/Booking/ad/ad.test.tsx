/*
 * Tests the ad after a booking in two parts: the parameters built for the partner, and the modal's
 * life from the request to its end. The widget, tracking, hashing and analytics are mocked, and
 * fake timers drive the waiting. A dismissal is remembered in the store by confirmation code, so
 * each modal test uses a code of its own.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { AdWidgetProps } from '@/platform/advertising/types';
import { initialBookingState } from '@/store/slices/bookingState';
import type { SelectedProperty, SelectedRate } from '@/store/types/selection';

import { renderComponent } from '../../../../../jest/renderComponent';
import { wait } from '../../../../../jest/wait';
import { FluentAdModalContainer } from './FluentAdModalContainer';
import { buildFluentParams, hasFluentThirdPartyConsent, isCountryEligibleForFluent } from './fluentParams';

const mockSetParameters = jest.fn();
let mockOnAdShow: AdWidgetProps['onAdShow'];
/**
 * Stands in for the partner: setParameters records what it was asked, and the tests answer by
 * calling mockOnAdShow themselves.
 */
function MockAdWidget({ ref, onAdShow }: AdWidgetProps) {
  useEffect(() => {
    // Follows the newest callback, so an answer given after a rerender doesn't run an old closure.
    mockOnAdShow = onAdShow;
  }, [onAdShow]);
  useImperativeHandle(ref, () => ({ setParameters: mockSetParameters }));
  return null;
}
jest.mock('@/platform/advertising/AdWidget', () => ({ AdWidget: MockAdWidget }));
jest.mock('@/platform/random/random', () => ({
  ...jest.requireActual('@/platform/random/random'),
  // Keeps the hashed text readable, which lets the test see that the address was put into lower
  // case first.
  sha256: async (text: string) => `hash of ${text}`,
}));
jest.mock('@/platform/tracking/tracking', () => ({
  requestTrackingPermission: jest.fn().mockResolvedValue(true),
  getAdvertisingId: () => 'device-1',
}));
jest.mock('@/deeplinks/engagement/fluentSDK', () => ({
  ...jest.requireActual('@/deeplinks/engagement/fluentSDK'),
  isFluentInitialized: () => true,
}));
jest.mock('@/analytics/useAnalytics', () => {
  // One mock serves both the direct import and the hook, so assertions on dispatchEvent also see
  // what the hook sent.
  const dispatch = jest.fn();
  return { dispatchEvent: dispatch, useAnalytics: () => ({ dispatchEvent: dispatch }) };
});

/**
 * Property and rate carry different amounts, 80 and 240.5, to show that the rate's is the one
 * sent.
 */
const booking = {
  ...initialBookingState,
  selectedProperty: {
    hotelCode: '7',
    hotelName: 'Zandoro Pier',
    postalCode: '32801',
    stateCode: 'FL',
    countryCode: 'us',
    roomRates: { totalAmountBeforeTax: 80 },
  } as SelectedProperty,
  selectedRate: { totalAmountBeforeTax: 240.5 } as SelectedRate,
  guestInformation: { zipCode: '10115', stateProvince: '' },
};
const order = {
  placementid: 'place',
  orderid: '7#8',
  transactionvalue: '240.50',
  reservationpropertyname: 'Zandoro Pier',
  reservationpropertyzip: '32801',
  reservationpropertystate: 'FL',
};

test('the partner learns of the order, and of its guest only what a member has allowed', async () => {
  const request = { placementId: 'place', confirmationCode: '#7#8', booking, countryCode: 'us', advertisingId: '' };
  // With no member, neither the guest's postal code nor the advertising id appears.
  expect(await buildFluentParams(request)).toEqual(order);
  const member = { email: 'Greta@Guests.example', firstName: 'Greta' } as MemberProfile;
  // The empty stateProvince is left out, while the empty advertising id stays as maid.
  expect(await buildFluentParams({ ...request, member })).toEqual({
    ...order,
    emailsha256: 'hash of greta@guests.example',
    firstname: 'Greta',
    zip: '10115',
    country: 'us',
    maid: '',
  });
  const consent = { preferenceRuleCode: 'CP', preferenceRuleDetailCode: 'CP_3RD_PARTY_MARKETING', value: 'true' };
  expect(hasFluentThirdPartyConsent([consent], true)).toBe(true);
  expect(hasFluentThirdPartyConsent([consent], false)).toBe(false);
  for (const value of ['false', '']) expect(hasFluentThirdPartyConsent([{ ...consent, value }], true)).toBe(false);
  // The given code is put into upper case and the list isn't: 'us' finds 'US', but 'CA' doesn't
  // find 'ca'.
  expect(['us', 'CA', 'DE', undefined].map((code) => isCountryEligibleForFluent(code, ['US', 'ca']))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

/**
 * The modal is hidden from accessibility until the ad is ready, so an ordinary query would miss it
 * while it waits.
 */
const getModal = () => screen.queryByTestId('fluent-ad-modal-container', { includeHiddenElements: true });
/**
 * Null also means that no ad has arrived, as the button is drawn only with one.
 */
const getClose = () => screen.queryByRole('button', { name: 'Close' });
const open = async (confirmationCode: string) => {
  const view = await renderComponent(<FluentAdModalContainer booking={booking} confirmationCode={confirmationCode} />);
  // Gives the permission, the hashing and the parameters, which are all asynchronous, time to
  // finish, so the partner has been asked when this returns.
  await wait(100);
  return view;
};
/**
 * Layout doesn't happen in tests, so the wrapper's height is reported by hand.
 */
const resize = (height: number) =>
  fireEvent(screen.getByTestId('fluent-ad-modal-widget-wrapper'), 'layout', { nativeEvent: { layout: { height } } });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the ad is asked for once there is a number, shows once it is there, and one press closes it for good', async () => {
  const { rerenderAsync } = await open('');
  expect(mockSetParameters).not.toHaveBeenCalled();
  await rerenderAsync(<FluentAdModalContainer booking={booking} confirmationCode="1" />);
  await wait(100);
  // A new booking object with the same code must not lead to a second request.
  await rerenderAsync(<FluentAdModalContainer booking={{ ...booking }} confirmationCode="1" />);
  await wait(100);
  expect(mockSetParameters).toHaveBeenCalledTimes(1);
  expect(getClose()).toBeNull();
  act(() => mockOnAdShow(true));
  expect(getClose()).toBeTruthy();
  expect(screen.getByTestId('fluent-ad-modal-ad-container')).toHaveStyle({ pointerEvents: 'none' }); // not read yet
  await wait(20_000);
  expect(screen.getByTestId('fluent-ad-modal-ad-container')).toHaveStyle({ pointerEvents: 'box-none' });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(getModal()).toBeNull();
  // A fresh mount has lost its local state; it stays closed because the store remembers code 1.
  await open('1');
  expect(getModal()).toBeNull();
  // Closing by hand isn't a failure, so no error event is sent.
  expect(dispatchEvent).not.toHaveBeenCalled();
});

test.each([
  ['never answers', '2', () => undefined, 9000],
  ['has none, from its answer on', '3', () => mockOnAdShow(false), 14_000],
])('a partner that %s has ten seconds', async (_name, code, answer, patience) => {
  await open(code);
  await wait(5000);
  act(answer);
  await wait(patience - 5000);
  expect(getModal()).toBeTruthy();
  await wait(2000);
  expect(getModal()).toBeNull();
  expect(dispatchEvent).toHaveBeenCalledTimes(1);
});

test('an ad that comes late stays until it is over', async () => {
  await open('4');
  act(() => mockOnAdShow(false));
  await wait(4000);
  // Arrives within the renewed limit and cancels it; the 20 seconds that follow would otherwise
  // have closed the modal.
  act(() => mockOnAdShow(true));
  await wait(20_000);
  resize(300);
  expect(getModal()).toBeTruthy();
  resize(0);
  expect(getModal()).toBeNull();
});

test('a partner that fails leaves the confirmation alone', async () => {
  // Throws for one call only, so the mock works normally again afterwards.
  mockSetParameters.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  await open('5');
  expect(getModal()).toBeNull();
  expect(JSON.stringify(jest.mocked(dispatchEvent).mock.lastCall)).toContain('setParams failed: broken');
});
