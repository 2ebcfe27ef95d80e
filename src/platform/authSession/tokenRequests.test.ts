import { Platform } from 'react-native';

import { refresh } from './tokenRequests';

const provider = { domain: 'login.zandoro.example', clientId: 'app', address: 'https://login.zandoro.example' };

test.each([
  ['android', 'close'],
  ['ios', null],
] as const)('on %s a token request asks for the connection "%s"', async (system, connection) => {
  jest.replaceProperty(Platform, 'OS', system);
  const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ access_token: 'new' }));
  await refresh(provider, { refreshToken: 'old', scope: '', audience: '' });
  expect(new Headers(ask.mock.lastCall?.[1]?.headers).get('Connection')).toBe(connection);
});
