import { fetch } from 'expo/fetch';
import { Platform } from 'react-native';

import { refresh } from '../authSession/tokenRequests';
import { askWithoutFollowing } from '../redirects/askWithoutFollowing';

// As it is while the guest is in another app: Android runs no timers then, by which the global `fetch` hands answers over.
jest.mock('expo/fetch', () => ({ fetch: jest.fn(async () => Response.json({ access_token: 'new' })) }));
const ask = jest.mocked(fetch);
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));

const provider = { domain: 'login.zandoro.example', clientId: 'app', address: 'https://login.zandoro.example' };
const requests = {
  'new tokens': () => refresh(provider, { refreshToken: 'old', scope: '', audience: '' }),
  'the page behind a link': () => askWithoutFollowing('https://click.zandoro.example', new AbortController().signal),
};

test.each([
  ['android', 'new tokens', 'close'],
  ['android', 'the page behind a link', 'close'],
  ['ios', 'new tokens', null],
  ['ios', 'the page behind a link', null],
] as const)('on %s the request for %s asks for the connection "%s"', async (system, request, connection) => {
  jest.replaceProperty(Platform, 'OS', system);
  await requests[request]();
  expect(new Headers(ask.mock.lastCall?.[1]?.headers).get('Connection')).toBe(connection);
});
