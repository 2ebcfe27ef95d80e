/*
 * Tests the levels page as a guest and as signed-in members, through the real screen with a mock
 * company behind it. Opening links, analytics and signing in are replaced by mocks, so the tests
 * can check what was asked for without leaving the app. Content comes through a spy that can be
 * made to answer differently or fail. Each test opens the page itself, and the hooks below clear
 * recorded calls before it and unmount and log out after it.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { FALLBACK_MEMBER_SERVICES_PHONE_E164 } from '@/auth/member/useGetServiceNumber';
import { logout } from '@/auth/session/session';
import { signIn } from '@/auth/session/signIn';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderComponent } from '../../../../jest/renderComponent';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { card, container, cta } from '../../../../mock-server/content/parts';
import { MemberLevelsScreen } from './MemberLevelsScreen';
import { PerksCardBody } from './perks/PerksCardBody';

/**
 * The "mock" prefix is required: Jest lifts jest.mock above the imports and lets its factory use
 * outer variables only if they are named so.
 */
const mockOpenLink = jest.fn(async () => true);
const mockDispatchEvent = jest.fn();
jest.mock('@/auth/links/useOpenExternalLink', () => ({
  useOpenExternalLink: () => ({ openLink: mockOpenLink, isOpening: false }),
}));
// The variable is read when the hook is called, not when the factory runs. Read earlier, it
// wouldn't be initialised yet.
jest.mock('@/analytics/useAnalytics', () => ({ useAnalytics: () => ({ dispatchEvent: mockDispatchEvent }) }));
jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn(async () => undefined) }));

const company = connectToCompany();
/**
 * Keeps the real method before the spy takes its place, so a test that made it fail can put it
 * back.
 */
const askCompany = contentService.getAboutZRLevelsContent;
const getContent = jest.spyOn(contentService, 'getAboutZRLevelsContent');
const others = [Screens.Tabs, Screens.EarnPoints, Screens.RedeemPoints, Screens.Enrollment];
const open = () => renderScreen(MemberLevelsScreen, Screens.MemberLevels, undefined, others);
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));
/**
 * "perks-card-" is 11 characters long, so index 11 is the level's letter: "perks-card-B-header"
 * gives "B".
 */
const getLevels = () => screen.getAllByTestId(/^perks-card-.-header$/).map(({ props }) => String(props.testID)[11]);

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // Forgets recorded calls but leaves implementations in place, so a lasting mockRejectedValue has
  // to be undone by the test that set it.
  jest.clearAllMocks();
});
afterEach(async () => {
  // Unmounts before logging out, so that the change of session doesn't render a page that is done
  // with.
  await cleanupAsync();
  await logout();
});

test('a guest sees four levels and may join or sign in', async () => {
  await open();
  expect(getLevels()).toEqual(['B', 'G', 'P', 'D']);
  // This sentence comes with the content, so finding it means the page has moved on from its own
  // texts.
  await screen.findByText('Yours from the day you join, for free:');

  // One press at a time, because the order of the events is compared below: the header's button
  // first, then the one in the closing invitation.
  for (const button of screen.getAllByRole('button', { name: 'Sign In' })) {
    // oxlint-disable-next-line no-await-in-loop
    await fireEventAsync.press(button);
  }
  expect(signIn).toHaveBeenCalledTimes(2);
  const described = { linkText: 'Sign In', linkUrl: null, componentDescription: 'Member Levels' };
  expect(mockDispatchEvent.mock.calls.map(([{ xdmData }]) => xdmData)).toEqual([
    { signInClick: { headerText: 'Member Levels', ...described } },
    { signInClick: { headerText: 'Claim your Perks for Free', ...described } },
  ]);
  await press('Join Today');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Enrollment);
});

test.each([
  ['theo', 'BGPDT'],
  ['dina', 'BGPD'],
])('%s sees the levels %s and goes on to the next stay', async (name, levels) => {
  await signInAs(company, `${name}@guests.example`);
  await open();
  // Waits, since the levels shown depend on the member. The fifth, T, appears for theo but not for
  // dina.
  await waitFor(() => expect(getLevels().join('')).toBe(levels));
  expect(screen.queryByRole('button', { name: 'Sign In' })).not.toBeOnTheScreen();
  await press('Book a Stay');
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.Tabs, params: { screen: Screens.Book } });
});

test.each([
  ['Earn Points', Screens.EarnPoints],
  ['Redeem Points', Screens.RedeemPoints],
])('%s opens its own page', async (label, route) => {
  await open();
  await press(label);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(route);
  expect(mockDispatchEvent.mock.lastCall?.[0].xdmData).toEqual({ subNavigationSelection: { selectionVariant: label } });
});

// Same path, different hosts: the help host gets metadata, the www host and a bare word get none.
test.each([
  ['https://help.zandoro.example/s/status-match', { partnerId: 'SALESFORCE_HELP' }],
  ['https://www.zandoro.example/s/status-match', undefined],
  ['status-match', undefined],
])('the status match at %s opens with %j', async (url, metadata) => {
  const items = [card('fpoCard', '', { primary: cta('match', 'Match Me', { url }) })];
  // Answers one request with a container that holds nothing but the status match card.
  getContent.mockResolvedValueOnce({
    data: { mobileScreenGenericContainerList: { items: [container('aboutZRLevels', '', items)] } },
  });
  await open();
  await press('Match Me');
  expect(mockOpenLink).toHaveBeenLastCalledWith(url, metadata);
});

test('the concierge can be called before the member’s own number is known', async () => {
  // A promise that never settles keeps the number pending for good, so the call has to use the
  // fallback.
  jest.spyOn(loyaltyService, 'getServiceNumber').mockReturnValue(new Promise(() => undefined));
  await open();
  await press('Call Concierge');
  expect(mockOpenLink).toHaveBeenLastCalledWith(`tel:${FALLBACK_MEMBER_SERVICES_PHONE_E164}`);
});

const refresh = () =>
  act(async () => void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_LEVELS_CONTENT] }));
const waitForFailure = () =>
  waitFor(() => {
    const [query] = queryClient.getQueryCache().findAll({ queryKey: [QueryKeys.GET_MEMBER_LEVELS_CONTENT] });
    // Counts from the first failed attempt, so there is no need to sit through retries. A
    // successful fetch sets it back to zero, which makes the second wait see a new failure.
    expect(query?.state.fetchFailureCount).toBeGreaterThan(0);
  });

test('the page is whole without content, and a refresh that fails takes nothing away', async () => {
  getContent.mockRejectedValue(new Error('down'));
  await open();
  await waitForFailure();
  expect(screen.getByText("When you join for free, you'll get:")).toBeOnTheScreen();

  getContent.mockImplementation(askCompany);
  await refresh();
  await screen.findByText('Yours from the day you join, for free:');
  getContent.mockRejectedValue(new Error('down'));
  await refresh();
  await waitForFailure();
  expect(screen.getByText('Yours from the day you join, for free:')).toBeOnTheScreen();
  getContent.mockImplementation(askCompany);
});

test('only perks with a real address offer details', async () => {
  // Five that must be refused, among them another scheme, a relative path, a blank and a missing
  // one, and one good address with spaces around it.
  const addresses = ['ftp://a.example', '/a', ' ', 'memberLevels.perks.detailsUrl', undefined, ' https://a.example/b '];
  const items = addresses.map((detailsUrl, place) => ({
    icon: 'wifi' as const,
    title: `Perk ${place}`,
    description: '',
    detailsUrl,
  }));
  const tell = jest.fn();
  await renderComponent(<PerksCardBody items={items} onSeeDetailsPress={tell} seeDetailsLabel="See Details" />);
  expect(screen.getAllByText('See Details')).toHaveLength(1);
  // The suffix is the perk's place in the list, 5 for the last one, not a count of the links
  // shown.
  await fireEventAsync.press(screen.getByTestId('perks-card-see-details-5'));
  // The callback gets the item as it was given, spaces included, while the link opens trimmed.
  expect(tell).toHaveBeenCalledWith(items[5]);
  expect(mockOpenLink).toHaveBeenLastCalledWith('https://a.example/b');
});
