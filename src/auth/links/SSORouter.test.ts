import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { createSSORouter } from './SSORouter';
import type { LinkMetadata } from './types';

jest.mock('@/platform/settings/secrets', () => ({
  secrets: {
    ...jest.requireActual<{ secrets: object }>('@/platform/settings/secrets').secrets,
    helpCentre: { test: 'secret' },
  },
}));
jest.mock('@/platform/settings/settings', () => {
  const { settings } =
    jest.requireActual<typeof import('@/platform/settings/settings')>('@/platform/settings/settings');
  settings.helpCentre.test.clientId = 'client';
  return { settings };
});

const help = { partnerId: 'SALESFORCE_HELP' };
const bundles = { partnerId: 'GLACIVA' };
const points = { partnerId: 'LEDRA' };
const withPage = (unauthUrl: string) => ({ ...points, unauthUrl });

const site = 'https://www.zandoro.example/deals';
const testSite = 'https://rqa.zandoro.example/deals';
const loyalty = 'https://zandororewards.example/points';
const card = 'https://apply.plenorcard.example/';
const pointsShop = 'https://points.zandoro.pointspurchase.example/buy';
const stranger = 'https://museum.example/';

/** Everything that becomes of links: environment, link, what the caller knows, then for a member and for a guest. */
const cases: [string, string, LinkMetadata, string, string][] = [
  // The company's pages know the member, but only those of the same tier
  ['prod', site, {}, 'member cookies', 'web view, forgets'],
  ['prod', loyalty, {}, 'member cookies', 'web view, forgets'],
  ['prod1', 'https://prod1.zandoro.example/', {}, 'member cookies', 'web view, forgets'],
  ['prod', testSite, {}, 'web view, forgets', 'web view, forgets'],
  ['stage', site, {}, 'web view, forgets', 'web view, forgets'],
  ['rqa', testSite, {}, 'member cookies', 'web view, forgets'],
  // Known sites open in the app, all others in the browser
  ['prod', card, {}, 'web view', 'web view'],
  ['prod', stranger, {}, 'browser', 'browser'],
  ['prod', 'https://notzandoro.example/', {}, 'browser', 'browser'],
  ['prod', 'https://www.zandoro.example./', {}, 'browser', 'browser'],
  ['prod', site, { partnerId: '' }, 'member cookies', 'web view, forgets'],
  // The help centre; production has no secret here
  ['rqa', 'https://help.example/', help, 'one-time code', 'web view'],
  ['prod', 'https://help.example/', help, 'web view', 'web view'],
  // Partners get tokens on known hosts only
  ['prod', stranger, bundles, 'tokens to https://www.zandoro.example/travel-packages/sso/zandoro/fpost', 'sign in'],
  ['prod', pointsShop, points, `tokens to ${pointsShop}`, 'sign in'],
  ['prod', stranger, points, 'browser', 'sign in'],
  ['prod', pointsShop, withPage(card), `tokens to ${pointsShop}`, 'web view'],
  ['prod', pointsShop, withPage(site), `tokens to ${pointsShop}`, 'web view, forgets'],
  [
    'prod',
    pointsShop,
    withPage('http://points.example/'),
    `tokens to ${pointsShop}`,
    'Non-HTTPS protocol in partner unauthUrl: http:',
  ],
  ['prod', site, { partnerId: 'NOBODY' }, 'No config for partner: NOBODY', 'No config for partner: NOBODY'],
  // Refused for everybody
  ...(
    [
      ['rewards/terms', 'Unparseable URL (input)'],
      // Browsers fold these letters: one leads into the local network, the other to elsewhere.example
      ['https://router.ⓛan/', 'Unparseable URL (input)'],
      ['https://router.%E2%93%9Ban/', 'Unparseable URL (input)'],
      ['https://elsewhere.example／.zandoro.example/', 'Unparseable URL (input)'],
      ['http://www.zandoro.example/', 'Non-HTTPS protocol in input: http:'],
      ['javascript:alert(1)', 'Non-HTTPS protocol in input: javascript:'],
      ['https://127.1/', 'IP literal not allowed in input: 127.0.0.1'],
      ['https://0x7f000001/', 'IP literal not allowed in input: 127.0.0.1'],
      ['https://[::1]/', 'IP literal not allowed in input: [::1]'],
      ['https://LOCALHOST./', 'Blocked host not allowed in input: localhost.'],
      ['https://printer.corp/', 'Blocked host not allowed in input: printer.corp'],
    ] as const
  ).map(([link, problem]): [string, string, LinkMetadata, string, string] => ['prod', link, {}, problem, problem]),
  // The local company may answer without encryption, in its own environment
  ['local', 'http://10.0.2.2:8080/page', {}, 'web view', 'web view'],
  [
    'local',
    'http://10.0.2.2:9090/page',
    {},
    'Non-HTTPS protocol in input: http:',
    'Non-HTTPS protocol in input: http:',
  ],
  ['prod', 'http://10.0.2.2:8080/page', {}, 'Non-HTTPS protocol in input: http:', 'Non-HTTPS protocol in input: http:'],
  ['local', stranger, bundles, 'tokens to http://10.0.2.2:8080/travel-packages/sso/zandoro/fpost', 'sign in'],
];

async function describeLink(link: string, metadata: LinkMetadata, isSignedIn: boolean): Promise<string> {
  try {
    const action = await createSSORouter({ isAuthenticated: async () => isSignedIn }).resolve(link, metadata);
    switch (action.type) {
      case 'webview':
        return action.managedCookieCleanupUrl ? 'web view, forgets' : 'web view';
      case 'start-partner-sso':
        return `tokens to ${action.authUrl}`;
      default:
        return {
          browser: 'browser',
          'open-zandoro-owned': 'member cookies',
          'start-otc-sso': 'one-time code',
          'require-login': 'sign in',
        }[action.type];
    }
  } catch (failure) {
    return (failure as Error).message;
  }
}

test.each(cases)('in %s, %s %j: %s; for a guest: %s', async (environment, link, metadata, forMember, forGuest) => {
  store.dispatch(setEnvironment(environment));
  expect(await describeLink(link, metadata, true)).toBe(forMember);
  expect(await describeLink(link, metadata, false)).toBe(forGuest);
});

test('a name and password in a link stay behind', async () => {
  const router = createSSORouter({ isAuthenticated: async () => false });
  const action = await router.resolve('https://anna:secret@museum.example/tickets?day=1');
  expect(action).toEqual({ type: 'browser', url: 'https://museum.example/tickets?day=1' });
});
