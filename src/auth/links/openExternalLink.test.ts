/*
 * Drives openExternalLink from the link to the page that opens, with the browser sheet, the
 * cookies, the sign-in screen and the network replaced. The cookie mocks and the web-view callback
 * write to one shared list in the order they are called, which lets a test prove that cookies are
 * settled before a page opens. Every test starts signed out, on fake timers and with a network
 * that fails.
 */
import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';
import { clearAllCookies, removeCookie, setCookie } from '@/platform/cookies/cookies';
import { settings } from '@/platform/settings/settings';

import { logout } from '../session/session';
import { signIn } from '../session/signIn';
import { defer } from '../testing/defer';
import { makeTokens, storeSession } from '../testing/tokens';
import { openExternalLink } from './openExternalLink';
import { pendingActionQueue } from './pendingActionQueue';
import type { WebViewRouteParams } from './types';

jest.mock('@/platform/browserSheet/browserSheet', () => ({ openBrowserSheet: jest.fn() }));
jest.mock('@/platform/cookies/cookies');
jest.mock('../session/signIn');
// Only the production tier has a secret here; the help centre test adds the client id that the
// sign-in needs as well.
jest.mock('@/platform/settings/secrets', () => ({ secrets: { helpCentre: { production: 'secret' } } }));

const fetchMock = jest.spyOn(globalThis, 'fetch');
const events: string[] = [];
const pages: WebViewRouteParams[] = [];
/**
 * Stands in for the web-view screen. It notes the opening among the cookie events for its order,
 * and keeps the parameters apart for exact comparison.
 */
const navigateToWebView = (params: WebViewRouteParams) => {
  events.push('open');
  pages.push(params);
};

const site = 'https://www.zandoro.example/deals';

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(clearAllCookies).mockResolvedValue();
  await logout();
  // A request that a test doesn't answer itself fails at once, as on a phone without a connection.
  // The reset also drops an answer left by an earlier test.
  fetchMock.mockReset().mockRejectedValue(new TypeError('Network request failed'));
  jest.mocked(openBrowserSheet).mockReset().mockResolvedValue();
  jest.mocked(removeCookie).mockImplementation(async (address, name) => void events.push(`remove ${name} ${address}`));
  jest
    .mocked(setCookie)
    .mockImplementation(async (_address, { name, domain }) => void events.push(`set ${name} ${domain}`));
  // Emptied last, because the cookie mocks keep their implementations between tests and the logout
  // above may already have written to the list. The arrays are emptied in place, since the mocks
  // hold on to these same objects.
  events.length = 0;
  pages.length = 0;
});

test('a company page gets the sign-in cookies of this member, and only then opens', async () => {
  storeSession(makeTokens('A'));
  await openExternalLink('https://zandororewards.example/points', {}, { navigateToWebView });
  // With the removals filtered out, the exact list proves both the order of the cookies and that
  // the page opens after the last of them.
  expect(events.filter((event) => !event.startsWith('remove'))).toEqual([
    'set access_token .zandoro.example', // this site leads on to the main one
    'set refresh_token .zandoro.example',
    'set id_token .zandoro.example',
    'set ZRAuthenticated .zandoro.example',
    'open',
  ]);
  // The order of the removals among themselves doesn't matter, only that the page's own site and
  // the main one are both cleared early.
  expect(events.slice(0, 12)).toEqual(
    expect.arrayContaining([
      'remove access_token https://zandororewards.example',
      'remove access_token https://zandoro.example',
    ]),
  );
});

test('a company page forgets the last member before a guest sees it', async () => {
  await openExternalLink(site, {}, { navigateToWebView });
  const names = ['access_token', 'refresh_token', 'id_token', 'ZRAuthenticated'];
  // Order is ignored here; the next check proves that the page opened after all of them.
  expect(events).toEqual(expect.arrayContaining(names.map((name) => `remove ${name} https://zandoro.example`)));
  expect(events.at(-1)).toBe('open');
  expect(pages).toEqual([{ url: site }]);
});

test('a partner gets the tokens first, then the page that the member asked for', async () => {
  const { idToken: ssoToken, accessToken } = storeSession(makeTokens('A'));
  const postStaticParams = { channel: 'app' };
  await openExternalLink(
    'https://anna@trips.example/rome',
    { partnerId: 'GLACIVA', postStaticParams },
    { navigateToWebView },
  );
  expect(events).toContain('set access_token .zrcorvia.example');
  // The form goes to the environment's endpoint plus the partner's path, while the link itself
  // travels along as redirectUrl. It has lost "anna@", because a login in a link is removed before
  // the link is used.
  expect(pages).toEqual([
    {
      url: 'https://www.zandoro.example/travel-packages/sso/zandoro/fpost',
      ssoToken,
      accessToken,
      postStaticParams,
      redirectUrl: 'https://trips.example/rome',
    },
  ]);
});

test('a link that needs a member waits for the sign-in; the last one wins', async () => {
  for (const url of ['https://trips.example/rome', 'https://trips.example/oslo']) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await openExternalLink(url, { partnerId: 'GLACIVA' }, { navigateToWebView });
  }
  expect(signIn).toHaveBeenCalledTimes(2);
  expect(pages).toEqual([]);
  // The queue has a single place, so "oslo" has pushed out "rome" although each link asked for a
  // sign-in. Taking it out also leaves the queue empty for the next test.
  expect(pendingActionQueue.dequeue()).toEqual({
    url: 'https://trips.example/oslo',
    metadata: { partnerId: 'GLACIVA' },
  });
});

test('above a dialog that covers all screens every link opens in the browser', async () => {
  // No navigateToWebView is passed, so even a company page, which would otherwise open in the web
  // view, has to go to the browser.
  await openExternalLink(site);
  expect(openBrowserSheet).toHaveBeenCalledWith(site);
});

test('a browser that answers only when it is closed counts as opened', async () => {
  // This promise never settles. The opening can end only because openInBrowser stops waiting after
  // 1000 ms, which is just how far the clock moves below.
  jest.mocked(openBrowserSheet).mockReturnValue(new Promise(() => undefined));
  const opening = openExternalLink('https://museum.example/');
  await jest.advanceTimersByTimeAsync(1000);
  await expect(opening).resolves.toBeUndefined();
});

test('a link that takes longer than 30 s is given up, and still opens late', async () => {
  storeSession(makeTokens('A'));
  const writing = defer();
  // Holding back the cookies keeps the page from opening for as long as the test likes.
  jest.mocked(setCookie).mockReturnValue(writing.promise);
  const opening = openExternalLink(site, {}, { navigateToWebView });
  // The handler is attached before the clock moves; otherwise the rejection would occur with
  // nobody listening and could fail the test by itself.
  const failure = opening.catch((problem: Error) => problem.message);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await failure).toBe('SSO flow timed out');
  // The time limit ends only the waiting, not the work, so the page still opens once the cookies
  // are written.
  writing.resolve();
  await jest.advanceTimersByTimeAsync(0);
  expect(pages).toEqual([{ url: site }]);
});

test('the help centre opens signed out when the system that signs members in never answers', async () => {
  // Without a client id the help centre would open signed out with no request at all, and the
  // silent server below would go untested.
  settings.helpCentre.production.clientId = 'client';
  storeSession(makeTokens('A'));
  fetchMock.mockReturnValue(new Promise(() => undefined)); // Android waits for ever
  const opening = openExternalLink('https://help.example/', { partnerId: 'SALESFORCE_HELP' }, { navigateToWebView });
  // Ten seconds are well within the 30 s after which the whole opening fails, so the signed-out
  // page must come from a shorter limit on the help centre's sign-in.
  await jest.advanceTimersByTimeAsync(10_000);
  await opening;
  expect(pages).toEqual([{ url: 'https://help.example/' }]);
});
