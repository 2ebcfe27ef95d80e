import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { makeTokens, storeSession } from '@/auth/testing/tokens';
import { clearAuth } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { useIdentitySync } from './useIdentitySync';
import { useMarketingCloudPush } from './useMarketingCloudPush';

/** What the services know: whose events these are, whose contact, and by which token the device is reached. */
const mockKnown = { MemberId: ['left-over'], ProspectsId: ['prospect'], contact: '', token: 'old' as string | null };
type MockNamespace = 'MemberId' | 'ProspectsId';
const mockPush = { isAllowed: true, hasNetwork: true, onToken: (_token: string) => undefined as void };
const mockApp = { onState: (_state: string) => undefined as void };
const mockConsent = jest.fn();

jest.mock('@/analytics/adobeSDK', () => ({
  waitForAdobeSDKInitialization: async () => true,
  updateAdobePushConsent: async () => mockConsent(),
}));
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: {
    getIdentities: async (namespace: MockNamespace) => [...mockKnown[namespace]],
    addIdentity: async (namespace: MockNamespace, id: string) => void mockKnown[namespace].push(id),
    removeIdentity: async (namespace: MockNamespace, id: string) => {
      mockKnown[namespace] = mockKnown[namespace].filter((known) => known !== id);
    },
    setPushIdentifier: async (token: string | null) => {
      if (!mockPush.hasNetwork) throw new Error('offline');
      mockKnown.token = token;
    },
  },
}));
jest.mock('@/platform/pushMarketing/pushMarketing', () => ({
  pushMarketing: {
    enablePush: async () => undefined,
    setContactKey: async (contact: string) => void (mockKnown.contact = contact),
  },
}));
jest.mock('@/platform/push/getIsPushAllowed', () => ({ getIsPushAllowed: async () => mockPush.isAllowed }));
jest.mock('@/platform/push/push', () => ({
  requestPushPermission: async () => false,
  getPushToken: async () => 'token',
  subscribeToPushToken: (onToken: typeof mockPush.onToken) => {
    mockPush.onToken = onToken;
    return () => undefined;
  },
}));
jest.mock('@/platform/appState/appState', () => ({
  ...jest.requireActual<object>('@/platform/appState/appState'),
  subscribeToAppState: (onState: typeof mockApp.onState) => {
    mockApp.onState = onState;
    return () => undefined;
  },
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const signIn = (memberNumber: string) => act(async () => void storeSession(makeTokens(memberNumber)));
const signOut = () => act(async () => void store.dispatch(clearAuth()));

test('the services follow who is signed in', async () => {
  await renderHookAsync(
    () => {
      useIdentitySync();
      useMarketingCloudPush();
    },
    { wrapper },
  );
  expect(mockKnown).toEqual({ MemberId: [], ProspectsId: [], contact: '', token: null });

  await signIn('111');
  expect(mockKnown).toMatchObject({ MemberId: ['111'], contact: '111', token: 'token' });
  expect(mockConsent).toHaveBeenCalledTimes(1);

  await signIn('222');
  expect(mockKnown).toMatchObject({ MemberId: ['222'], contact: '222', token: 'token' });
  await act(async () => mockPush.onToken('token-2'));
  expect(mockKnown.token).toBe('token-2');

  await signOut();
  expect(mockKnown).toMatchObject({ MemberId: [], token: null });
  await act(async () => mockPush.onToken('token-3'));
  expect(mockKnown.token).toBeNull();

  await signIn('222');
  mockPush.hasNetwork = false;
  await signOut();
  mockPush.hasNetwork = true;
  mockConsent.mockClear();
  await act(async () => mockApp.onState('background'));
  await act(async () => mockApp.onState('active'));
  expect(mockConsent).toHaveBeenCalledTimes(1);
  expect(mockKnown.token).toBeNull(); // else the last member's pushes would go on

  mockPush.isAllowed = false;
  await signIn('111');
  expect(mockKnown).toMatchObject({ MemberId: ['111'], token: null });
});
