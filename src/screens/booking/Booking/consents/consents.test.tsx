/*
 * Renders the consents together on a booking screen with the real store and checks which boxes
 * appear, which are ticked and what is stored. The tests share that store and the isSignedIn
 * variable, so each starts from the setup in beforeEach and ends with a logout. Anything the first
 * render should see has to be set before open is called.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import {
  selectCorviaTermsAccepted,
  selectGuestInformation,
  setSelectedProperty,
  setSelectedRoomAndRate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { offerStay } from '../../../../../jest/offerStay';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { BookingIds } from '../../shared/BookingIds';
import { EnrollmentConsent } from './EnrollmentConsent';
import { MarketingSection } from './MarketingSection';
import { SmsConsent } from './SmsConsent';
import { SubscriptionConsents } from './SubscriptionConsents';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

const company = connectToCompany();

/**
 * Read by Consents when it renders; changing it later doesn't render anything anew.
 */
let isSignedIn = false;

/**
 * Gives a test something to wait for. The marketing and text message parts render nothing while
 * the profile loads, so a missing box proves nothing until the name is there.
 */
const ProfileState = () => <Text>{`knows ${useMemberData().memberProfile.firstName}`}</Text>;

const Consents = () => (
  <>
    <EnrollmentConsent isInstantHold={false} isSignedIn={isSignedIn} />
    <SubscriptionConsents />
    <MarketingSection isSignedIn={isSignedIn} />
    <SmsConsent isSignedIn={isSignedIn} />
    <ProfileState />
  </>
);

/**
 * The web view is registered as a further screen, as the links to the terms lead there.
 */
const open = () => renderScreen(Consents, Screens.Booking, undefined, [Screens.WebView]);
const press = (name: RegExp) => fireEventAsync.press(screen.getByRole('checkbox', { name }));

/** "joins +, promotions" for a box that is checked and one that isn't. */
const readBoxes = () =>
  Object.entries({ joins: /^Enroll in/, promotions: /member promotions/, texts: /text messages/ })
    .map(([name, label]) => [name, screen.queryByRole('checkbox', { name: label })] as const)
    .filter(([, box]) => box)
    .map(([name, box]) => `${name}${box?.props.accessibilityState.checked ? ' +' : ''}`)
    .join(', ');

beforeEach(() => {
  isSignedIn = false;
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'BU' }));
  store.dispatch(
    setSelectedRoomAndRate({
      room: { roomName: 'King' } as SelectedRoom,
      rate: { ratePlanCode: 'A' } as SelectedRate,
      stay: offerStay(),
    }),
  );
});

afterEach(async () => {
  // Unmounts first, so no mounted screen reacts to the logout.
  await cleanupAsync();
  await logout();
});

const choose = (country: string) => act(async () => store.dispatch(updateGuestInformation({ country })));

test('what a guest is asked follows the country, until there is a choice', async () => {
  await open();
  // Without a country the marketing section falls back to 'US' and stays away.
  expect(readBoxes()).toBe('joins +');
  const seen: Record<string, string> = {};
  // Nothing is pressed in this loop, so the enrollment tick still follows the country: on for
  // 'US', off for 'CA'.
  for (const country of ['US', 'CA', '', ' Usa ']) {
    await choose(country);
    seen[country] = readBoxes();
  }
  expect(seen).toEqual({
    US: 'joins +, texts',
    CA: 'joins, promotions',
    '': 'joins, promotions',
    ' Usa ': 'joins, promotions, texts',
  });
  // The country is still ' Usa ', the last of the loop, where all three boxes show and none is
  // ticked. Each press therefore ticks one.
  await press(/^Enroll in/);
  await press(/member promotions/);
  await press(/text messages/);
  expect(readBoxes()).toBe('joins +, promotions +, texts +');
  // Unpressed, the enrollment was off for 'CA'; now the guest's own choice outlasts the change of
  // country.
  await choose('CA');
  expect(readBoxes()).toBe('joins +, promotions +');
  // The text message box is gone for 'CA', but the answer given before remains in the store.
  expect(selectGuestInformation(store.getState())).toMatchObject({ subscribeMarketing: true, smsCommunications: true });
  // The second choice must merge into the guest information and not replace it, so the first is
  // checked again.
  await press(/third parties/);
  expect(selectGuestInformation(store.getState())).toMatchObject({
    subscribeMarketing: true,
    subscribeThirdParty: true,
  });
});

const hasConsent = () => selectGuestInformation(store.getState())?.corviaAutoRenewalConsent ?? false;

test('the words of the renewal agree to it, its link only opens the terms', async () => {
  await open();
  // The link lies inside the pressable words, so this shows that its press doesn't also toggle the
  // consent.
  await fireEventAsync.press(screen.getByTestId(BookingIds.corviaAutoRenewalTermsLink));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.WebView));
  expect(hasConsent()).toBe(false);
  await act(async () => rootNavigationRef.goBack());
  // Each word is a text of its own, so a single one is enough to find; its press reaches the
  // pressable around the sentence.
  await fireEventAsync.press(screen.getByText(/^authorize/));
  expect(hasConsent()).toBe(true);
  // This is the other box, the one for the terms, pressed itself because its words don't toggle
  // it.
  await press(/^Consent to Zandoro Rewards Corvia/);
  expect(selectCorviaTermsAccepted(store.getState())).toBe(true);
});

test('a member who has said yes or no to promotions is not asked again', async () => {
  isSignedIn = true;
  // A guest from 'CA' would be asked about promotions, so their absence below comes from the
  // member's profile and not from the country.
  store.dispatch(updateGuestInformation({ country: 'CA' }));
  await signInAs(company, 'greta@guests.example');
  await open();
  // Must come before the boxes are read, or the empty result could merely mean that the profile
  // was still loading.
  expect(await screen.findByText('knows Greta')).toBeOnTheScreen();
  expect(readBoxes()).toBe('');
});
