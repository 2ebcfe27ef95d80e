/*
 * Runs the whole offer screen against a mock company, with the app's store and query client, and
 * checks what the main button says and does for guests and members. The helper open signs a member
 * in, finds the offer by its product name and renders the screen; the tests then press the button
 * and read its label, the toast or the current route. Store, query client and company are shared
 * by the tests, so the hooks around each test have to undo what it did.
 */
import { act, cleanupAsync, fireEventAsync, renderHookAsync, screen, waitFor } from '@testing-library/react-native';

import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { logout } from '@/auth/session/session';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { buildSessionEnded } from '@/services/http/sessionEnded';
import { loyaltyService } from '@/services/loyaltyService';
import { registerPromotionEndpoint } from '@/services/member/promotionRegistration';
import { queryClient } from '@/store/queryClient';
import { selectToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../jest/makeTrouble';
import { Providers } from '../../../../jest/renderComponent';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { buildOfferDetailContentParams, listVisibleDeals } from '../shared/offersDeals';
import { OfferDetailIds } from './OfferDetailIds';
import { OfferDetailScreen } from './OfferDetailScreen';

/**
 * The name has to begin with mock, because Jest lifts jest.mock above the imports and refuses
 * other outer variables in its factory. It is read when the hook is called, by which time it has
 * been set.
 */
const mockOpenLink = jest.fn();
jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: mockOpenLink }) }));
jest.mock('@/analytics/useAnalytics', () => ({ useAnalytics: () => ({ dispatchEvent: () => undefined }) }));

const company = connectToCompany('2026-05-04');
// Without retries a failed query turns into an error at once, and the tests of outages needn't sit
// through the pauses between attempts.
queryClient.setDefaultOptions({ ...queryClient.getDefaultOptions(), queries: { retry: false } });

/** Opens the offer of that name, as a guest or as one of the company's members. Editors may name a page for registering. */
async function open(productName: string, member?: string, registerStepCtaUrl?: string) {
  // Comes before rendering, so that the screen's first render already finds the member signed in.
  if (member) await signInAs(company, `${member}@guests.example`);
  const deals = listVisibleDeals(await contentService.getOffersDealsContent());
  const found = deals.find(({ deal }) => deal.productName === productName);
  // A misspelt name fails here with a clear message, not further down on reading found.deal.
  if (!found) throw new Error(`No offer ${productName}`);
  const content = buildOfferDetailContentParams(found.deal, {
    ...found,
    listCardTitle: '',
    disableProgressBar: found.deal.dealPath?.disableProgressBar,
  });
  if (registerStepCtaUrl) Object.assign(content, { registerStepCtaUrl });
  // Tabs and Enrollment are there as well because presses lead to them and the tests read the
  // route that results.
  await renderScreen(OfferDetailScreen, Screens.OfferDetailScreen, { content }, [Screens.Tabs, Screens.Enrollment]);
}

const getButton = () => screen.getByTestId(OfferDetailIds.offerDetailCtaButton);
const waitForLabel = (label: string) => waitFor(() => expect(getButton()).toHaveAccessibleName(label));
const getToastMessage = () => selectToast(store.getState())?.message;
// One guard for the whole app ignores presses that follow one another too fast.
const press = async () => {
  // Under fake timers this wait wouldn't end until the test moved the clock on.
  await new Promise((resolve) => setTimeout(resolve, 600));
  await fireEventAsync.press(getButton());
};

beforeEach(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  mockOpenLink.mockReset();
  // A registration made in one test would otherwise change the label that the next one expects.
  await company.request('/mock/reset', { method: 'POST' });
});
// Real timers return first, since unmounting and signing out may wait on them. The screen is gone
// before the logout, so it doesn't react to the session's end.
afterEach(async () => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  await cleanupAsync();
  await logout();
});

// The rows give offer, member (undefined for a guest) and label. STAY-TWICE shows that the label
// hangs on the member too: greta can book, while blake has yet to register. BEACH-WEEK asks the
// same of a guest and a member.
test.each<[string, string | undefined, string]>([
  ['WEEKENDER', undefined, 'Sign In'],
  ['WEEKENDER', 'greta', 'Register'],
  ['WEEKENDER', 'dina', 'Book Now'],
  ['STAY-TWICE', 'greta', 'Book Now'],
  ['STAY-TWICE', 'blake', 'Register'],
  ['BEACH-WEEK', undefined, 'Enter Now'],
  ['BEACH-WEEK', 'greta', 'Enter Now'],
  ['AUTO-CLUB', undefined, 'Sign In'],
  ['AUTO-CLUB', 'greta', 'Book Now'],
])('offer %s asks %s to do this next: %s', async (name, member, label) => {
  await open(name, member);
  await waitFor(() => expect(getButton()).toHaveAccessibleName(label));
});

test('who has waited five seconds for the promotions may register', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }); // the company answers by these
  // This promise never settles, so nothing but the passing of five seconds can end the loading.
  jest.spyOn(loyaltyService, 'getMemberPromotions').mockReturnValue(new Promise(() => undefined));
  await open('WEEKENDER', 'greta');
  expect(getButton()).toHaveAccessibleName('Loading...');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(getButton()).toHaveAccessibleName('Register');
});

// The first press registers, the second books. In between the tracker stands at 0 of 3, because
// registering isn't itself counted towards the goal.
test('registering counts from then on, and leads on to booking', async () => {
  await open('WEEKENDER', 'greta');
  await waitForLabel('Register');
  expect(screen.getByText('Offer ends 05/24/26')).toBeOnTheScreen();
  await press();
  await waitForLabel('Book Now');
  expect(getToastMessage()).toBe('Registered successfully');
  expect(screen.getByTestId(OfferDetailIds.progressTrackerNumeric)).toHaveAccessibilityValue({ max: 3, now: 0 });
  await press();
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.Tabs, params: { screen: Screens.Book } });
});

// The button offers to register until the service refuses. The reason in the toast is the
// service's own, and afterwards the button must be back at Register and enabled.
test.each([
  ['EARLY-BIRD', 'This offer has ended.'],
  ['CORVIA-NIGHTS', 'This offer is not open to your account.'],
])('a refusal for %s says why, and may be tried again', async (name, reason) => {
  await open(name, 'greta');
  await waitForLabel('Register');
  await press();
  await waitFor(() => expect(getToastMessage()).toBe(reason));
  await waitForLabel('Register');
  expect(getButton()).toBeEnabled();
});

test('who has registered elsewhere meanwhile is told so, and goes on to book', async () => {
  await open('CITY-BREAK', 'greta');
  await waitForLabel('Register');
  const memberIdentifier = store.getState().auth.user?.membership_number ?? '';
  // Calls the service directly, past the screen, so the page still believes that the member has to
  // register when the button is pressed.
  await loyaltyService.registerMemberPromotion({ memberIdentifier, promotionCode: 'citybreak' });
  await press();
  await waitForLabel('Book Now');
  expect(getToastMessage()).toBe('You are already registered for this offer.');
});

// Neither error brings a text from the service, so the app chooses: one text for trouble in
// general, another for an ended session.
test.each([
  [new Error('Network Error'), 'Unable to register at this time. Please try again.'],
  [buildSessionEnded(), 'Your session has ended. Please sign in again.'],
])('where the service has no words (%s) the app’s own say that it did not work', async (failure, message) => {
  await open('CITY-BREAK', 'greta');
  await waitForLabel('Register');
  jest.spyOn(loyaltyService, 'registerMemberPromotion').mockRejectedValue(failure);
  await press();
  await waitFor(() => expect(getToastMessage()).toBe(message));
});

test('a registration is told as one, even when its answer was lost', async () => {
  await open('CITY-BREAK', 'greta');
  await waitForLabel('Register');
  // The answer is lost once. The member must then see the ordinary success message, not the one
  // for somebody who had registered before.
  await makeTrouble(company, { path: registerPromotionEndpoint, kind: 'lost', times: 1 });
  await press();
  await waitForLabel('Book Now');
  expect(getToastMessage()).toBe('Registered successfully');
});

// The number says how many times the promotions arrive before the service goes down: once, or not
// at all. The expectations at the end are worked out from it.
test.each([
  ['come again', 1],
  ['ever come', 0],
])('who has registered goes on to book, also when the promotions don’t %s', async (_name, answers) => {
  const getPromotions = jest.spyOn(loyaltyService, 'getMemberPromotions');
  if (answers === 0) getPromotions.mockRejectedValue(new Error('down'));
  await open('CITY-BREAK', 'greta');
  await waitForLabel('Register');
  // From here on every fetch of the promotions fails, including one that follows the registration.
  getPromotions.mockRejectedValue(new Error('down'));
  await press();
  await waitForLabel('Book Now');
  // Waits until no query is running, so a failed fetch has had its chance to spoil the label
  // before it is read again.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(getButton()).toHaveAccessibleName('Book Now');
  const { result } = await renderHookAsync(() => useGetMemberPromotions(), { wrapper: Providers });
  // With one answer the count is 2: a registration the service had told of, and the new one. With
  // none it is 1, the new one alone, and isKnown is false.
  expect(result.current).toMatchObject({ isKnown: answers > 0, summary: { registeredCount: 1 + answers } });
});

test('editors may let guests register elsewhere', async () => {
  await open('BEACH-WEEK');
  await press();
  // Only the end of the address is matched, which leaves the host open.
  expect(mockOpenLink).toHaveBeenCalledWith(expect.stringMatching(/\/zandoro-rewards\/deals\/beach-week$/));
  expect(screen.queryByTestId(OfferDetailIds.progressTrackerWithStops)).not.toBeOnTheScreen();
});

test('who has registered goes on to book, also where editors let guests register elsewhere', async () => {
  // The page given here would win over the form state if it reached the button as ctaUrl. For
  // dina, who has registered, it must not.
  await open('WEEKENDER', 'dina', '/enter');
  await waitFor(() => expect(getButton()).toHaveAccessibleName('Book Now'));
});

test('a guest who joins tells the enrolment which offer it was', async () => {
  await open('STAY-TWICE');
  await fireEventAsync.press(screen.getByText('Join Now'));
  // What is passed on is the promotion code STAYTWICE, not the product name STAY-TWICE that opened
  // the page.
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.Enrollment,
    params: { promotionTrackingCode: 'STAYTWICE' },
  });
});

test('a link without an offer still has a page with a way on', async () => {
  // The cast to never lets the test leave out params that the types ask for.
  await renderScreen(OfferDetailScreen, Screens.OfferDetailScreen, undefined as never);
  expect(screen.getByText('Offer')).toBeOnTheScreen();
  expect(screen.getByText(/^This offer is subject to/)).toBeOnTheScreen();
  // Lets pending updates settle before the label is read.
  await act(async () => undefined);
  expect(getButton()).toHaveAccessibleName('Sign In');
});

test('who presses an offer in the list twice isn’t registered for it', async () => {
  await open('WEEKENDER', 'greta');
  await waitForLabel('Register');
  // Leaving and coming back gives the screen focus anew. The button must be disabled right after
  // that, so that a second tap meant for the list can't register, and enabled a little later.
  await act(async () => rootNavigationRef.navigate(Screens.Enrollment));
  await act(async () => rootNavigationRef.goBack());
  expect(getButton()).toBeDisabled();
  await waitFor(() => expect(getButton()).toBeEnabled());
});
