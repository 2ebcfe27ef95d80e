/*
 * Runs the whole redeem page against a mock company, as a guest and as a member, and checks what
 * is shown, where a press leads and which events are sent. Signing in, opening addresses outside
 * the app and sending events are replaced, while the content requests go through unless a test
 * makes them fail. Every test opens the page itself; afterwards it is unmounted and the session
 * ended, so that the next one starts as a guest.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { signIn } from '@/auth/session/signIn';
import { NavigationIds } from '@/components/GlobalHeader/NavigationIds';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { openUrl } from '@/platform/links/links';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { RedeemPointsIds } from './RedeemPointsIds';
import { RedeemPointsScreen } from './RedeemPointsScreen';

// The real one moves with the sheet, by native code.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet'),
  BottomSheetScrollView: jest.requireActual<typeof import('react-native')>('react-native').ScrollView,
}));
// Does nothing when called, so a press on "Sign In" can be counted; signInAs does the actual
// signing in.
jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn(async () => undefined) }));
jest.mock('@/platform/links/links', () => ({
  ...jest.requireActual<object>('@/platform/links/links'),
  openUrl: jest.fn(async () => undefined),
}));
stopClock('2026-05-04T12:00:00');
const company = connectToCompany('2026-05-04');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * These two spies only watch: without a replacement they call the real methods, and single answers
 * are put in front where a test needs them.
 */
const getPage = jest.spyOn(contentService, 'getAboutZRRedeemContent');
const getDeals = jest.spyOn(contentService, 'getRedeemDealsContent');

/**
 * The page's sheets need this provider above them.
 */
const Page = () => (
  <BottomSheetModalProvider>
    <RedeemPointsScreen />
  </BottomSheetModalProvider>
);
/**
 * The screens that a press may lead to have to be registered too, or getRoute could not report
 * them.
 */
const others = [Screens.WebView, Screens.Tabs, Screens.Enrollment, Screens.EarnPoints, Screens.MemberLevels];
const open = () => renderScreen(Page, Screens.RedeemPoints, undefined, others);
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));
const getRoute = () => rootNavigationRef.getCurrentRoute();
/**
 * Collects one block from all the events sent so far. Events without that block add nothing, so an
 * empty list means that no such click was recorded.
 */
const findSent = (block: string) => sendEvent.mock.calls.flatMap(([data]) => data[block] ?? []);
const has = (testID: string) => screen.queryByTestId(testID) !== null;

/**
 * Used with every and some: every(has) wants all of them on the page, and some(has) being false
 * wants none.
 */
const memberOnly = [
  RedeemPointsIds.freeNightsCardExclusions,
  RedeemPointsIds.freeNightsCardTerms,
  RedeemPointsIds.freeNightsCardBookNow,
  RedeemPointsIds.freeNightsCardCallToBook,
  RedeemPointsIds.discountedNightsCardBookNow,
  RedeemPointsIds.discountedNightsCardCallToBook,
];
const guestOnly = [RedeemPointsIds.freeNightsCardLearnMore, `${RedeemPointsIds.redeemPointsFooter}-secondary-cta`];

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // The spy is shared by all the tests; without this, findSent would also return the clicks of
  // earlier ones.
  sendEvent.mockClear();
});
afterEach(async () => {
  // Unmounts first, so that logging out does not redraw a page that is still open.
  await cleanupAsync();
  await logout();
});

test('who signs in on the page sees at once what members can do with their points', async () => {
  await open();
  await screen.findByText('Shop with Points');
  expect(guestOnly.every(has)).toBe(true);
  expect(memberOnly.some(has)).toBe(false);
  await fireEventAsync.press(screen.getByTestId(NavigationIds.accountButton));
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(findSent('signInClick')).toMatchObject([{ headerText: 'Ways to Redeem', linkText: 'Sign In' }]);

  // The page stays open during this, which is the point: it has to change from guest to member
  // without being opened again.
  await signInAs(company, 'greta@guests.example');
  await screen.findByText('Start Redeeming');
  expect(guestOnly.some(has)).toBe(false);
  expect(memberOnly.every(has)).toBe(true);
  await fireEventAsync.press(screen.getByTestId(RedeemPointsIds.discountedNightsCardBookNow));
  expect(getRoute()).toMatchObject({ name: Screens.Tabs, params: { screen: Screens.Book } });
});

test('a member can call although nobody has told the own number yet', async () => {
  // With this request failing, the call has to use the fallback number. The pattern below wants a
  // plus and eleven digits, so a missing number would not pass.
  jest.spyOn(loyaltyService, 'getServiceNumber').mockRejectedValue(new Error('down'));
  await signInAs(company, 'greta@guests.example');
  await open();
  await fireEventAsync.press(await screen.findByTestId(RedeemPointsIds.freeNightsCardCallToBook));
  expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+\d{11}$/));
});

test('the points partner gets to know the member, and what the deal says besides', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await press('Learn More, Shop with Points');
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.WebView));
  const url = expect.stringMatching(/rewardscatalogue\.example\/members$/);
  // The token and the static parameters are added for a member only; the guest in the next test
  // gets neither.
  expect(getRoute()?.params).toMatchObject({
    url,
    ssoToken: expect.stringMatching(/^ey/),
    postStaticParams: { catalogue: 'gifts', channel: 'app' },
  });
  const componentDescription = 'Redeem Points';
  expect(findSent('linkClick')).toEqual([
    { headerText: 'Shop with Points', linkText: 'Learn More', linkUrl: url, componentDescription },
  ]);
});

test('a guest reads the partner’s open page instead', async () => {
  await open();
  await press('Learn More, Shop with Points');
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.WebView));
  // toEqual and not toMatchObject, so that a token among the parameters would fail the test.
  expect(getRoute()?.params).toEqual({ url: expect.stringMatching(/rewardscatalogue\.example\/catalogue$/) });
});

test('some partners introduce themselves, with links to read on', async () => {
  await open();
  // This card opens a sheet instead of a page, so its event is a card click with null as the
  // address. The link inside the sheet sends no link click.
  await press('Learn More, Tours & Activities');
  await screen.findByText('See More of Where You Are');
  expect(readTexts()).toContain('No queue: your points are your ticket.');
  expect(has(RedeemPointsIds.partnerDetailOverlayCta)).toBe(false);
  await fireEventAsync.press(screen.getByRole('link', { name: 'Guided Tours' }));
  await waitFor(() => expect(getRoute()?.params).toEqual({ url: expect.stringMatching(/\/tours$/) }));
  expect(findSent('linkClick')).toEqual([]);
  expect(findSent('cardClick')).toMatchObject([{ cardText: 'Tours & Activities', cardUrl: null }]);
});

test('others have a button, which signs the member in', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await press('Learn More, Gift Cards');
  // The page opens from the sheet's button and not from the card, and the event is therefore a
  // button click.
  await fireEventAsync.press(await screen.findByTestId(RedeemPointsIds.partnerDetailOverlayCta));
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.WebView));
  const url = expect.stringMatching(/rewardscatalogue\.example\/cards$/);
  expect(getRoute()?.params).toMatchObject({ url, ssoToken: expect.stringMatching(/^ey/) });
  expect(findSent('buttonClick')).toMatchObject([{ headerText: 'Gift Cards', buttonUrl: url }]);
});

test('without any answer the page still explains itself, and what has come once outlasts a failed refresh', async () => {
  // Only the first request of each kind fails, so the built-in texts can be seen before a further
  // try succeeds.
  getPage.mockRejectedValueOnce(new Error('down'));
  // Cleared first, so that the count below starts at zero.
  getDeals.mockClear().mockRejectedValueOnce(new Error('down'));
  await open();
  await screen.findByText('Redeem Points');
  expect(readTexts()).toEqual(
    expect.arrayContaining(['Ways to Redeem', '45,000 points', '6,000–9,000 points + cash', 'Earn Points']),
  );
  // These two sections have no built-in version and stay away until there is content.
  expect(has(RedeemPointsIds.moreWaysToRedeemSection)).toBe(false);
  expect(has(RedeemPointsIds.redeemPointsDiscoverPlacesCarousel)).toBe(false);

  // The first of its further tries.
  await screen.findByText('Shop with Points');
  // This price is in the built-in texts but not in the answer, so its absence shows which of the
  // two is on the page.
  await waitFor(() => expect(readTexts()).not.toContain('45,000 points'));
  getPage.mockRejectedValueOnce(new Error('down'));
  // An answer that arrives but holds nothing, as opposed to a request that fails: it must not
  // replace the good one either.
  getDeals.mockResolvedValueOnce({ data: null } as never);
  await act(async () => {
    void queryClient.refetchQueries({ queryKey: [QueryKeys.GET_REDEEM_POINTS_CONTENT] });
    void queryClient.refetchQueries({ queryKey: [QueryKeys.GET_REDEEM_DEALS_CONTENT] });
  });
  // The failed request, the further try and the refresh make three. Waiting for the third makes
  // sure that the texts are read after the refresh has begun.
  await waitFor(() => expect(getDeals).toHaveBeenCalledTimes(3));
  expect(readTexts()).toContain('Shop with Points');
  expect(readTexts()).not.toContain('45,000 points');
});
