/*
 * Renders the screen in a navigator with a test company behind it, then follows its links, its
 * sign-in and its content. Analytics are caught in a spy, and the sign-in flow is replaced by a
 * stub, so pressing a button never signs anyone in: cases that need a member call `signInAs`.
 * Every case ends unmounted and logged out, so the next one starts as a guest.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { signIn } from '@/auth/session/signIn';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { EarnPointsScreen } from './EarnPointsScreen';

// Jest lifts this above the imports, so the screen already loads with the stub. It resolves
// without changing the session.
jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn(async () => undefined) }));
stopClock('2026-05-04T12:00:00');
const company = connectToCompany('2026-05-04');
/**
 * The mocked result keeps events from going any further, while the spy still records them.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Only watched: calls reach the real service unless a case overrides a single one.
 */
const getDeals = jest.spyOn(contentService, 'getEarnDealsContent');

/**
 * The screen holds a bottom sheet modal, which needs this provider above it.
 */
const Page = () => (
  <BottomSheetModalProvider>
    <EarnPointsScreen />
  </BottomSheetModalProvider>
);
/**
 * The routes that presses lead to, registered so that navigation can reach them.
 */
const others = [Screens.WebView, Screens.Tabs, Screens.Enrollment, Screens.RedeemPoints, Screens.MemberLevels];
const open = () => renderScreen(Page, Screens.EarnPoints, undefined, others);
/**
 * `findByRole` waits for the button, so a press may be asked for before the content has arrived.
 */
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));
const getRoute = () => rootNavigationRef.getCurrentRoute();
/**
 * Gathers one block from all events sent so far, in order. Events without that block add nothing.
 */
const findSent = (block: string) => sendEvent.mock.calls.flatMap(([data]) => data[block] ?? []);

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // `mockClear` forgets the calls but keeps the implementation, so `sendEvent` stays cut off.
  sendEvent.mockClear();
  getDeals.mockClear();
  jest.mocked(signIn).mockClear();
});
afterEach(async () => {
  // Unmounting comes first, so the logout does not update a screen that is still mounted.
  await cleanupAsync();
  await logout();
});

test('a member gets to the partner with the own tokens', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await press('Learn More, Buy Points');
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.WebView));
  // The address must end in the member's query, and the token must begin with 'ey', as JSON web
  // tokens do. The same matcher then checks the link in the event.
  const url = expect.stringMatching(/^http.*pointspurchase\.example\/buy\?from=app&for=member$/);
  expect(getRoute()?.params).toMatchObject({ url, ssoToken: expect.stringMatching(/^ey/) });
  expect(findSent('linkClick')).toEqual([
    { headerText: 'Buy Points', linkText: 'Learn More', linkUrl: url, componentDescription: 'Earn Points' },
  ]);
});

test('a guest signs in first, and reads a page without a partner at once', async () => {
  await open();
  await press('Learn More, Buy Points');
  await waitFor(() => expect(signIn).toHaveBeenCalledTimes(1));
  // The stub has resolved but nobody is signed in, so the guest must still be on this screen.
  expect(getRoute()?.name).toBe(Screens.EarnPoints);
  await press('Learn More, Rent a Car');
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.WebView));
  // `toEqual` instead of `toMatchObject`: a token among the params would fail here.
  expect(getRoute()?.params).toEqual({ url: expect.stringMatching(/car-rentals$/) });
});

test('guests are invited to join or sign in, members to book', async () => {
  await open();
  await screen.findByText('More Ways to Earn');
  expect(readTexts()).toEqual(expect.arrayContaining(['Join For Free', 'Sign In']));
  expect(readTexts()).not.toContain('Book Now');
  // Found by test ID to be sure that it is the footer's button; the event checked below carries
  // the footer's headline.
  await fireEventAsync.press(screen.getByTestId('earn-points-screen-footer-secondary-cta'));
  await press('Join For Free');
  expect(getRoute()?.name).toBe(Screens.Enrollment);
  // Back to the same mounted screen, so the login has to change it in place.
  await act(async () => rootNavigationRef.goBack());
  await signInAs(company, 'greta@guests.example');
  await screen.findByText('Start Earning');
  expect(readTexts()).not.toContain('Sign In');
  // Exactly two requests in this order: the login fetches the member's content instead of keeping
  // the guest's.
  expect(getDeals.mock.calls).toEqual([
    ['en-us', 'userunauthenticated'],
    ['en-us', 'userauthenticated'],
  ]);
  await press('Book Now');
  expect(getRoute()).toMatchObject({ name: Screens.Tabs, params: { screen: Screens.Book } });
  const componentDescription = 'Earn Points';
  const headerText = 'Claim your Perks for Free';
  expect(findSent('signInClick')).toEqual([{ headerText, linkText: 'Sign In', linkUrl: null, componentDescription }]);
  expect(findSent('buttonClick')).toEqual([
    { headerText, buttonText: 'Join For Free', buttonUrl: null, componentDescription },
  ]);
});

test('without an answer the built-in texts stand, and good content outlasts a failed refresh', async () => {
  // Only the first call fails. The built-in texts show meanwhile, without the section for buying
  // points, which has to come from an answer.
  getDeals.mockRejectedValueOnce(new Error('down'));
  await open();
  await screen.findByText('Earn Points');
  expect(readTexts()).toEqual(expect.arrayContaining(['Ways to Earn', 'Earn for Stays', 'Redeem Points']));
  expect(screen.queryByTestId('purchase-points-section')).toBeNull();
  // The first of its further tries.
  await screen.findByText('Buy Points');
  // An answer that arrives but holds no data must not replace the good content either.
  getDeals.mockResolvedValueOnce({ data: null } as never);
  // `void` keeps `act` from waiting for the refetch. The count below does that: the failure, the
  // retry, then this refresh.
  await act(async () => void queryClient.refetchQueries({ queryKey: [QueryKeys.GET_EARN_POINTS_CONTENT] }));
  await waitFor(() => expect(getDeals).toHaveBeenCalledTimes(3));
  expect(readTexts()).toContain('Buy Points');
});
