import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from '@/auth/member/useGetMemberProfile';
import { clearSession, getMemberNumber, logout } from '@/auth/session/session';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult } from '@/services/member/types';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';
import { QueryKeys } from '@/store/queryKeys';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../jest/makeTrouble';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { ProfileIds } from './ProfileIds';
import { ProfileScreen } from './ProfileScreen';

const mockFetchToken = jest.fn<Promise<string | null>, [((failure: unknown) => void)?]>();
jest.mock('@/auth/phoneVerification/useFetchMFAToken', () => ({
  useFetchMFAToken: () => ({ fetchMFAToken: mockFetchToken }),
}));
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('../../../../jest/FakeSheet'),
}));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
const getProfile = jest.spyOn(loyaltyService, 'getMemberProfile');
const update = jest.spyOn(loyaltyService, 'updateMemberProfile');

const open = async () => {
  await renderScreen(ProfileScreen, Screens.Profile, undefined);
  await screen.findByTestId(ProfileIds.saveButton);
};

const type = (label: string, text: string) => fireEventAsync.changeText(screen.getByLabelText(`${label} Input`), text);
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const canSave = () => screen.getByTestId(ProfileIds.saveButton).props.accessibilityState?.disabled !== true;
const save = async () => {
  await waitFor(() => expect(canSave()).toBe(true));
  await press(ProfileIds.saveButton);
};
const enterCode = async (code: string) => {
  await fireEventAsync.changeText(await screen.findByLabelText('Enter 6-digit code Input'), code);
  await press(ProfileIds.otpVerifyButton);
};
const readAlert = async () => {
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  const [title, message] = jest.mocked(showAlert).mock.lastCall ?? [];
  jest.mocked(showAlert).mockClear();
  return `${title}: ${message}`;
};

/** What the company holds of the member, for sure. */
const readRecord = async () => {
  const { firstName, birthDate, addresses, emails, phones, preferences, aliases } =
    await loyaltyService.getMemberProfile({});
  return { firstName, birthDate, addresses, emails, phones, preferences, aliases };
};

const noUpdate = { memberIdentifier: '', updateAddress: false, updateAlias: false, updatePreferences: false };
const renewProfile = (change: (profile: MemberProfileResult) => Partial<MemberProfileResult>) =>
  act(async () =>
    queryClient.setQueriesData<MemberProfileResult>(
      { queryKey: [QueryKeys.GET_MEMBER_PROFILE] },
      (profile) => profile && { ...profile, ...change(profile) },
    ),
  );

beforeEach(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
  mockFetchToken.mockResolvedValue('mfa-token');
  await company.request('/mock/reset', { method: 'POST' });
  await signInAs(company, 'greta@guests.example');
});
afterEach(async () => {
  await cleanupAsync();
  await logout();
});

test('a new city is all that changes in the company’s record, whatever another device has changed meanwhile', async () => {
  const before = await readRecord();
  await open();
  expect(canSave()).toBe(false);
  const emails = before.emails?.map((row) => ({ ...row, email: 'oduya@guests.example' }));
  const elsewhere = { emails, birthDate: '1985-06-18' };
  await loyaltyService.updateMemberProfile({ ...noUpdate, updateCustomer: true, updateEmail: true, ...elsewhere });
  await type('City', 'Tampa');
  await save();
  expect(await readAlert()).toBe('Success: The profile was updated successfully.');
  const addresses = [{ ...before.addresses?.[0], city: 'Tampa' }];
  expect(await readRecord()).toEqual({ ...before, ...elsewhere, addresses });
  expect(screen.getByDisplayValue('oduya@guests.example')).toBeTruthy();
  await waitFor(() => expect(canSave()).toBe(false));
  expect(mockFetchToken).not.toHaveBeenCalled();
});

test('a new number counts with its code only, and takes back the leave to send text messages', async () => {
  const before = await readRecord();
  await open();
  await type('Phone Number', '4075550199');
  await save();
  await enterCode('111111');
  expect(await readAlert()).toBe('Error: This code is not right. Please try again.');
  expect(await readRecord()).toEqual(before);
  expect(store.getState().loyalty.phoneToOptOut).toBe('');

  await save();
  await enterCode('123456');
  expect(await readAlert()).toBe('Success: The profile and the phone number were updated successfully.');
  expect(await readRecord()).toEqual({
    ...before,
    phones: [{ ...before.phones?.[0], phoneNumber: '+14075550199' }],
    preferences: before.preferences?.map((row) =>
      row.preferenceRuleDetailCode === 'CP_ZR_SMS' ? { ...row, value: 'false' } : row,
    ),
  });
});

test('when only the number could be saved, the rest and the leave for text messages follow, also on another day', async () => {
  await open();
  await type('Email Address', 'theo@guests.example');
  await type('Phone Number', '4075550199');
  await save();
  await enterCode('123456');
  expect(await readAlert()).toBe(
    'Error: The phone number was updated successfully.\n\nThis email address is already in use.',
  );
  await save();
  expect(await readAlert()).toBe('Error: This email address is already in use.');
  await cleanupAsync();
  queryClient.clear();

  await open();
  await save();
  expect(await readAlert()).toBe('Success: The profile was updated successfully.');
  expect(mockFetchToken).toHaveBeenCalledTimes(1);
  const { preferences, emails } = await readRecord();
  expect(preferences).toContainEqual(
    expect.objectContaining({ preferenceRuleDetailCode: 'CP_ZR_SMS', value: 'false' }),
  );
  expect(emails).toMatchObject([{ email: 'greta@guests.example' }]);
  await waitFor(() => expect(canSave()).toBe(false));
});

const loseAnswer = (operation: string) =>
  makeTrouble(company, { path: `/ZORServices/loyalty/${operation}`, kind: 'lost', times: 1 });

test('what was saved without an answer is not told as a failure', async () => {
  await open();
  await type('City', 'Tampa');
  await type('Phone Number', '4075550199');
  await save();
  await loseAnswer('V3/member/validateOtp');
  await loseAnswer('V4/member/update');
  await enterCode('123456');
  expect(await readAlert()).toBe('Success: The profile and the phone number were updated successfully.');
  const { addresses, phones } = await readRecord();
  expect([addresses?.[0]?.city, phones?.[0]?.phoneNumber]).toEqual(['Tampa', '+14075550199']);
});

test('a page that came in place of the answer has saved nothing', async () => {
  await open();
  await type('City', 'Tampa');
  const page = { status: 200, body: '<html>We are working on it</html>' };
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/update', kind: 'httpError', times: 1, ...page });
  await save();
  expect(await readAlert()).toBe('Error: Failed to update profile. Please try again.');
});

test('when nobody can say what became of a code, the leave for text messages still follows', async () => {
  await open();
  await type('Phone Number', '4075550199');
  await save();
  await screen.findByLabelText('Enter 6-digit code Input');
  await loseAnswer('V3/member/validateOtp');
  getProfile.mockRejectedValueOnce(new Error('down')).mockRejectedValueOnce(new Error('down'));
  await enterCode('123456');
  expect(await readAlert()).toBe('Error: Failed to update profile. Please try again.');
  await save();
  expect(await readAlert()).toBe('Success: The profile was updated successfully.');
  expect((await readRecord()).preferences).toContainEqual(
    expect.objectContaining({ preferenceRuleDetailCode: 'CP_ZR_SMS', value: 'false' }),
  );
  expect(mockFetchToken).toHaveBeenCalledTimes(1);
});

test('a leave for text messages that was given on another device is taken back too, in its own row', async () => {
  await open();
  await renewProfile(() => ({ preferences: [] })); // as it was before
  await type('Phone Number', '4075550199');
  await save();
  await enterCode('123456');
  expect(await readAlert()).toBe('Success: The profile and the phone number were updated successfully.');
  const rows = (await readRecord()).preferences?.filter((row) => row.preferenceRuleDetailCode === 'CP_ZR_SMS');
  expect(rows).toMatchObject([{ value: 'false' }]);
});

test('who gives up while proving a number is told nothing, and nothing is sent', async () => {
  await open();
  await type('Phone Number', '4075550199');
  mockFetchToken.mockResolvedValueOnce(null);
  await save();
  await save();
  await screen.findByLabelText('Enter 6-digit code Input');
  await press(ProfileIds.otpCancelButton);
  await waitFor(() => expect(canSave()).toBe(true));
  expect(showAlert).not.toHaveBeenCalled();
  expect(update).not.toHaveBeenCalled();
});

test('who can’t prove a number because of a failure reads of it', async () => {
  await open();
  await type('Phone Number', '4075550199');
  mockFetchToken.mockImplementationOnce(async (onFailure) => {
    onFailure?.(new Error('No token'));
    return null;
  });
  await save();
  expect(await readAlert()).toBe('Error: Failed to update profile. Please try again.');
  expect(canSave()).toBe(true);
});

test('whose session ends reads of it, and finds the profile again after the next sign-in', async () => {
  await open();
  await act(async () => clearSession());
  expect(screen.getByText('Your session has ended. Please sign in again.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Sign In' })).toBeTruthy();
  await signInAs(company, 'greta@guests.example');
  expect(await screen.findByTestId(ProfileIds.saveButton)).toBeTruthy();
});

test('the next member finds nothing of what the last one has typed, though nothing was drawn between them', async () => {
  await open();
  await type('City', 'Tampa');
  await act(async () => {
    await signInAs(company, 'pavel@guests.example');
    const params = { ...getDefaultMemberProfileParams(), memberIdentifier: getMemberNumber() };
    await queryClient.fetchQuery(getMemberProfileQueryConfig(params, true));
  });
  await screen.findByDisplayValue('pavel@guests.example');
  expect(screen.queryByDisplayValue('Tampa')).toBeNull();
});

test('a profile that is renewed brings state and flag of another country, and keeps what was typed as a whole', async () => {
  await open();
  await type('Email Address', 'g@guests.example');
  await renewProfile(({ addresses }) => ({
    addresses: addresses?.map((address) => ({ ...address, countryCode: 'CA', stateCode: 'ON', zip: 'M5H 2N2' })),
    phones: [{ phoneNumber: '+442079460958' }],
  }));
  expect(await screen.findByText('Ontario')).toBeTruthy();
  expect(screen.getByDisplayValue('g@guests.example')).toBeTruthy();
  expect(screen.getByDisplayValue('020 7946 0958')).toBeTruthy();
  expect(screen.getByRole('combobox', { name: 'Country', value: { text: 'United Kingdom (+44)' } })).toBeTruthy();

  await type('City', 'Ottawa');
  await renewProfile(({ addresses }) => ({
    addresses: addresses?.map((address) => ({ ...address, city: 'Reno', countryCode: 'US', stateCode: 'NV' })),
  }));
  expect(screen.getByText('Ontario')).toBeTruthy();
  expect(screen.getByDisplayValue('Ottawa')).toBeTruthy();
  await waitFor(() => expect(canSave()).toBe(true));
});

const pick = async (name: string, value: string) => {
  await fireEventAsync.press(screen.getByRole('combobox', { name }));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', value);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
};

test('a day that the month lacks is asked for again', async () => {
  await open();
  await pick('Day', '31');
  await pick('Month', '4');
  // Under the birthday, and at the button that waits for it.
  await waitFor(() => expect(screen.getAllByText('Complete the birthday')).toHaveLength(2));
  expect(canSave()).toBe(false);
  await pick('Day', '30');
  await save();
  await readAlert();
  expect((await readRecord()).birthDate).toBe('1984-04-30');
});

test('where nothing is stored, a wrong touch on a list can be taken back', async () => {
  await open();
  await renewProfile(() => ({ birthDate: undefined, addresses: [] }));
  await type('Email Address', 'g@guests.example');
  await waitFor(() => expect(canSave()).toBe(true));
  for (const [list, touched] of [
    ['Month', '1'],
    ['State/Province', 'AL'],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop
    await pick(list, touched);
    // oxlint-disable-next-line no-await-in-loop
    await waitFor(() => expect(canSave()).toBe(false));
    // oxlint-disable-next-line no-await-in-loop
    await pick(list, '');
    // oxlint-disable-next-line no-await-in-loop
    await waitFor(() => expect(canSave()).toBe(true));
  }
});

test('without the member’s number nothing is sent, and that is said', async () => {
  await open();
  await renewProfile(() => ({ accountNumber: undefined }));
  await type('City', 'Tampa');
  await save();
  expect(await readAlert()).toBe('Error: Failed to update profile. Please try again.');
  expect(update).not.toHaveBeenCalled();
});

test('a profile that does not come can be asked for again, and not be edited before', async () => {
  getProfile.mockRejectedValue(new Error('down'));
  await renderScreen(ProfileScreen, Screens.Profile, undefined);
  const retry = await screen.findByText('Retry');
  expect(screen.queryByTestId(ProfileIds.saveButton)).toBeNull();
  getProfile.mockRestore();
  await fireEventAsync.press(retry);
  expect(await screen.findByText('Greta Oduya')).toBeTruthy();
});

test('edits are reported by the names of their fields, once each', async () => {
  await open();
  await act(() => new Promise((resolve) => setTimeout(resolve, 900))); // the form settles first
  await type('Email Address', 'g@guests.example');
  await type('City', 'Tampa');
  await type('Email Address', 'greta.o@guests.example');
  await save();
  await readAlert();
  const sent = sendEvent.mock.calls.flatMap(([data]) => [data.formFill, data.buttonClick].flat().filter(Boolean));
  expect(sent).toMatchObject([
    { formStart: true, formName: 'Account Profile' },
    { formField: 'Email' },
    { formField: 'City' },
    { buttonText: 'Save Changes', componentDescription: 'Account Home' },
  ]);
});
