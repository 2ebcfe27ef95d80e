/*
 * Builds thousands of odd links from lists of parts, runs each through the pipeline and looks for
 * harm in what comes out. Parameters, destination and store are checked after each link, and at
 * the end the addresses that were asked for redirects. Addresses are read with Node's URL class,
 * so the checks do not lean on the parser of the code under test. Links and redirect answers draw
 * from one seeded generator, which makes the order of the draws part of the test.
 */
import { URL as BrowserUrl } from 'node:url';

import { answerRequests } from '../../../jest/answerRequests';

import { DateUtils } from '@/content/dates/DateUtils';
import { setApiClientsReady } from '@/store/slices/appSlice';
import type { LinkParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { bundledConfig } from '../configuration/bundledConfig';
import { runDeepLinkPipeline } from './runDeepLinkPipeline';
import type { DeepLinkContext } from './types';

const mockAsk = jest.fn();
jest.mock('@/platform/redirects/askWithoutFollowing', () => ({
  askWithoutFollowing: (address: string) => mockAsk(address) as unknown,
}));

const LINKS = 2500;

/** The same links in every run. */
let seed = 22;
/**
 * Math.imul and ">>> 0" keep the seed a whole number of 32 bits. The lowest eight bits are dropped
 * because in a generator of this kind they repeat after few steps. Each call moves the seed, so a
 * new entry in any list changes the links that follow. The lists must not be empty.
 */
function pick<T>(choices: readonly T[]): T {
  seed = (Math.imul(seed, 1_103_515_245) + 12_345) >>> 0;
  return choices[(seed >>> 8) % choices.length]!;
}

/**
 * A space at the end of a text adds an empty choice, which several lists use to leave a part out.
 */
const split = (text: string) => text.split(' ');

const schemes = [
  ...split('https: https: https: https: http: zandoro: ZANDORO: javascript: data: file: intent: java&#115;cript:'),
  ...split('blob:https: ftp: about: tel: sms: view-source:'),
  ' https:',
  'java\tscript:',
  '',
];
const slashes = split(String.raw`// // // // / /// \\ /\ &#47;/ `);
/**
 * The repeated empty entries are weights: four of the ten choices give no user name, so that
 * enough links get past that check.
 */
const users = ['', '', '', '', ...split('guest:secret@ www.zandoro.example@ %40 zandoro.example&#64; @ :@')];
/**
 * Besides real company hosts there are names that merely contain the company's domain, behind "#",
 * "?", a backslash or an encoded slash. Others spell the loopback address differently: 0x7f000001
 * and 2130706433 both mean 127.0.0.1.
 */
const hosts = [
  ...split('www.zandoro.example www.zandoro.example zandoro.example click.mail.zandoro.example plenorcard.example'),
  ...split('elsewhere.example zandoro.example.elsewhere.example elsewherezandoro.example zandoro.example. hotels'),
  ...split(String.raw`elsewhere.example#.zandoro.example elsewhere.example\.zandoro.example zаndoro.example`),
  ...split('elsewhere.example%2F.zandoro.example elsewhere.example&#47;.zandoro.example ｗｗｗ.ｚandoro.example'),
  ...split('elsewhere.example／.zandoro.example router.ⓛan router.%E2%93%9Ban'),
  ...split('elsewhere.example?.zandoro.example 127.0.0.1 0x7f000001 2130706433 [::1] localhost metadata '),
];
const ports = ['', '', '', '', ...split(':443 :8080 :99999 :@elsewhere.example')];
/**
 * 501 digits lie just above the 500 characters that a value may have, and 10,000 make the whole
 * address very long.
 */
const paths = [
  ...split('/ /hotels/123 /hotels/..%2F..%2Fadmin /hotels/%E0%A4%A /hotels/1/rooms-rates /search /my-account /clicks '),
  ...split(
    String.raw`//elsewhere.example/ /\elsewhere.example /a/b/c/overview /a/hotels/% /confirmation/<script> /confirmation/%20 /%2e%2e/`,
  ),
  ...split('/BestDealEver /{hotelId} /collections/__proto__'),
  `/${'a/'.repeat(500)}`,
  `/hotels/${'9'.repeat(501)}`,
  `/hotels/${'9'.repeat(10_000)}`,
];
const queries = [
  ...split('children=100000000 children=1000000&childAge=1e9-x-99 adults=999999999 rooms=1e400 adults=-1&rooms=0 '),
  ...split('checkin=1970-01-01 checkin=9999-12-31 checkout=0000-00-00 checkin=2026-02-31&checkout=1 token=secret'),
  ...split(
    'lat=Infinity&lng=1e9 __proto__=1&constructor=2 destination=<script>alert(1)</script> &#x110000; &#0; % %00',
  ),
  'CID=%0d%0aSet-Cookie:a',
  `childAge=${'9-'.repeat(1000)}`,
  '?&amp;'.repeat(200),
  '&'.repeat(10_000),
];

/** Every tenth begins well, so that what follows is tried too. */
function makeLink(): string {
  const good = pick([
    'https://click.mail.zandoro.example',
    'https://www.zandoro.example',
    ...Array<string>(18).fill(''),
  ]);
  // One draw from each list, in the order in which the parts stand in an address.
  const start = good || [schemes, slashes, users, hosts, ports].map(pick).join('');
  return `${start}${pick(paths)}?${pick(queries)}&${pick(queries)}`;
}

/**
 * The dot before the domain matters: elsewherezandoro.example ends in the company's name but is
 * not within it.
 */
const isWithin = (host: string, domains: readonly string[]) =>
  domains.some((domain) => host === domain || host.endsWith(`.${domain}`));

const company = ['zandoro.example'];
const partners = bundledConfig.deeplinkWhiteList.map(({ pattern }) => pattern);
const screens = bundledConfig.screenMappings.map(({ screen }) => screen);

const isCount = (value: unknown, from: number, to: number) =>
  value === undefined || (Number.isInteger(value) && Number(value) >= from && Number(value) <= to);

const isOdd = (value: unknown) => String(value).length > 500 || (typeof value === 'number' && !Number.isFinite(value));

function findHarmInParams({ children, childAge, adults, rooms, ...params }: LinkParams = {}): string | undefined {
  // Dates that were not given count as today and tomorrow, so a lone check-in or check-out is
  // checked against the other default.
  const [checkIn, checkOut] = [params.checkInDate ?? '05/04/2026', params.checkOutDate ?? '05/05/2026'].map((date) =>
    DateUtils.normalizeDateFormat(String(date)),
  );
  if (!isCount(children, 0, 8) || !isCount(adults, 1, 4) || !isCount(rooms, 1, 9)) return 'party';
  // Without children both sides are undefined and agree. With children=0 the list has to exist and
  // be empty.
  if ((childAge as number[] | undefined)?.length !== children) return 'ages';
  // Dates with the year first sort as text. The condition is negated as a whole because comparing
  // with undefined gives false, so a date that could not be normalized is reported too.
  if (!(checkIn! >= '2026-05-04' && checkOut! > checkIn!)) return 'dates';
  return Object.values(params).some(isOdd) ? 'value' : undefined;
}

/** Reads the address as a browser would. */
function findHarmInDestination({ canonicalUrl, rawUrl, resolvedDestination }: DeepLinkContext): string | undefined {
  // A link without a destination opens nothing and is treated like home.
  const { type, screen = '' } = resolvedDestination ?? { type: 'home' };
  if (type === 'home') return undefined;
  const { protocol, hostname, username, password } = new BrowserUrl(canonicalUrl ?? rawUrl);
  const isWeb = ['https:', 'http:'].includes(protocol);
  if (username || password) return 'user name';
  if (type === 'external') return isWeb || ['tel:', 'sms:', 'mailto:'].includes(protocol) ? undefined : 'scheme';
  // A native screen may come only from a company host, while the web view may also show the
  // partners of the white list.
  if (!isWeb || !isWithin(hostname, type === 'native' ? company : [...company, ...partners])) return `foreign ${type}`;
  return type === 'webview' || screens.includes(screen) ? undefined : 'unknown screen';
}

/** Without them these screens would be blank. */
const needed = new Map([
  ['PropertyOverview', 'hotelId'],
  ['Rooms', 'propertyId'],
  ['Confirmation', 'confirmationId'],
  ['DealsOffersDetailsScreen', 'dealId'],
]);

async function findHarm(link: string): Promise<string | undefined> {
  const context = await runDeepLinkPipeline(link, true);
  // The word occurs in the token parameter and as a password in the address, so this catches
  // either one in the stored state.
  if (JSON.stringify(store.getState().deeplink).includes('secret')) return 'secret kept';
  const name = needed.get(context.resolvedDestination?.screen ?? '');
  if (name && !context.validatedParams?.[name]) return `no ${name}`;
  return findHarmInParams(context.validatedParams) ?? findHarmInDestination(context);
}

/**
 * Applies to the addresses requested while following redirects: https only, no user name, no bare
 * IP address and no local name.
 */
const isUnsafe = ({ protocol, hostname, username }: BrowserUrl) =>
  protocol !== 'https:' || username || /^(?:[\d.]+|\[.*|localhost|metadata|.*\.lan)$/.test(hostname);

test('thousands of hostile links do no harm', async () => {
  jest.useFakeTimers({
    now: new Date('2026-05-04T12:00:00'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
  store.dispatch(setApiClientsReady(true));
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  answerRequests({});
  // Three of four answers redirect, to nowhere, to another odd link or to the start page, so that
  // later hops are tried as well as the first.
  mockAsk.mockImplementation(async () => ({
    status: pick([200, 302, 302, 302]),
    location: pick([null, makeLink(), '/']),
  }));

  const harm: string[] = [];
  for (let count = 0; count < LINKS; count += 1) {
    const link = makeLink();
    // An exception counts as harm, whether it comes from the pipeline or from an address that Node
    // cannot read. The loop goes on, so one run lists all findings.
    const found = await findHarm(link).catch((failure: unknown) => `failed: ${String(failure)}`);
    if (found) harm.push(`${found}: ${link.slice(0, 200)}`);
  }

  expect(harm).toEqual([]);
  const asked = mockAsk.mock.calls.map(([address]) => new BrowserUrl(address as string));
  // Without enough requests the next check would pass on an empty list and prove nothing.
  expect(asked.length).toBeGreaterThan(50);
  expect(asked.filter(isUnsafe)).toEqual([]);
});
