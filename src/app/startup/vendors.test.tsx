import { screen, waitFor } from '@testing-library/react-native';

import { closeApp, renderApp } from '../../../jest/renderApp';

/** Which vendor was called, in this order. Some of them fail, at once or later; the others never answer. */
const mockCalls: string[] = [];

const mockHang = (name: string) => {
  mockCalls.push(name);
  return new Promise<never>(() => undefined);
};
const mockThrow = (name: string): never => {
  mockCalls.push(name);
  throw new Error(`${name} is broken`);
};

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: {
    start: () => mockHang('experience platform'),
    getIdentities: () => mockThrow('identities'),
    sendEvent: async () => Promise.reject(new Error('offline')),
  },
}));
jest.mock('@/platform/push/getIsPushAllowed', () => ({ getIsPushAllowed: () => mockHang('push permission') }));
jest.mock('@/platform/pushMarketing/pushMarketing', () => ({ pushMarketing: {} }));
jest.mock('@/platform/feedback/feedback', () => ({ feedback: { start: () => mockThrow('feedback') } }));
jest.mock('@/platform/advertising/advertising', () => ({
  advertising: { start: async () => mockThrow('advertising') },
}));
jest.mock('@/platform/settings/settings', () => {
  const { settings } =
    jest.requireActual<typeof import('@/platform/settings/settings')>('@/platform/settings/settings');
  return { settings: { ...settings, advertising: { partnerId: 'partner', placementId: '' } } };
});
jest.mock('@/platform/sessionReplay/sessionReplay', () => ({
  sessionReplay: {
    start: () => void mockCalls.push('session replay'),
    subscribeToSession: () => () => undefined,
    namePage: () => undefined,
  },
}));

test('the vendors start once, in their order, and the tabs open whatever becomes of them', async () => {
  for (const level of ['info', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  await renderApp();
  expect(await screen.findByRole('button', { name: /^Explore, tab/ })).toBeOnTheScreen();
  await waitFor(() => expect(mockCalls).toContain('advertising'));
  expect(mockCalls).toEqual([
    'experience platform',
    'identities',
    'push permission',
    'feedback',
    'session replay',
    'advertising', // waits for the company's configuration
  ]);

  await closeApp();
  mockCalls.length = 0;
  await renderApp();
  expect(await screen.findByRole('button', { name: /^Explore, tab/ })).toBeOnTheScreen();
  expect(mockCalls).toEqual(['identities', 'session replay']);
});
