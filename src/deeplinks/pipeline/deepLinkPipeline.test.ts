/*
 * Checks the pipeline from the written link to the destination, the parameters and the codes left
 * in the store, with requests answered by mocks. Links run against the bundled configuration
 * unless a test puts another into the query cache. Store, cache and clock are shared by all tests:
 * the clock stands at one moment, and cache and tracking codes are emptied before each test.
 * Tables cover ordinary links, malformed ones, parameter limits, marketing channels and the rules
 * of the white list. The last test moves the clock by hand to reach the time limits.
 */
import { answerRequests } from '../../../jest/answerRequests';

import { apiClient } from '@/services/http/registry';
import { queryClient } from '@/store/queryClient';
import { setApiClientsReady } from '@/store/slices/appSlice';
import { clearTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { bundledConfig } from '../configuration/bundledConfig';
import { deepLinkConfigQuery } from '../configuration/getDeepLinkConfig';
import type { DeepLinkConfig } from '../configuration/types';
import { resolveMarketingChannel } from './marketingChannel';
import { runDeepLinkPipeline } from './runDeepLinkPipeline';
import type { DeepLinkContext } from './types';

const mockAsk = jest.fn();
// The arrow function looks mockAsk up only when a request is made. Handing mockAsk over directly
// would read it while the imports load, before it has a value.
jest.mock('@/platform/redirects/askWithoutFollowing', () => ({
  askWithoutFollowing: (...request: unknown[]) => mockAsk(...request) as unknown,
}));

const WEB = 'https://www.zandoro.example';
/**
 * Puts the configuration where the query for it keeps its data. The clearing before each test
 * removes it again, so a changed rule does not reach the next test.
 */
const useConfig = (config: Partial<DeepLinkConfig>) =>
  queryClient.setQueryData(deepLinkConfigQuery.queryKey, { ...bundledConfig, ...config });

beforeAll(() => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // Date rules depend on today, so today is fixed. The time has no zone and therefore means noon
  // on the machine's own clock, which makes it 4 May everywhere. The three functions left real let
  // promises and streams go on while timers stand still.
  jest.useFakeTimers({
    now: new Date('2026-05-04T12:00:00'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
  store.dispatch(setApiClientsReady(true));
});

beforeEach(() => {
  queryClient.clear();
  store.dispatch(clearTrackingParams());
  answerRequests({});
});

test('the first link that tells a channel decides for the whole run', async () => {
  // "newsletter" names no known channel and leaves the place open, "Email" fills it, and "sms"
  // comes too late to replace it.
  for (const medium of ['newsletter', 'Email', 'sms']) await runDeepLinkPipeline(`${WEB}/?utm_medium=${medium}`);
  expect(store.getState().deeplink.channel).toBe('email');
});

/** "PropertyOverview", "webview" or "Account for members". */
const describeDestination = ({ resolvedDestination, authIntercepted }: DeepLinkContext) =>
  `${resolvedDestination?.screen ?? resolvedDestination?.type}${authIntercepted ? ' for members' : ''}`;

// Some rows sit close together to mark a border. For /hotels/111?hotelId=222 the path wins, but on
// a brand's page the destination in the query wins: miami gives way to Rome. "my-account" before
// /hotels is not taken for a brand. Capitals do not matter in /SEARCH/, yet they do in
// /BestDealEver. A foreign address still yields hotelId 123, since parameters are read from the
// path whatever the host, but it opens outside the app.
test.each<[link: string, opens: string, params?: object, codes?: object]>([
  ['zandoro://', 'Home'],
  ['zandoro://hotels/123', 'PropertyOverview', { hotelId: '123' }],
  ['ZANDORO://Hotels/123', 'PropertyOverview', { hotelId: '123' }],
  ['zandoro://WWW.Zandoro.example/hotels/123', 'PropertyOverview', { hotelId: '123' }],
  ['zandoro://search?location=Paris', 'SearchResults', { destination: 'Paris' }],
  [`${WEB}/`, 'Home'],
  [`${WEB}/?passCode=ACME&adults=2`, 'Home', { adults: 2 }, { passCode: 'ACME' }],
  [
    `${WEB}/SEARCH/?lat=48.85&lng=2.35&usePoints=true`,
    'SearchResults',
    { latitude: 48.85, longitude: 2.35, useZRPoints: true },
  ],
  [`${WEB}/hotels/new%20york`, 'SearchResults', { destination: 'new york' }],
  [`${WEB}/hotels/12345/Rooms-Rates`, 'Rooms', { propertyId: '12345' }],
  [`${WEB}/hotels/111?hotelId=222`, 'PropertyOverview', { hotelId: '111' }],
  [`${WEB}/hotels`, 'webview'],
  [`${WEB}/hotels/123/photos`, 'webview'],
  [`${WEB}/calvenly/hotels/miami`, 'SearchResults', { brand: 'calvenly', destination: 'miami' }],
  [`${WEB}/calvenly/hotels/miami?destination=Rome`, 'SearchResults', { brand: 'calvenly', destination: 'Rome' }],
  [`${WEB}/my-account/hotels/miami`, 'SearchResults', { destination: 'miami' }],
  [`${WEB}/hotel/calvenly`, 'SearchResults', { brand: 'calvenly' }],
  [`${WEB}/my-account`, 'Account for members'],
  [`${WEB}/my-account/reservations/`, 'Reservations for members'],
  [`${WEB}/Confirmation/ABC123`, 'Confirmation for members', { confirmationId: 'ABC123' }],
  [`${WEB}/BestDealEver?CID=MAIL#top`, 'DealsOffersDetailsScreen', { dealId: 'BDE2024' }, { CID: 'MAIL' }],
  [`${WEB}/bestdealever`, 'webview'],
  [`${WEB}/zandoro-rewards/join?siteId=7&enrollmentSource=QR`, 'Enrollment', { siteId: '7', enrollmentSource: 'QR' }],
  [`${WEB}/zandoro-rewards/anything/new`, 'webview'],
  ['https://zandoro.example/search', 'SearchResults'],
  ['https://plenorcard.example/apply', 'webview'],
  ['https://elsewhere.example/hotels/123', 'external', { hotelId: '123' }],
  ['tel:+18005550142', 'external'],
])('%s opens %s', async (link, opens, params = {}, codes = {}) => {
  const context = await runDeepLinkPipeline(link);
  expect(describeDestination(context)).toBe(opens);
  expect(context).toMatchObject({ errors: [], validatedParams: params, trackingParams: codes });
  // toMatchObject lets additional properties pass, so an empty object would fit any parameters.
  // This comparison also catches a parameter that should not be there.
  expect(context.validatedParams).toEqual(params);
  expect(store.getState().deeplink.trackingParams).toEqual(codes);
});

// Text that is no address is reported by three steps in turn and ends at home. The broken percent
// sequence makes two steps fail and leaves no destination, which the description prints as
// "undefined". A bad date costs only the date: the hotel still opens. The javascript link and the
// one with a user name lead home without an error.
test.each([
  [
    'no address at all',
    ['PREPROCESS_INVALID_URL', 'CANONICALIZE_INVALID_URL', 'DESTINATION_RESOLVER_INVALID_URL'],
    'home',
  ],
  [`${WEB}/calvenly/hotels/%E0%A4%A`, [expect.stringMatching(/./), expect.stringMatching(/./)], 'undefined'],
  [`${WEB}/hotels/123?checkin=9999-12-31`, ['PARAMETER_VALIDATION_INVALID_DATE'], 'PropertyOverview'],
  ['javascript://www.zandoro.example/%0aalert(1)', [], 'home'],
  ['https://www.zandoro.example@elsewhere.example/', [], 'home'],
  [`${WEB}/${'a'.repeat(10_000)}`, ['PREPROCESS_INVALID_URL'], 'home'],
])('%s is taken with care', async (link, errors, opens) => {
  const context = await runDeepLinkPipeline(link);
  expect(context.errors.map(({ message }) => message)).toEqual(errors);
  expect(describeDestination(context)).toBe(opens);
});

/**
 * The stay that replaces one lying in the past: from the fixed today to the next day.
 */
const tomorrow = { checkInDate: '05/04/2026', checkOutDate: '05/05/2026' };

// Numbers are cut to whole ones and held to a limit: 2.7 adults become 2, 90 become 4, and a
// million children become 8. Values below the minimum, such as adults=0, are dropped. The list of
// ages is made as long as the number of children, with 1 for an age that is missing or unreadable,
// so "5-x-7" gives 5, 1, 7. A check-out on or before the check-in moves to the day after it. In
// the row with "&amp;" the entity and the second "?" both become "&", while adults=4 stays in the
// fragment and is not read.
test.each([
  ['adults=2.7&rooms=2&children=3&childAge=5-x-7', { adults: 2, rooms: 2, children: 3, childAge: [5, 1, 7] }],
  ['adults=0&rooms=none&childAge=5', {}],
  ['adults=90&rooms=90&children=1000000', { adults: 4, rooms: 9, children: 8, childAge: Array(8).fill(1) }],
  ['children=0&childAge=5-6', { children: 0, childAge: [] }],
  ['CHECK-IN-DATE=2026-06-01&check_out_date=06/04/2026', { checkInDate: '06/01/2026', checkOutDate: '06/04/2026' }],
  ['checkin=2026-06-30', { checkInDate: '06/30/2026', checkOutDate: '07/01/2026' }],
  ['checkin=2026-06-30&checkout=2026-06-30', { checkInDate: '06/30/2026', checkOutDate: '07/01/2026' }],
  ['checkin=2026-06-30&checkout=2026-06-29', { checkInDate: '06/30/2026', checkOutDate: '07/01/2026' }],
  ['checkin=1970-01-01&checkout=1970-01-05', tomorrow],
  ['checkin=soon', {}],
  ['usePoints=yes&specialRate=aaa&lat=91', { useZRPoints: false }],
  ['specialRate=AAA&ICID=IN:&destination=%20', { specialRate: 'AAA' }],
  [
    'specialRate=Corporate+Code&specialRateType=corporate-code&coupon=1000037915',
    { specialRateType: 'corporate-code', coupon: '1000037915' },
  ],
  ['location=Rome&destination=Paris&normalizedLocation=Oslo', { destination: 'Paris' }],
  ['location=Rome&normalizedLocation=Oslo', { destination: 'Rome' }],
  ['adults=2&amp;rooms=3?children=0#x?adults=4', { adults: 2, rooms: 3, children: 0, childAge: [] }],
  [`loc=${'a'.repeat(501)}`, {}],
])('reads %s', async (query, params) => {
  expect((await runDeepLinkPipeline(`${WEB}/search?${query}`)).validatedParams).toEqual(params);
});

// The token is handed on in the context but left out of the store. An unreadable link leaves the
// stored codes alone, whereas a readable one without codes empties them.
test('codes last until the next link, and a token is never kept', async () => {
  const { trackingParams } = await runDeepLinkPipeline(`${WEB}/?promoCode=SUN&ICID=IN:A1&token=secret`);
  expect(trackingParams).toEqual({ promoCode: 'SUN', ICID: 'IN:A1', token: 'secret' });
  expect(store.getState().deeplink.trackingParams).toEqual({ promoCode: 'SUN', ICID: 'IN:A1' });
  await runDeepLinkPipeline('no address at all');
  expect(store.getState().deeplink.trackingParams).toEqual({ promoCode: 'SUN', ICID: 'IN:A1' });
  await runDeepLinkPipeline(`${WEB}/my-account`);
  expect(store.getState().deeplink.trackingParams).toEqual({});
});

test('a store that fails does not keep a link from its screen', async () => {
  // Only the first dispatch throws, and that is the one that stores the codes. The failure is
  // noted in the errors while parameters and destination stay complete.
  jest.spyOn(store, 'dispatch').mockImplementationOnce(() => {
    throw new Error('full');
  });
  const context = await runDeepLinkPipeline(`${WEB}/hotels/123?CID=MAIL`);
  expect(context.errors).toEqual([
    { step: 'parameterValidation', message: 'PARAMETER_VALIDATION_PERSIST_TRACKING_FAILED' },
  ]);
  expect(context).toMatchObject({ validatedParams: { hotelId: '123' }, resolvedDestination: { type: 'native' } });
});

// The order of the sources counts. A utm_medium that is not known gives no channel, even with a
// gclid beside it, and a gclid goes before source. Referrers are compared by host, not by a piece
// of text: netflix.com ends in "x.com" but is an ordinary referral.
test.each<[params: Record<string, string>, channel: string | undefined]>([
  [{}, 'direct'],
  [{ utm_medium: 'newsletter', gclid: '1' }, undefined],
  [{ gclid: '1', source: 'qr' }, 'paid search'],
  [{ source: 'QR' }, 'offline'],
  [{ referrer: 'https://www.google.co.uk/search' }, 'organic search'],
  [{ referrer: 'gemini.google.com' }, 'ai'],
  [{ referrer: 'https://x.com/zandoro' }, 'organic social'],
  [{ referrer: 'https://www.netflix.com/' }, 'referral'],
  [{ referrer: 'some friend' }, 'referral'],
])('who comes with %j comes by "%s"', (params, channel) => {
  expect(resolveMarketingChannel(params)).toBe(channel);
});

// "*." needs a dot before the domain, so badpartner.example does not fit. A path without a host
// applies to the company's own pages and ends at a whole segment: /deals takes in /deals/summer/
// but not /dealsummer, and "/" means the start page alone. A full rule compares beginnings, so /a
// also fits /abc, but the host has to end where the rule's host ends.
test.each<[match: 'host' | 'path' | 'full', pattern: string, link: string, fits: boolean]>([
  ['host', '*.partner.example', 'https://shop.Partner.example/', true],
  ['host', '*.partner.example', 'https://badpartner.example/', false],
  ['path', '/deals', `${WEB}/deals/summer/`, true],
  ['path', '/deals', `${WEB}/dealsummer`, false],
  ['path', '/deals', 'https://elsewhere.example/deals', false],
  ['path', '/', `${WEB}/deals`, false],
  ['path', 'https://*.partner.example/deals/', 'https://shop.partner.example/deals', true],
  ['full', 'https://partner.example/a', 'https://partner.example/abc', true],
  ['full', 'https://partner.example', 'https://partner.example.elsewhere.example/', false],
])('a rule for the %s "%s" and the link %s', async (match, pattern, link, fits) => {
  // Without a fitting rule these company pages open in the web view and foreign ones outside the
  // app. The rule asks for the opposite, so the type alone tells whether it was applied.
  const viewIn = link.startsWith(WEB) ? 'external' : 'webview'; // not where it would open anyway
  useConfig({ deeplinkWhiteList: [{ match, pattern, viewIn }] });
  const { resolvedDestination } = await runDeepLinkPipeline(link);
  expect(resolvedDestination?.type === viewIn).toBe(fits);
});

test('nothing opens when the rules cannot be read', async () => {
  // A real array whose own find hides the usual one, so the failure comes at the moment the step
  // searches the rules.
  const deeplinkWhiteList = Object.assign([], {
    find: () => {
      throw new Error('broken');
    },
  });
  useConfig({ deeplinkWhiteList });
  const { errors, resolvedDestination } = await runDeepLinkPipeline(`${WEB}/hotels/123`);
  expect(errors).toEqual([{ step: 'whitelistChecker', message: 'WHITELIST_UNEXPECTED_ERROR' }]);
  expect(resolvedDestination).toBeUndefined();
});

// Each redirect takes two seconds, so the third is under way when the fifth second ends, well
// before the limit of five hops. The hotel's requests get no answer at all and end only when their
// signal aborts them.
test('five seconds are enough for all redirects together, and for all questions about a hotel', async () => {
  mockAsk.mockImplementation(async (_address, signal: AbortSignal) => {
    await new Promise((resolve, reject) => {
      setTimeout(resolve, 2000);
      signal.addEventListener('abort', reject);
    });
    return { status: 302, location: '/on' };
  });
  apiClient.getHttpInstance().defaults.adapter = ({ signal }) =>
    new Promise((_, reject) => {
      signal?.addEventListener?.('abort', () => reject(new Error('aborted')));
    });
  // Not awaited here: the timers stand still until the clock is moved, so waiting at this point
  // would never end.
  const contexts = Promise.all(
    ['https://click.mail.zandoro.example/x', `${WEB}/a/b/c/overview`].map((link) => runDeepLinkPipeline(link)),
  );
  await jest.advanceTimersByTimeAsync(5000);
  const codes = (await contexts).map(({ errors }) => errors.map(({ message }) => message));
  expect(codes).toEqual([['PREPROCESS_REDIRECT_TIMEOUT'], ['SLUG_RESOLUTION_TIMEOUT']]);
});
