import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { clearSession, logout } from '@/auth/session/session';
import * as signIn from '@/auth/session/signIn';
import { Screens } from '@/navigation/screens';
import { barclaysService } from '@/services/barclaysService';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult } from '@/services/member/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import {
  selectGuestInformation,
  setPaymentMethodDisplay,
  setSelectedProperty,
  setSelectedRoomAndRate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { setPendingDestination } from '@/store/slices/deeplinkSlice';
import { selectToast, setToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { offerStay } from '../../../../jest/offerStay';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { BookingIds } from '../shared/BookingIds';
import { BookingScreen } from './BookingScreen';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));

const company = connectToCompany();

const room = { roomTypeCode: 'NK1', roomName: 'King Room' } as SelectedRoom;
const rate = { ratePlanCode: 'RROD', roomTypeCode: 'NK1', currencyCode: 'USD' } as SelectedRate;

const open = () => renderScreen(BookingScreen, Screens.Booking, undefined, [Screens.PaymentMethod]);
const getGuest = () => selectGuestInformation(store.getState());
const getField = (name: string) => screen.getByLabelText(new RegExp(`^${name}`));
const type = (name: string, text: string) => fireEventAsync.changeText(getField(name), text);
const check = (name: RegExp) => fireEventAsync.press(screen.getByRole('checkbox', { name }));
const getBookNow = () => screen.getByRole('button', { name: 'Book Now' });
const leave = (name: string) => fireEventAsync(getField(name), 'blur');

async function enterName(name: string) {
  await waitFor(() => expect(getField('First Name')).toBeVisible());
  if (name) await type('First Name', name);
  await leave('First Name');
}

async function pickCountry(country: string) {
  const [list] = screen.getAllByRole('combobox', { name: /^Country/ }); // the telephone has one too
  await fireEventAsync.press(list!);
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', country);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
}

beforeEach(() => {
  store.dispatch(setSelectedProperty({ hotelCode: '87041', hotelName: 'Totavra', brand: 'BU' }));
  store.dispatch(setSelectedRoomAndRate({ room, rate, stay: offerStay() }));
});

afterEach(async () => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  await cleanupAsync();
  await logout();
});

test('a hotel that no search has found is reported with its free rooms', async () => {
  store.dispatch(setSelectedRoomAndRate({ room, rate: { ...rate, numberOfUnits: 3 }, stay: offerStay() }));
  await open();
  const propertyInfo = expect.objectContaining({ noRoomsAvailable: false });
  await waitFor(() =>
    expect(experiencePlatform.sendEvent).toHaveBeenCalledWith(expect.objectContaining({ propertyInfo })),
  );
});

test('what a guest typed outlives an abandoned sign-in; a completed one puts the member in its place', async () => {
  store.dispatch(setPendingDestination({ screen: 'Account', validatedParams: {}, createdAt: Date.now() }));
  await open();
  await type('First Name', 'Ada');
  await fireEventAsync.press(screen.getByTestId(BookingIds.termsOfUseAndPrivacyCheckbox));
  jest.spyOn(signIn, 'signIn').mockResolvedValueOnce(undefined);
  act(() => void store.dispatch(setToast({ message: 'Your session has ended. Please sign in again.' })));
  await fireEventAsync.press(screen.getByTestId(BookingIds.guestInfoSignInLink));
  expect(selectToast(store.getState())).toBeNull();
  await waitFor(() => expect(getField('First Name').props.value).toBe('Ada'));
  expect(store.getState().deeplink.pendingDestination).toBeNull(); // it would open over the booking

  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(screen.getByTestId(BookingIds.guestInfoSummaryName)).toHaveTextContent(/^Greta/));
  expect(getGuest()).toMatchObject({ firstName: 'Greta', termsOfUse: true });

  await act(logout);
  await enterName('Ada');
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(getGuest()?.firstName).toBe('Greta'));
});

test('what a member typed for somebody else outlives the session, but not for the next member', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await fireEventAsync.press(await screen.findByRole('button', { name: 'Edit' }));
  await type('First Name', 'Bob');
  await type('Add a Request', 'A cot');
  await leave('First Name');
  await act(clearSession);
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(getField('First Name').props.value).toBe('Bob'));
  expect(getGuest()).toMatchObject({ firstName: 'Bob', email: 'greta@guests.example', specialRequests: 'A cot' });

  await act(clearSession);
  await signInAs(company, 'theo@guests.example');
  await waitFor(() => expect(getField('First Name').props.value).toBe('Theo'));
  expect(getField('Add a Request').props.value).toBe('');
  expect(getGuest()?.specialRequests).toBeUndefined();
});

test.each([
  [{ termsOfUse: true }, { firstName: 'Greta', email: 'greta@guests.example' }],
  [{ firstName: 'Bob' }, { firstName: 'Bob' }],
])('the form of a member who has already entered %j opens with %j', async (entered, expected) => {
  await signInAs(company, 'greta@guests.example');
  store.dispatch(updateGuestInformation(entered));
  await open();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(getGuest()).toMatchObject(expected);
});

test.each([
  ['leaves a member what was typed in its place', '', 'Bob', 'Bob'],
  ['leaves what a member has made of the details of a guest', 'Ada', 'Bob', 'Bob'],
  ['takes the place of what a guest typed who became this member', 'Ada', '', 'Greta'],
])('a profile that comes late %s', async (_, asGuest, asMember, expected) => {
  const load = jest.spyOn(loyaltyService, 'getMemberProfile').mockRejectedValue(new Error('Down'));
  if (!asGuest) await signInAs(company, 'greta@guests.example');
  await open();
  await enterName(asGuest);
  if (asGuest) await signInAs(company, 'greta@guests.example');
  await enterName(asMember);
  load.mockRestore();
  await act(() => queryClient.refetchQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] }));
  await act(async () => {});
  expect(getGuest()?.firstName).toBe(expected);
  expect(screen.queryByTestId(BookingIds.guestInfoForm) !== null).toBe(asMember !== '');
});

test('at the subscribers’ rate Book Now waits for both consents', async () => {
  store.dispatch(setSelectedRoomAndRate({ room, rate: { ...rate, ratePlanCode: 'SZR1C' }, stay: offerStay() }));
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: 'card' }));
  await signInAs(company, 'greta@guests.example');
  await open();
  await fireEventAsync.press(await screen.findByTestId(BookingIds.termsOfUseAndPrivacyCheckbox));
  const [terms, renewal] = [/^Consent to Zandoro Rewards Corvia/, /authorize/];
  await check(terms);
  expect(getBookNow()).toBeDisabled();
  await check(renewal);
  expect(getBookNow()).toBeEnabled();
  await check(terms);
  expect(getBookNow()).toBeDisabled();
});

const changeProfile = (email: string, city: string) =>
  act(async () =>
    queryClient.setQueriesData<MemberProfileResult>(
      { queryKey: [QueryKeys.GET_MEMBER_PROFILE] },
      (profile) =>
        profile && {
          ...profile,
          emails: [{ email }],
          addresses: profile.addresses?.map((address) => ({ ...address, city })),
        },
    ),
  );

test('an open booking follows the profile, except in what was edited', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await waitFor(() => expect(getGuest()?.email).toBe('greta@guests.example'));
  await changeProfile('oduya@guests.example', 'Tampa');
  expect(getGuest()).toMatchObject({ email: 'oduya@guests.example', city: 'Tampa' });

  await fireEventAsync.press(screen.getByTestId(BookingIds.guestInfoSummaryEditBtn));
  await type('Address', '1 Pier Road');
  await changeProfile('greta@guests.example', 'Miami');
  expect(getGuest()).toMatchObject({ email: 'greta@guests.example', address: '1 Pier Road', city: 'Tampa' });
  expect(getField('Email Address').props.value).toBe('greta@guests.example');
  expect(getField('Address').props.value).toBe('1 Pier Road');
});

test('the state stays when the list of countries reports the same one again', async () => {
  store.dispatch(updateGuestInformation({ country: 'US', stateProvince: 'FL' }));
  await open();
  await pickCountry('US');
  expect(getGuest()?.stateProvince).toBe('FL');
  await pickCountry('CA');
  await waitFor(() => expect(getGuest()?.stateProvince).toBe(''));
});

test('leaving the form stores what was typed a moment ago', async () => {
  await open();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }); // the typing hasn't paused yet
  await type('Email Address', 'ada@guests.example '); // as keyboards suggest it
  expect(getGuest()?.email).toBeUndefined();
  await act(() => cleanupAsync());
  expect(getGuest()?.email).toBe('ada@guests.example');
});

test('the card partner is asked about a guest from its country as soon as nothing that was typed is wrong', async () => {
  const ask = jest.spyOn(barclaysService, 'preScreenOffer');
  await open();
  await screen.findByText('Earn 30,000 bonus points');
  await type('First Name', 'Ada');
  await type('Last Name', 'Lovelace');
  await leave('Address'); // it is still empty, and says so
  await type('Email Address', 'ada@guests.example');
  await leave('Email Address');
  expect(ask).not.toHaveBeenCalled();
  await type('Address', '12 Maple Avenue');
  await leave('Address');
  await pickCountry('DE');
  expect(ask).not.toHaveBeenCalled();
  await pickCountry('US');
  await waitFor(() => expect(screen.getByText("You've been Pre-Selected!")).toBeVisible());
  expect(ask).toHaveBeenCalledTimes(1);
});
