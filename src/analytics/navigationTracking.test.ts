/*
 * Replays runs of routes through the navigation tracking and compares the state that is left at
 * the end. `follow` starts each run from a fresh module, so the cases don't depend on their order.
 */
import { Screens } from '@/navigation/screens';
import type { NavigationTrackingState } from './navigationTracking';

/** The state at the end of a run in which the guest saw these routes, one after the other. */
async function follow(routes: readonly string[]): Promise<NavigationTrackingState> {
  // The tracked state lives in a variable of the module. Without the reset and the new import,
  // breadcrumbs and history would carry over from the run before.
  jest.resetModules();
  const { getCurrentNavigationState, updateNavigationTracking } = await import('./navigationTracking');
  // For the first route `routes[-1]` is undefined, so the previous page stays "None".
  routes.forEach((current, index) => updateNavigationTracking({ current, previous: routes[index - 1] }));
  return getCurrentNavigationState();
}

const site = 'https://www.zandoro.example';

// Cases give only the fields they are about, as `toMatchObject` ignores the rest. With four
// routes, "explore/" is the oldest breadcrumb and drops out, which leaves "book/search
// results/rooms/".
test.each<[string, string[], Partial<NavigationTrackingState>]>([
  [
    'the first page has none before it',
    ['Explore'],
    {
      currentPageName: 'Explore',
      currentPageUrl: `${site}/explore`,
      currentPageType: 'explore',
      previousPageName: 'None',
      previousPageUrl: 'None',
      breadcrumbs: 'explore/',
    },
  ],
  [
    'three breadcrumbs stay',
    ['Explore', 'Book', 'Search Results', 'Rooms'],
    { breadcrumbs: 'book/search results/rooms/' },
  ],
  [
    'breadcrumbs name routes, pages have names of their own',
    ['Account', Screens.SignIn],
    { breadcrumbs: 'account/signin/', currentPageName: 'Sign In', previousPageName: 'Account' },
  ],
  [
    'the wishlist is known under another name than its route',
    ['Explore', Screens.Wishlist, 'Rooms'],
    { breadcrumbs: 'explore/wishlist/rooms/', previousPageName: 'Wishlist', previousPageUrl: `${site}/wishlist` },
  ],
  [
    'a route without a page is one by itself',
    ['Explore', 'Hotel Information'],
    { currentPageName: 'Hotel Information', currentPageUrl: '', currentPageType: 'other', previousPageName: 'Explore' },
  ],
  [
    'a route without a page is none to come from',
    ['Hotel Information', 'Rooms'],
    { previousPageName: 'None', previousPageUrl: 'None' },
  ],
  ['naming the same page again adds nothing', ['Rooms', 'Rooms'], { breadcrumbs: 'rooms/', previousPageName: 'Rooms' }],
])('%s', async (_, routes, expected) => {
  expect(await follow(routes)).toMatchObject(expected);
});

test('the last ten pages are remembered', async () => {
  // Eleven routes for a limit of ten: "Explore" falls out and "Page 0" becomes the oldest. Routes
  // without a page count too, each under its own name.
  const routes = ['Explore', ...Array.from({ length: 10 }, (_, index) => `Page ${index}`)];
  const { history } = await follow(routes);
  expect([history.length, history[0]?.name, history[9]?.name]).toEqual([10, 'Page 0', 'Page 9']);
});
