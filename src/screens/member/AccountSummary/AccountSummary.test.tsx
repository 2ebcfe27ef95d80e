/*
 * Checks the account page through what a member reads and presses. A test signs someone in, opens
 * the page and then looks at the texts, the current route, the store, the query cache or the
 * events sent. The store, the cache and the spies are shared by the whole file, so the hooks empty
 * the event record before each test and sign out after it.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { makeTokens, storeSession } from '@/auth/testing/tokens';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { hasMark } from '@/store/queryKeys';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { AccountSummaryScreen } from './AccountSummaryScreen';

// It would go on filling after the test.
jest.mock('./hero/useFill', () => ({ useFill: (share: number) => share }));
stopClock('2026-05-04T12:00:00');
/**
 * Given the same day as the stopped clock, so that dates on the page agree with the data.
 */
const company = connectToCompany('2026-05-04');
/**
 * Nothing is really sent: the calls are only recorded for findSent.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Calls the real method until a test gives it another result.
 */
const getProfile = jest.spyOn(loyaltyService, 'getMemberProfile');

const Page = () => (
  <BottomSheetModalProvider>
    <AccountSummaryScreen />
  </BottomSheetModalProvider>
);

/**
 * The pages that the links lead to; the last test expects to arrive at each.
 */
const others = [Screens.RedeemPoints, Screens.Profile, Screens.EarnPoints];
const open = () => renderScreen(Page, Screens.Tabs, undefined, others);

/**
 * Returns only when the rewards card is there. Tests in which the profile doesn't come must use
 * open instead, or they would wait in vain.
 */
async function openAs(name: string) {
  await signInAs(company, `${name}@guests.example`);
  await open();
  await screen.findByTestId('rewards-card-container');
}

const press = async (text: string) => fireEventAsync.press(await screen.findByText(text));
/**
 * Collects one kind of block from all events sent. Events without it add nothing, and a block that
 * is a list is flattened into the result.
 */
const findSent = (block: string) => sendEvent.mock.calls.flatMap(([data]) => data[block] ?? []);

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // Forgets the calls but keeps the mocked answer.
  sendEvent.mockClear();
});
// The page is unmounted first, so that it doesn't react to the sign-out.
afterEach(async () => {
  await cleanupAsync();
  await logout();
});

/**
 * A plain string must match the whole text, while the patterns in the table match a part.
 */
const neverExpires = 'As a Zandoro Rewards Plenor Premier cardholder, your points never expire.';

// Columns: the member, the texts of the level, further figures, and the words on expiry. Where a
// number of expiring points is given, it is a tenth of the balance: 2,640 of 26,400 for greta,
// 41,290 of 412,900 for theo.
test.each([
  [
    'nia',
    ['0', 'of 5', 'Nights to Gold', 'Blue'],
    ['Upgrade to Corvia', '0', 'Corvia'],
    /earned and posted to your account\.$/,
  ],
  [
    'greta',
    ['9', 'of 15', 'Nights to Platinum', 'Gold', 'through 12/31/27'],
    ['Military Member', 'Upgrade to Corvia', '26,400', '03', '17'],
    /2,640 points that will expire on 11\/30\/2026/,
  ],
  [
    'pavel',
    ['22', 'of 40', '2 Rollover Nights', 'Platinum'],
    ['Corvia Member', 'Accelerator Program', '61,750'],
    /6,175 points/,
  ],
  ['dina', ['47', 'of 75', 'Nights to Titanium', 'Diamond'], ['148,300'], neverExpires],
  ['theo', ["You're Titanium Member", 'Titanium'], ['412,900', '55', '275'], /41,290 points/],
  ['odile', ['7', 'of 15', 'Gold'], ['Accelerator Program', '19,800'], /1,980 points/],
])('%s sees the own level, figures and what expires', async (name, level, figures, expiry) => {
  await openAs(name);
  await screen.findByText(expiry);
  // Order and additional texts don't matter, and a text listed twice needs to appear only once.
  await waitFor(() => expect(readTexts()).toEqual(expect.arrayContaining([...level, ...figures])));
});

test('points buy fewer nights alone than together with money', async () => {
  await openAs('greta');
  // The anchor makes the number the first thing in the box, padded to two digits.
  expect(screen.getByTestId('rewards-card-free-nights-box')).toHaveTextContent(/^03\s*Free/);
  expect(screen.getByTestId('rewards-card-discounted-nights-box')).toHaveTextContent(/^17\s*Discounted/);
});

test('a profile that does not come is no empty one: the page says so, tries again and lets the member sign out', async () => {
  // Rejects every call, not just the first, so automatic retries fail as well.
  getProfile.mockRejectedValue(new Error('down'));
  await signInAs(company, 'greta@guests.example');
  await open();
  const retry = await screen.findByText('Retry');
  expect(readTexts()).toEqual(expect.arrayContaining(['Account Info', 'Sign Out']));
  expect(screen.queryByTestId('rewards-card-container')).toBeNull();
  // Must come before the press, so that the retry reaches the real service. It also removes the
  // spy for the rest of the file.
  getProfile.mockRestore();
  await fireEventAsync.press(retry);
  await screen.findByText('26,400');
});

test('a session whose token cannot be renewed still has its way out', async () => {
  await act(async () => void storeSession(makeTokens('123456789Z', -5)));
  await open();
  await screen.findByText('Retry');
  await press('Sign Out');
  await screen.findByText('Join For Free');
  expect(store.getState().auth.user).toBeNull();
});

test('signing out leaves nothing of the member behind', async () => {
  await openAs('greta');
  await press('Sign Out');
  await screen.findByText('Join For Free');
  // Joined into one string, so that a name inside a longer text is found too.
  expect(readTexts().join()).not.toMatch(/Greta|26,400|Gold/);
  // Entries for member data may remain in the cache, but none may hold data.
  expect(
    queryClient
      .getQueryCache()
      .findAll({ predicate: hasMark('member') })
      .filter(({ state }) => state.data),
  ).toEqual([]);
  expect(JSON.stringify(store.getState())).not.toMatch(/Greta|greta|Oduya/);
  // Further fields are allowed, but the list must have exactly one event.
  expect(findSent('signOutClick')).toMatchObject([{ linkText: 'Sign Out', componentDescription: 'Account Home' }]);
});

test('each way on is reported by its words, and then taken', async () => {
  await openAs('greta');
  await press('Edit Personal Info');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Profile);
  // Back to the account page, where the next text to press is.
  await act(async () => rootNavigationRef.goBack());
  await press('Earn');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.EarnPoints);
  await act(async () => rootNavigationRef.goBack());
  await press('Redeem Now');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.RedeemPoints);
  // One event of each kind after three presses: none is reported twice or under another's kind.
  expect(findSent('subNavigationSelection')).toEqual([{ selectionVariant: 'Account Info / Edit Personal Info' }]);
  expect(findSent('buttonClick')).toMatchObject([{ headerText: 'Hi Greta', buttonText: 'Earn' }]);
  expect(findSent('linkClick')).toMatchObject([
    { linkText: 'Redeem Now', linkUrl: 'app://account-home/account-summary' },
  ]);
});
