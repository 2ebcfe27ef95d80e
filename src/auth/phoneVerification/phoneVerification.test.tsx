import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { openAuthPage } from '@/platform/authSession/authPage';
import type { AuthPageResult } from '@/platform/authSession/types';
import { queryClient } from '@/store/queryClient';

import { connectToCompany } from '../../../jest/connectToCompany';
import { makeToken, makeTokens, storeSession } from '../testing/tokens';
import { useFetchMFAToken } from './useFetchMFAToken';
import { usePhoneVerification } from './usePhoneVerification';

jest.mock('@/platform/authSession/authPage', () => ({
  ...jest.requireActual<object>('@/platform/authSession/authPage'),
  openAuthPage: jest.fn(),
}));

connectToCompany();

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
afterAll(() => queryClient.clear());

const phone = { phoneNumber: '+12125550100', memberIdentifier: '1', oktaIdentifier: 'id|1', typeCode: 'Mobile' };

test('a wrong code can be corrected without a new message', async () => {
  const { result } = await renderHookAsync(() => usePhoneVerification(), { wrapper });
  const enter = (bindingCode: string) => act(() => result.current.validateOtp({ ...phone, bindingCode }));

  await enter('123456');
  expect(result.current).toMatchObject({
    step: 'error',
    error: 'Missing verification context. Please resend the code.',
  });
  await act(() => result.current.sendVerification(phone.phoneNumber, 'sms', 'mfa-token'));
  expect(result.current).toMatchObject({ step: 'awaiting_otp', error: null });
  await enter('111111'); // the service refuses it with a success status
  expect(result.current).toMatchObject({ step: 'error', error: 'This code is not right. Please try again.' });
  await enter('123456');
  expect(result.current).toMatchObject({ step: 'success', error: null });
});

const own = makeToken({ sub: 'id-7001' });
const foreign = makeToken({ sub: 'id-7002' });

test.each<[AuthPageResult['type'], string, string | undefined, string | null, boolean]>([
  ['returned', 'code=1', 'mfa-token', 'mfa-token', false],
  ['returned', 'code=1', own, own, false],
  ['returned', 'code=1', foreign, null, true],
  ['returned', 'code=1', undefined, null, true],
  ['returned', 'error=access_denied&error_description=No', undefined, null, false],
  ['returned', 'error=server_error', undefined, null, true],
  ['closed', '', undefined, null, false],
  ['blocked', '', undefined, null, true],
])('the identity page that is %s with "%s" and brings %s gives the token %s; a failure: %s', async (...row) => {
  const [type, answer, brought, token, hasFailed] = row;
  storeSession(makeTokens('7001'));
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ access_token: brought }));
  jest.mocked(openAuthPage).mockImplementation(async (makeAddress, returnAddress) => {
    const { searchParams } = new URL(await makeAddress());
    expect(searchParams.get('scope')).toBe('enroll');
    expect(searchParams.get('audience')).toBe('https://zandoro-sb.identity.example/mfa/');
    const address = `${returnAddress}?${answer}&state=${searchParams.get('state')}`;
    return type === 'returned' ? { type, address } : { type };
  });
  const onFailure = jest.fn();
  expect(await useFetchMFAToken().fetchMFAToken(onFailure)).toBe(token);
  expect(onFailure).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
});
