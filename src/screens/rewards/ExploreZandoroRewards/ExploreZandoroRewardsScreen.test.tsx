/*
 * Runs the whole rewards page against a test company server and checks what guests and members
 * read, where presses lead and which events go out. Most tests use the server's content; some
 * replace the content call, to let editors write little, fail or not answer at all. Link opening
 * and event sending are stubbed, so their recorded calls are the evidence. The query cache and the
 * session are shared by the tests and are emptied after each one.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { logout } from '@/auth/session/session';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { queryClient } from '@/store/queryClient';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { ExploreZandoroRewardsScreen } from './ExploreZandoroRewardsScreen';

// Jest hoists this above the imports, so the page gets the stub too. It returns a promise, as
// callers may wait for the link.
jest.mock('@/auth/links/openExternalLink', () => ({ openExternalLink: jest.fn(async () => undefined) }));
const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * A function rather than a constant: spying on a method that is already spied on returns the
 * existing spy, so tests and afterEach reach the same one. Until a reply is set, the spy calls the
 * real method.
 */
const spyOnContent = () => jest.spyOn(contentService, 'getAboutZRContent');

/**
 * Routes registered beside the page itself, so that a press can really navigate and the current
 * route can be read afterwards.
 */
const others = [
  Screens.Tabs,
  Screens.MemberLevels,
  Screens.EarnPoints,
  Screens.RedeemPoints,
  Screens.OurBrands,
  Screens.Enrollment,
];
const open = async () => {
  await renderScreen(ExploreZandoroRewardsScreen, Screens.ExploreZandoroRewards, undefined, others);
  await screen.findByTestId('explore-zandoro-rewards-screen');
};
/** Lets editors write this, and nothing else. */
const write = (...items: object[]) =>
  spyOnContent().mockResolvedValue({
    data: { mobileScreenGenericContainerList: { items: [{ id: 'aboutZR', items } as never] } },
  });
/**
 * The type decides how the page treats an item, so a card and a block with the same id are not
 * interchangeable.
 */
const card = (id: string, parts: object = {}) => ({ type: 'MobileScreenGenericCardModel', id, ...parts });
const block = (id: string, ...items: object[]) => ({ type: 'MobileScreenGenericContainerModel', id, items });
const findSent = () => {
  // Gathers what was sent under these kinds into one flat list, call by call. Card directions are
  // left out; the swipe test reads them itself.
  const kinds = ['signInClick', 'buttonClick', 'linkClick', 'subNavigationClick', 'subNavigationSelection'];
  return sendEvent.mock.calls.flatMap(([data]) => kinds.flatMap((kind) => data[kind] ?? []));
};
/** The company puts its own address in place of the web site's. */
const at = (path: string): unknown => expect.stringMatching(new RegExp(`^http.+\\d${path}$`));

// Clearing forgets recorded calls but keeps the stubbed behaviour, so the link and event stubs set
// up once above go on working.
beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
});
// Real timers come back first, because the steps after it wait for real work and one test leaves
// fake ones on. The page is unmounted before logout and the clearing of the cache, so that it
// doesn't react to either.
afterEach(async () => {
  jest.useRealTimers();
  await cleanupAsync();
  spyOnContent().mockRestore();
  await logout();
  queryClient.clear();
});

// Each name signs in at a different level. The pictures are counted by their "of 4" or "of 5"
// label, so the highest level must add a card to the row and not just change which comes first.
test.each([
  ['blake', 'Blue', 4],
  ['greta', 'Gold', 4],
  ['theo', 'Titanium', 5],
])('%s sees the perks of %s first, of %d levels', async (name, level, count) => {
  await signInAs(company, `${name}@guests.example`);
  await open();
  await screen.findByRole('adjustable', { name: new RegExp(`^${level} Member Perks`) });
  expect(screen.getAllByRole('image', { name: new RegExp(`of ${count}`) })).toHaveLength(count);
  expect(screen.queryByText('Join For Free')).toBeNull();
  expect(screen.queryByText('Claim your Perks for Free')).toBeNull();
});

// Filtering the page's texts by the list keeps them in page order, so one comparison checks that
// each is there, stands in its place and appears once. The space before Corvia is a non-breaking
// one; a plain space would not match.
test('a guest reads what members get, and is invited twice', async () => {
  await open();
  screen.getByRole('adjustable', { name: /^Blue Member Perks/ });
  const texts = readTexts();
  const order = [
    'Zandoro Rewards',
    'See All Level Perks',
    'Join For Free',
    'Earn Points',
    'Redeem Points',
    'Travel more with ZR\u00A0Corvia',
    'Our Brands',
    'Discover More',
    'Claim your Perks for Free',
    'Join Today',
  ];
  expect(texts.filter((text) => order.includes(text))).toEqual(order);
});

// The route is the second value and the third is the part of the event that matters: some presses
// are told apart by their selection, others by heading and button or by address.
test.each([
  ['See All Level Perks', Screens.MemberLevels, { selectionVariant: 'See All Level Perks' }],
  ['Join For Free', Screens.Enrollment, { headerText: 'Member Levels', buttonText: 'Join For Free' }],
  ['Join Today', Screens.Enrollment, { headerText: 'Claim your Perks for Free', buttonText: 'Join Today' }],
  ['More Ways to Earn', Screens.EarnPoints, { selectionVariant: 'Earn Points' }],
  ['More Ways to Redeem', Screens.RedeemPoints, { selectionVariant: 'Redeem Points' }],
  ['Keep Exploring', Screens.OurBrands, { buttonUrl: at('/zandoro-rewards/our-brands') }],
  ['Book Now', Screens.Tabs, { headerText: 'Free Nights', buttonUrl: at('/zandoro-rewards/free-nights') }],
])('"%s" leads to %s and says so', async (text, route, event) => {
  await open();
  await fireEventAsync.press(screen.getByText(text));
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(route);
  // toMatchObject wants arrays of equal length, so a press that sent two events would fail here,
  // too.
  expect(findSent()).toMatchObject([event]);
  expect(openExternalLink).not.toHaveBeenCalled();
});

// The accessible name joins the link's words with its subject, since "Learn More" alone occurs
// several times. The reported header can differ from that subject, as in the first case, where it
// is the line about 1,000 points.
test.each([
  ['Learn More, Hotel & Vacation Club Stays', '/zandoro-rewards', 'Earn 1,000 Points for Every Qualified Stay'],
  ['Learn More, Zandoro Credit & Debit Cards', '/zandoro-rewards/credit-cards/apply', 'Zandoro Credit & Debit Cards'],
  ['View Bundles, Tours & Activities', '/tours', 'Tours & Activities'],
  ['Learn More, Military Benefits', '/zandoro-rewards/military', 'Military Benefits'],
  ['Subscription Terms & Conditions', '/sites/www.zrcorvia.example/terms', 'Exclusions'],
])('the link "%s" opens %s', async (name, address, headerText) => {
  await open();
  await fireEventAsync.press(screen.getByRole('link', { name }));
  expect(openExternalLink).toHaveBeenCalledWith(at(address), undefined, expect.anything());
  expect(findSent()).toMatchObject([{ headerText, linkUrl: at(address), componentDescription: 'About ZR' }]);
});

// A guest's link for the same cards ends in /apply, as the test before shows; a signed-in member's
// does not.
test('members get links of their own', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await fireEventAsync.press(screen.getByRole('link', { name: 'Learn More, Zandoro Credit & Debit Cards' }));
  expect(openExternalLink).toHaveBeenCalledWith(at('/zandoro-rewards/credit-cards'), undefined, expect.anything());
});

test('a swipe is reported with its direction, and only when it leads to another card', async () => {
  await open();
  const row = screen.getByLabelText('Earn points options');
  // Starting from 0, the row goes right to 306, stays on the same card at 310, goes right to 918,
  // then left to 612 and left to 0. Five stops thus give four events, and the small shift of 4
  // gives none.
  for (const x of [306, 310, 918, 612, 0]) {
    await fireEventAsync(row, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });
  }
  const directions = sendEvent.mock.calls.flatMap(([data]) => data.cardDirection ?? []);
  expect(directions).toEqual(
    ['right', 'right', 'left', 'left'].map((direction) => ({ direction, componentDescription: 'Earn Points' })),
  );
});

// The answer here is valid but has no items, which is a different case from a failed or a late
// one.
test('without a word from the editors the page is as long, in the app’s own words', async () => {
  write();
  await open();
  for (const name of ['Learn More, Rental Cars', 'Apply Now, Discounted Nights with Points + Cash']) {
    screen.getByRole('link', { name });
  }
  // One button for each brand the app knows by itself; a sixth match would fail as well.
  expect(screen.getAllByRole('button', { name: /Inn|Tressal|Calvenly|Dravina/ })).toHaveLength(5);
  expect(readTexts()).toEqual(expect.arrayContaining(['Become a Zandoro Rewards Corvia', 'Military Benefits']));
  await fireEventAsync.press(screen.getByRole('link', { name: 'Learn More, Military Benefits' }));
  expect(openExternalLink).toHaveBeenCalledWith(at('/zandoro-rewards/military'), undefined, expect.anything());
});

test('content that cannot be loaded gives way to the app’s own, and a later try hides nothing', async () => {
  // Makes the first failure final, so the test need not sit through retries. The other query
  // defaults are spread in again, because setting queries replaces them as a group.
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retry: false } });
  const getContent = spyOnContent().mockRejectedValueOnce(new Error('down'));
  await open();
  screen.getByText('Become a Zandoro Rewards Corvia');
  // The second request stays open for good. A query without data goes back to pending when it is
  // fetched again, just as on first load, and the page must not hide its texts for that.
  getContent.mockReturnValue(new Promise(() => undefined));
  await act(async () => void queryClient.refetchQueries());
  expect(screen.getByText('Become a Zandoro Rewards Corvia')).toBeOnTheScreen();
});

test('texts that do not come within five seconds give way to the app’s own', async () => {
  // Only the listed functions stay real; the clock behind the five seconds is faked.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }); // the company answers by these
  spyOnContent().mockReturnValue(new Promise(() => undefined));
  // Rendered without open(), whose findBy query may move the fake clock forward while it waits and
  // so use up part of the five seconds.
  await renderScreen(ExploreZandoroRewardsScreen, Screens.ExploreZandoroRewards, undefined, others);
  expect(screen.queryByText('See All Level Perks')).toBeNull();
  // The async form lets promises settle between timers, and act applies the resulting updates
  // before the next check.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('See All Level Perks')).toBeOnTheScreen();
});

test('a page that was opened without a network stays while its texts come', async () => {
  // Offline, the query is paused rather than failed: its function has not been called and there is
  // no error to react to.
  onlineManager.setOnline(false);
  await open();
  // Set before the network returns, because the paused query starts as soon as it does and would
  // otherwise get the server's answer.
  spyOnContent().mockReturnValue(new Promise(() => undefined));
  await act(async () => onlineManager.setOnline(true));
  expect(screen.getByText('Become a Zandoro Rewards Corvia')).toBeOnTheScreen();
});

const title = (plaintext: string) => ({ title: { plaintext } });
const picture = { image: { _path: '/a.jpg' } };

test('editors may leave out what the app knows, and add cards of their own', async () => {
  // A bare rentalCars card is enough to show the app's own texts for it, while a card the app
  // doesn't know needs a title and a picture. An empty hero title is kept as written, unlike a
  // missing one, so "Zandoro Rewards" is gone. The hotel card is out of reach inside a nested
  // block, and the moreWaysToEarn card is not shown under its written title. Free Nights appears
  // although the redeemPoints block holds just the moreWaysToRedeem card.
  write(
    card('aboutZRHero', title('')),
    block(
      'earnPoints',
      card('rentalCars'),
      card('surprise', { ...title('A Surprise'), ...picture, description: { html: '<p>Soon</p>' } }),
      card('pictureless', title('Never Seen')),
      block('nested', card('hotel')),
      card('moreWaysToEarn', { ...title('Not This One'), ...picture }),
    ),
    block('redeemPoints', card('moreWaysToRedeem', picture)),
    block('discoverMoreSection', card('third', { ...title('A Third'), ...picture })),
    card('ourBrandsSection', title('Of the wrong kind')),
    block('perksCarousel', card('goldMemberPerkCard', title('Gold, at Last'))),
  );
  await signInAs(company, 'greta@guests.example');
  await open();
  // Editors wrote the title alone; the line about 5 nights is filled in, and both make up the name
  // that a screen reader announces.
  await screen.findByRole('adjustable', { name: 'Gold, at Last. After 5 Nights you also get:' });
  const texts = readTexts();
  expect(texts).toEqual(expect.arrayContaining(['Rental Cars', 'A Surprise', 'Soon', 'Free Nights']));
  for (const text of ['Zandoro Rewards', 'Never Seen', 'Hotel & Vacation Club Stays', 'Not This One', 'A Third']) {
    expect(texts).not.toContain(text);
  }
  expect(screen.queryByRole('link', { name: /Surprise/ })).toBeNull(); // it leads nowhere
});
