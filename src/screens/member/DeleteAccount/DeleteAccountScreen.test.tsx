import { StackActions } from '@react-navigation/native';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult, MemberWriteResponse } from '@/services/member/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../jest/makeTrouble';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { DeleteAccountIds } from './DeleteAccountIds';
import { DeleteAccountScreen } from './DeleteAccountScreen';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
const send = jest.spyOn(loyaltyService, 'deleteAccount');

const open = () => renderScreen(DeleteAccountScreen, Screens.Profile, undefined, [Screens.Tabs, Screens.Enrollment]);
const type = async (label: RegExp, text: string) =>
  fireEventAsync.changeText(await screen.findByLabelText(label), text);
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const findSent = (block: string) =>
  sendEvent.mock.calls.flatMap(([data]) => (data[block] ?? []) as Record<string, unknown>[]);
const readMessages = async () => {
  const answer = await company.request('/mock/messages');
  return ((await answer.json()) as { messages: { from: string; body: string }[] }).messages;
};
const answerAlert = (text: string) =>
  act(async () => {
    const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    buttons?.find((button) => button.text === text)?.onPress?.();
  });

beforeEach(async () => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
  await company.request('/mock/reset', { method: 'POST' });
});
afterEach(async () => {
  await cleanupAsync();
  await logout();
});

test('who signs in on the page finds the form there', async () => {
  await open();
  expect(screen.getByText(/You will need to/)).toBeTruthy();
  await signInAs(company, 'greta@guests.example');
  await screen.findByDisplayValue('12 Orchard Road');
  expect(screen.getByText('Greta Oduya')).toBeTruthy();
});

test('a profile that is renewed takes nothing of what was typed, and each edited field is reported once', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await type(/^City/, 'Tamp');
  await type(/^City/, 'Tampa');
  await type(/^In a few words/, 'I moved.');
  await waitFor(() => expect(findSent('formFill')).toHaveLength(3));
  expect(findSent('formFill')).toEqual([
    { formStart: true, formName: 'Delete Account' },
    { formField: 'City', formName: 'Delete Account' },
    { formField: 'Reason', formName: 'Delete Account' },
  ]);

  await act(async () =>
    queryClient.setQueriesData<MemberProfileResult>(
      { queryKey: [QueryKeys.GET_MEMBER_PROFILE] },
      (profile) => profile && { ...profile, emails: [{ email: 'new@guests.example' }] },
    ),
  );
  await screen.findByText('new@guests.example');
  expect(screen.getByDisplayValue('Tampa')).toBeTruthy();
  expect(screen.getByDisplayValue('I moved.')).toBeTruthy();
  expect(findSent('formFill')).toHaveLength(3);
});

test('the next member finds nothing of what the last one has typed, though nothing was drawn between them', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await type(/^City/, 'Tampa');
  await signInAs(company, 'pavel@guests.example');
  await screen.findByText('Pavel Moreno');
  expect(screen.queryByDisplayValue('Tampa')).toBeNull();
});

test('whoever sends the request stays to read that it has arrived', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await act(async () => rootNavigationRef.dispatch(StackActions.push(Screens.Profile)));
  let answer!: (value: MemberWriteResponse) => void;
  send.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await fireEventAsync.press((await screen.findAllByTestId(DeleteAccountIds.requestButton)).at(-1)!);
  await act(async () => rootNavigationRef.goBack());
  expect(rootNavigationRef.getRootState()?.routes).toHaveLength(2);
  await act(async () => answer({}));
  await screen.findByText('Your Request Has Been Submitted');
});

test('a request without an answer may have arrived, and is not sent again by the next member', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByDisplayValue('12 Orchard Road');
  const page = { kind: 'httpError', status: 200, body: '<html>We are working on it</html>', times: 1 } as const;
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/sendMessage', ...page });
  await press(DeleteAccountIds.requestButton);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toContain('Your request may have arrived.');
  await act(async () => logout());
  await signInAs(company, 'pavel@guests.example');
  await answerAlert('Retry');
  expect(send).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a request that is refused has failed; tried again, it arrives as the form then is, once', async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await type(/^In a few words/, 'I moved.');
  send.mockResolvedValueOnce({ Status: 'Error', ErrorMessage: 'Not now' });
  await press(DeleteAccountIds.requestButton);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Request Failed');
  expect(screen.queryByTestId(DeleteAccountIds.confirmation)).toBeNull();

  await type(/^In a few words/, 'I moved.\nFar away.');
  await answerAlert('Retry');
  await screen.findByText('Your Request Has Been Submitted');
  const messages = await readMessages();
  expect(messages).toHaveLength(1);
  expect(messages[0]?.body).toMatch(/^Greta Oduya\n\nAddress:\n12 Orchard Road[^]*\nI moved.\nFar away.$/);
  expect(findSent('formSubmit')).toEqual([
    { formName: 'Delete Account' },
    { formName: 'Delete Account', error: 'Not now' },
    { formName: 'Delete Account' },
  ]);

  await act(async () => logout());
  expect(screen.getByText('Your Request Has Been Submitted')).toBeTruthy();
  await signInAs(company, 'pavel@guests.example');
  expect(await screen.findByText('Pavel Moreno')).toBeOnTheScreen();
});
