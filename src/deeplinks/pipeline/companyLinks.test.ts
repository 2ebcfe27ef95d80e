/*
 * Sends whole links through the pipeline while a company started for the tests answers the
 * requests. The redirect step asks through either the phone's or the browser's variant of
 * askWithoutFollowing, and hotel pages take their ids from the company's services. A test can put
 * one of those services out of order with makeTrouble. That trouble is shared state, so it ends
 * after each test, and the company itself stops after the last one.
 */
import { startCompany } from '../../../jest/startCompany';

import { getHotelPath, hotels } from '../../../mock-server/world/hotels';

import { store } from '@/store/store';

import { runDeepLinkPipeline } from './runDeepLinkPipeline';

/** Links that need the company's answers. */

type Asker = typeof import('@/platform/redirects/askWithoutFollowing');

/**
 * Jest lifts the mock factories above the other statements and accepts outside variables in them
 * only if the name begins with "mock". The flag is read at each request, so a test can switch
 * devices without loading modules again.
 */
let mockIsBrowser = false;
jest.mock('expo/fetch', () => ({
  fetch: async (address: string, options: RequestInit) => {
    if (options.credentials !== 'omit') throw new Error("The member's tokens would go along as cookies");
    return fetch(address, options);
  },
}));
jest.mock('@/platform/redirects/askWithoutFollowing', () => {
  const phone = jest.requireActual<Asker>('@/platform/redirects/askWithoutFollowing');
  const browser = jest.requireActual<Asker>('@/platform/redirects/askWithoutFollowing.web');
  return {
    askWithoutFollowing: (...request: Parameters<Asker['askWithoutFollowing']>) =>
      (mockIsBrowser ? browser : phone).askWithoutFollowing(...request),
  };
});

const CLICKS = 'https://click.mail.zandoro.example/clicks';
const WEB = 'https://www.zandoro.example';

let company: Awaited<ReturnType<typeof startCompany>>;
beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  company = await startCompany();
});
afterEach(() => company.endTrouble());
afterAll(() => company.stop());

// Five hops are the limit. With four redirects the fifth request brings the page. With five
// redirects all five requests are used up, and the sixth round throws before it asks. The link
// then stays as it came and opens in the web view.
test.each([
  ['phone', 1, 'PropertyOverview', []],
  ['browser', 1, 'PropertyOverview', []],
  ['phone', 4, 'PropertyOverview', []],
  ['browser', 4, 'PropertyOverview', []],
  ['phone', 5, 'webview', ['PREPROCESS_REDIRECT_NETWORK_ERROR']],
  ['browser', 5, 'webview', ['PREPROCESS_REDIRECT_NETWORK_ERROR']],
])('on a %s an e-mail link that redirects %i times opens %s', async (device, times, opens, errors) => {
  mockIsBrowser = device === 'browser';
  const link = `${CLICKS}/${times}/hotels/87041?CID=MAIL&adults=2`;
  const context = await runDeepLinkPipeline(link);
  const { screen, type } = context.resolvedDestination ?? {};
  expect(screen ?? type).toBe(opens);
  expect(context.errors.map(({ message }) => message)).toEqual(errors);
  // A followed link takes the address of the last page, a failed one keeps its own. Both carry the
  // CID, so the campaign is stored either way.
  expect(context.rawUrl).toBe(
    errors.length > 0 ? link : 'https://click.mail.zandoro.example/hotels/87041?CID=MAIL&adults=2',
  );
  expect(store.getState().deeplink.trackingParams).toEqual({ CID: 'MAIL' });
});

// Plain http and a user name in the address are refused before any request. A refusal leads home,
// because the link opened as it is would still reach the refused address, while a network failure
// leaves it to the web view.
test.each([
  [`${CLICKS}/nowhere`, 'PREPROCESS_REDIRECT_NETWORK_ERROR', 'webview'],
  [`${CLICKS}/forbidden`, 'PREPROCESS_BLOCKED_URL', 'home'],
  [`${CLICKS.replace('https', 'http')}/1/hotels/87041`, 'PREPROCESS_BLOCKED_URL', 'home'],
  [`${CLICKS.replace('//', '//guest@')}/1/hotels/87041`, 'PREPROCESS_BLOCKED_URL', 'home'],
])('%s is not followed', async (link, message, type) => {
  expect(await runDeepLinkPipeline(link)).toMatchObject({
    rawUrl: link,
    errors: [{ step: 'preprocessTrackingRedirects', message }],
    resolvedDestination: { type },
  });
});

const hotel = hotels[0]!;
const path = getHotelPath(hotel);
/**
 * The second segment, the city, is left out: the table shows that a wrong city still finds the
 * hotel.
 */
const [brand, , name] = path.split('/');

test.each([
  ['its page', path, '', 'PropertyOverview'],
  ['its rooms, in capitals', path.toUpperCase().replace('OVERVIEW', 'Rooms-Rates'), '', 'Rooms'],
  ['its page, while the id service is out of order', path, '/bin', 'PropertyOverview'],
  ['its page under the name of another city', `${brand}/elsewhere/${name}/overview`, '', 'PropertyOverview'],
])('a hotel is found by %s', async (_name, page, trouble, screen) => {
  if (trouble) await company.makeTrouble(trouble);
  const context = await runDeepLinkPipeline(`${WEB}/${page}?adults=2`);
  expect(context).toMatchObject({
    errors: [],
    resolvedDestination: { type: 'native', screen },
    validatedParams: { hotelId: hotel.code, adults: 2 },
  });
});

// With "/bin" alone out of order the hotel is still found, as the table above shows. Only when
// "/TQRServices" fails too does the page go to the web view.
test('a page whose hotel nobody can name opens as a page', async () => {
  await company.makeTrouble('/bin');
  await company.makeTrouble('/TQRServices');
  const context = await runDeepLinkPipeline(`${WEB}/${path}`);
  expect(context).toMatchObject({
    errors: [{ step: 'propertySlugResolution', message: 'SLUG_RESOLUTION_NETWORK_ERROR' }],
    resolvedDestination: { type: 'webview' },
  });
});

// An app link is first put on the production web host and then changed to the endpoint in use,
// which is why canonicalUrl begins with the endpoint.
test('the local company is the web site', async () => {
  const { endpoint } = store.getState().app.environmentConfig;
  const own = await runDeepLinkPipeline(`${endpoint}/hotels/87041`);
  expect(own.resolvedDestination).toMatchObject({ screen: 'PropertyOverview' });
  const page = await runDeepLinkPipeline('zandoro://zandoro-rewards/anything');
  expect(page).toMatchObject({
    canonicalUrl: `${endpoint}/zandoro-rewards/anything`,
    resolvedDestination: { type: 'webview' },
  });
});
