/*
 * Runs the activity screen against a mock company with the clock stopped on the day that the
 * company's data is built for. Before each test a member with activity signs in, and afterwards
 * logs out, so no session passes from one test to the next. The tests follow the member through
 * filtering, opening a stay and a second visit, then through an empty, a failed, a slow and an
 * offline load. Loading, failure and offline must each look different from having no activity.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { makeForm } from '../../../../mock-server/testing/guests';
import { MyActivityIds } from './MyActivityIds';
import { MyActivityScreen } from './MyActivityScreen';

// Events end in this mock instead of the platform, which lets getLastEvent read what was sent.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

stopClock('2026-05-04T12:00:00');
const company = connectToCompany('2026-05-04');
/**
 * The last argument names the screens that a press can lead to, so that the route can be checked
 * after navigating.
 */
const open = () =>
  renderScreen(MyActivityScreen, Screens.MyActivity, undefined, [Screens.ActivityDetails, Screens.Tabs]);
const findBalance = () => screen.findByTestId(MyActivityIds.activityFiltersCardPointsValue);
const getLastEvent = () => jest.mocked(experiencePlatform.sendEvent).mock.lastCall?.[0];
/**
 * Calls the dropdown's change handler directly. The value is the filter's own, such as '1 year',
 * not its translated text.
 */
const pick = (field: string, value: string) => fireEvent(screen.getByLabelText(field), 'valueChange', value, 0);

/** On the company's page, as in another browser. */
async function claimVoucher(voucherNumber: string) {
  const path = '/zandoro-rewards/claim-points';
  const headers = { Authorization: `Bearer ${store.getState().auth.accessToken}` };
  // The page is fetched first because its form carries a session value, which goes back with the
  // voucher number.
  const page = await (await company.request(path, { headers })).text();
  const [, session = ''] = /name="session" value="([^"]+)"/.exec(page) ?? [];
  await company.request(path, makeForm({ session, voucherNumber }));
}

beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  // Returning the promise makes Jest wait for the sign-in before the test starts.
  return signInAs(company, 'greta@guests.example');
});
afterEach(() => logout());

test('a member filters the activity and opens a stay', async () => {
  await open();
  expect(await findBalance()).toHaveTextContent('26,400');
  expect(screen.getByText('Rental car')).toBeOnTheScreen();
  expect(screen.queryByText('Points bought')).not.toBeOnTheScreen(); // 140 days ago
  // An entry 140 days old lies outside the window that the screen opens with, but within one year.
  pick('Date Range', '1 year');
  expect(await screen.findByText('Points bought')).toBeOnTheScreen();
  pick('Activity Type', 'Stay');
  await waitFor(() => expect(screen.queryByText('Points bought')).not.toBeOnTheScreen());
  await waitFor(() =>
    expect(getLastEvent()).toMatchObject({
      dropdown: { headerText: 'Activity Type', selectedValue: 'Stay', componentDescription: 'Account-Activity' },
    }),
  );
  fireEvent.press(screen.getByText('STAY / 3 Nights'));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.ActivityDetails));
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ activity: { title: 'STAY / 3 Nights' } });
});

test('points that have come since the last visit are in the balance too', async () => {
  await open();
  expect(await findBalance()).toHaveTextContent('26,400');
  // Unmounts the first visit, so that the second open is a new one and has to notice the voucher
  // by itself.
  await cleanupAsync();
  await claimVoucher('LAKE2500');
  await open();
  expect(await screen.findByText('Voucher LAKE2500')).toBeOnTheScreen();
  // The balance may still show the earlier figure at first, hence the wait: 26,400 and the
  // voucher's 2,500 make 28,900.
  await waitFor(async () => expect(await findBalance()).toHaveTextContent('28,900'));
});

test('a member without any is led to the hotels', async () => {
  // The member from beforeEach has activity, so that session ends before the other one begins.
  await logout();
  await signInAs(company, 'nia@guests.example');
  await open();
  expect(await screen.findByText('No Activity Found')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Plan Your Next Trip' }));
  await waitFor(() =>
    expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
      name: Screens.Tabs,
      params: { screen: Screens.Book },
    }),
  );
});

test('an activity that doesn’t come isn’t called none', async () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T12:00:00') }); // it is asked for again after some seconds
  const refusal = { Status: 'Error', ErrorMessage: 'Out of order' };
  // The refusal resolves rather than rejects, so the failure is told only in the body. It answers
  // each repeated try too, until the mock is restored.
  const ask = jest.spyOn(loyaltyService, 'getMemberActivity').mockResolvedValue(refusal as object);
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByText('No Activity Found')).not.toBeOnTheScreen();
  expect(screen.queryByTestId(MyActivityIds.planYourTripButton)).not.toBeOnTheScreen();
  // Must come before the press, or Retry would get the same refusal.
  ask.mockRestore();
  fireEvent.press(retry);
  expect(await screen.findByText('Rental car')).toBeOnTheScreen();
});

test('only the list waits for an activity that is slow', async () => {
  // A promise that never settles keeps the list loading, while the balance has to arrive without
  // it.
  jest.spyOn(loyaltyService, 'getMemberActivity').mockReturnValueOnce(new Promise(() => undefined));
  await open();
  await waitFor(async () => expect(await findBalance()).toHaveTextContent(/\d/));
  expect(screen.queryByText('No Activity Found')).toBeNull();
  expect(screen.queryByTestId(MyActivityIds.planYourTripButton)).toBeNull();
});

test('without a network the balance isn’t called 0', async () => {
  onlineManager.setOnline(false);
  await open();
  // With no figure loaded yet, two dashes stand in its place, since a 0 would read as a real
  // balance.
  expect(await findBalance()).toHaveTextContent('--');
  expect(screen.getByRole('button', { name: 'Retry' })).toBeOnTheScreen();
  // Being online again is enough to load the balance: nobody presses Retry. It also puts the
  // shared manager back for whatever runs next.
  await act(async () => onlineManager.setOnline(true));
  await waitFor(async () => expect(await findBalance()).toHaveTextContent(/\d/));
});
