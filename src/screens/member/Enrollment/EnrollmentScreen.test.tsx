import { act, fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { MemberEnrollRequest } from '@/services/enrollment/types';
import { enrollMemberEndpoint } from '@/services/enrollment/enrollMember';
import { enrollmentService } from '@/services/enrollmentService';
import { queryClient } from '@/store/queryClient';
import { clearToast } from '@/store/slices/toastSlice';
import { setSessionParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../jest/makeTrouble';
import { renderScreen } from '../../../../jest/renderScreen';
import { EnrollmentIds } from './EnrollmentIds';
import { EnrollmentScreen } from './EnrollmentScreen';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
queryClient.setDefaultOptions({ ...queryClient.getDefaultOptions(), queries: { retry: false } });
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
const enroll = jest.spyOn(enrollmentService, 'memberEnroll');
const getPolicies = jest.spyOn(enrollmentService, 'getPolicies');

const open = (params?: object) =>
  renderScreen(EnrollmentScreen, Screens.Enrollment, params, [Screens.MfaWebView, Screens.Tabs]);

const type = async (label: string, text: string) => {
  const field = screen.getByLabelText(new RegExp(`^${label}(, Required)? Input$`));
  await fireEventAsync.changeText(field, text);
  await fireEventAsync(field, 'blur');
};
const chooseCountry = async (name: string) => {
  await fireEventAsync.press(screen.getByTestId(EnrollmentIds.countryDropdown));
  await fireEventAsync.changeText(screen.getByPlaceholderText('Search'), name);
  await fireEventAsync.press(screen.getByText(name));
};
const press = async (role: 'button' | 'checkbox' | 'radio', name: RegExp | string) =>
  fireEventAsync.press(await screen.findByRole(role, { name }));
const getJoin = () => screen.getByRole('button', { name: 'Join Now' });
const canJoin = () => getJoin().props.accessibilityState?.disabled !== true;
const join = async () => {
  await waitFor(() => expect(canJoin()).toBe(true));
  await press('button', 'Join Now');
};

async function fillForm() {
  await type('First Name', 'Ida');
  await type('Last Name', 'Moss');
  await chooseCountry('United States');
  await type('Zip/Postal Code', '32801');
  await type('Phone Number', '4075550142');
  await type('Email', 'ida@guests.example');
  await type('Password', 'Orchard7');
  await type('Confirm Password', 'Orchard7');
}
const terms = /^Programme terms/;
const readAlert = () => {
  const [title, message] = jest.mocked(showAlert).mock.lastCall ?? [];
  return `${title}: ${message}`;
};
const getPreferences = (request?: MemberEnrollRequest) =>
  Object.fromEntries((request?.preferences ?? []).map((row) => [row.preferenceRuleDetailCode, row.value]));
const readToast = () => store.getState().toast.toast?.message;

beforeEach(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
  queryClient.clear();
  store.dispatch(clearToast());
  await company.request('/mock/reset', { method: 'POST' });
});
afterAll(() => queryClient.clear());

test('a guest joins, agrees to nothing but what was ticked, and goes on to prove the telephone number', async () => {
  store.dispatch(setSessionParams({ enrollmentSource: 'LINK', siteId: 4711 }));
  await open({ enrollmentSource: 'OFFER', promotionTrackingCode: 'SPRING' });
  await fillForm();
  await press('checkbox', /^Brand offers/);
  await waitFor(() => expect(getJoin().props.accessibilityHint).toBe('Programme terms (Required)'));
  expect(canJoin()).toBe(false);
  await press('checkbox', terms);
  await join();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.MfaWebView));
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({
    verificationMethod: 'text-message',
    phoneLast4: '0142',
  });
  const request = enroll.mock.lastCall?.[1];
  expect(request).toMatchObject({
    enrollmentSourceCode: 'OFFER',
    enrollmentDeviceTypeCode: 'Web',
    enrollmentLocation: '4711',
    enrollmentCode: 'SPRING',
  });
  expect(getPreferences(request)).toMatchObject({
    CP_ZR_MARKETING: 'false',
    CP_3RD_PARTY_MARKETING: 'true',
    CP_ZR_SMS: 'false',
  });
  expect(queryClient.getMutationCache().getAll()).toEqual([]);
});

test('who leaves the page with the code may try again, and is sent to it without joining twice', async () => {
  await open();
  await fillForm();
  await press('checkbox', terms);
  await join();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.MfaWebView));
  const first = rootNavigationRef.getCurrentRoute()?.params;
  await act(async () => rootNavigationRef.goBack());
  await press('radio', /Phone Call/);
  await join();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.MfaWebView));
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({ ...first, verificationMethod: 'phone-call' });

  await act(async () => rootNavigationRef.goBack());
  await type('Phone Number', '4075550143');
  await join();
  await waitFor(() =>
    expect(readAlert()).toMatch(/^You're a Member Now: Your account has the details from your first/),
  );
  expect(enroll).toHaveBeenCalledTimes(1);

  await type('Email', 'ida.moss@guests.example');
  await join();
  await waitFor(() => expect(enroll).toHaveBeenCalledTimes(2)); // nothing reached the mistyped address
});

test('consents without an id are ticked one by one, and each tick is for the terms as they were read', async () => {
  const items = [{ name: { html: 'Programme terms' }, makeItRequired: true }, { name: { html: 'Text messages' } }];
  getPolicies.mockResolvedValueOnce({ data: { legalCopy: { items } } });
  await open();
  await fillForm();
  await press('checkbox', terms);
  await waitFor(() => expect(canJoin()).toBe(true));
  expect(screen.getByRole('checkbox', { name: /^Text messages/, selected: false })).toBeOnTheScreen();

  const changed = { ...items[0], description: { html: 'Points end after a month.' } };
  getPolicies.mockResolvedValueOnce({ data: { legalCopy: { items: [changed] } } });
  await act(() => queryClient.refetchQueries({ queryKey: ['GET_POLICIES'] }));
  expect(await screen.findByRole('checkbox', { name: terms, selected: false })).toBeOnTheScreen();
});

test('nobody joins before the legal texts have come', async () => {
  getPolicies.mockRejectedValueOnce(new Error('Network Error'));
  await open();
  await fillForm();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(canJoin()).toBe(false);
  await fireEventAsync.press(retry);
  await press('checkbox', terms);
  await waitFor(() => expect(canJoin()).toBe(true));
});

test('a message comes when its field is left, and goes as soon as the field is right', async () => {
  await open();
  const message = 'The email address you entered is not valid. Please try again.';
  await type('Email', 'ida@guests');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  const email = screen.getByLabelText('Email, Required Input');
  await fireEventAsync.changeText(email, 'ida@guests.');
  expect(screen.getByText(message)).toBeOnTheScreen();
  await fireEventAsync.changeText(email, 'ida@guests.example');
  await waitFor(() => expect(screen.queryByText(message)).not.toBeOnTheScreen());
});

test('another country asks anew where the guest lives and what the guest agrees to', async () => {
  await open();
  await fillForm();
  await press('checkbox', terms);
  await waitFor(() => expect(canJoin()).toBe(true));
  await chooseCountry('France');
  expect(await screen.findByRole('checkbox', { name: terms, selected: false })).toBeOnTheScreen();
  await type('City', 'Lyon');
  await chooseCountry('United States');
  expect(await screen.findByRole('checkbox', { name: terms, selected: false })).toBeOnTheScreen();
  expect(screen.getByText('Zip/Postal code is required.')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Ida')).toBeOnTheScreen();
});

test.each<[object, string]>([
  [{ Status: 'Error', ErrorMessage: 'This email address is already in use.' }, 'This email address is already in use.'],
  [{ success: false, message: 'Not today.' }, 'Not today.'],
  [{ success: false }, 'An unknown error has occurred'],
  [{}, 'An unknown error has occurred'],
])('the answer %j is told as a refusal, and the form can be sent again', async (answer, message) => {
  enroll.mockResolvedValueOnce(answer);
  await open();
  await fillForm();
  await press('checkbox', terms);
  await join();
  await waitFor(() => expect(readToast()).toBe(message));
  await join();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.MfaWebView));
  expect(readToast()).toBeUndefined();
});

test('who has joined without being told is asked to sign in, not refused the own address', async () => {
  await makeTrouble(company, { path: enrollMemberEndpoint, kind: 'lost', times: 1 });
  await open();
  await fillForm();
  await press('checkbox', terms);
  await join();
  await waitFor(() => expect(readToast()).toBe('An unknown error has occurred'));
  store.dispatch(clearToast());
  await makeTrouble(company, { path: enrollMemberEndpoint, kind: 'httpError', status: 429, times: 1 });
  await join(); // a try that is turned away changes nothing of that
  await waitFor(() => expect(readToast()).toBe('An unknown error has occurred'));
  await join();
  await waitFor(() => expect(readAlert()).toMatch(/^You're a Member Now: Sign in with your email address/));
  expect(readToast()).toBeUndefined();
  // The service may have had another reason: who insists reads it.
  await join();
  await waitFor(() => expect(readToast()).toBe('This email address is already in use.'));
});

test('a try that is turned away says nothing of the lost one before it: there is no account yet', async () => {
  await open();
  await fillForm();
  await press('checkbox', terms);
  for (const status of [504, 429]) {
    store.dispatch(clearToast());
    /* oxlint-disable no-await-in-loop */
    await makeTrouble(company, { path: enrollMemberEndpoint, kind: 'httpError', status, times: 1 });
    await join();
    await waitFor(() => expect(readToast()).toBe('An unknown error has occurred'));
    /* oxlint-enable no-await-in-loop */
  }
  expect(showAlert).not.toHaveBeenCalled();
  await join();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.MfaWebView));
});

test('until the answer has come the guest can neither join twice nor leave', async () => {
  let answer: ((body: object) => void) | undefined;
  enroll.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await open();
  await fillForm();
  await press('checkbox', terms);
  await waitFor(() => expect(canJoin()).toBe(true));
  const button = getJoin();
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(enroll).toHaveBeenCalledTimes(1));
  await press('button', 'Back Button');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Enrollment);

  await act(async () => answer?.({ success: true, accountNumber: '1' }));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe("You're a Member Now");
  expect(enroll).toHaveBeenCalledTimes(1);
});

test('the way from the splash leads back to the home page', async () => {
  await open({ fromSplash: true });
  await press('button', 'Back Button');
  await waitFor(() =>
    expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
      name: Screens.Tabs,
      params: { screen: Screens.Explore },
    }),
  );
});

test('reports begin with the start of the form and name each field once, never what it holds', async () => {
  await open();
  await type('First Name', 'Ida');
  await type('First Name', 'Ada');
  await press('checkbox', 'Add Street Address?');
  await type('Password', 'Orchard7');
  await type('Confirm Password', 'Orchard8');
  await waitFor(() => expect(JSON.stringify(sendEvent.mock.calls)).toContain('Passwords Do Not Match'));
  const told = JSON.stringify(sendEvent.mock.calls);
  const places = ['formStart', 'First Name', 'addAddress', '"Password"', '"Confirm Password"'].map((word) =>
    told.indexOf(word),
  );
  expect(places).toEqual([...places].sort((one, other) => one - other));
  expect(places).not.toContain(-1);
  expect(told.split('First Name')).toHaveLength(2);
  expect(told).not.toMatch(/Orchard|Ida|Ada/);
});
