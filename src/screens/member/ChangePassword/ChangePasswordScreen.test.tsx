import { act, cleanupAsync, fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { clearSession, logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { ChangePasswordIds } from './ChangePasswordIds';
import { ChangePasswordScreen } from './ChangePasswordScreen';

const company = connectToCompany();
const change = jest.spyOn(loyaltyService, 'changePassword');

const failure = 'Failed to change password. Please try again.';
const mismatch = 'Passwords Do Not Match. Please Try Again.';

/** The box comes before the field within it. */
const findField = (id: string) => screen.getAllByTestId(id).at(-1)!;
const isWrong = (id: string) => findField(id).props.accessibilityState?.invalid === true;
const type = async (current: string, next: string, confirmation: string) => {
  await fireEventAsync.changeText(findField(ChangePasswordIds.currentInput), current);
  await fireEventAsync.changeText(findField(ChangePasswordIds.newInput), next);
  await fireEventAsync.changeText(findField(ChangePasswordIds.confirmInput), confirmation);
};
const save = () => fireEventAsync.press(screen.getByTestId(ChangePasswordIds.saveButton));

beforeEach(async () => {
  change.mockClear();
  await signInAs(company, 'greta@guests.example');
  await renderScreen(ChangePasswordScreen, Screens.ChangePassword, undefined, [Screens.Profile]);
});
afterEach(async () => {
  await cleanupAsync();
  await logout();
});

test('a change that fails is said until something is typed, and nothing keeps the passwords', async () => {
  expect(screen.getByTestId(ChangePasswordIds.saveButton)).toBeDisabled();
  await type('old secret', ' Abcdefg1', ' Abcdefg1');
  await act(async () => {
    // Two quick presses.
    fireEvent.press(screen.getByTestId(ChangePasswordIds.saveButton));
    fireEvent.press(screen.getByTestId(ChangePasswordIds.saveButton));
  });
  expect(await screen.findByText(failure)).toBeOnTheScreen();
  expect(change.mock.calls).toEqual([
    [
      {
        memberIdentifier: store.getState().auth.user?.membership_number,
        currentPassword: 'old secret',
        newPassword: ' Abcdefg1',
      },
    ],
  ]);
  await fireEventAsync.changeText(findField(ChangePasswordIds.currentInput), 'old secret!');
  await waitFor(() => expect(screen.queryByText(failure)).not.toBeOnTheScreen());
  await waitFor(() => expect(queryClient.getMutationCache().getAll()).toEqual([]));

  await save();
  expect(await screen.findByText(failure)).toBeOnTheScreen();
  expect(change).toHaveBeenCalledTimes(2);
});

test('two new passwords that differ are said at once; what is wrong turns red when it is sent', async () => {
  await type('old', 'abcdefgh', 'abcdefg');
  expect(screen.getByText(mismatch)).toBeOnTheScreen();
  expect(isWrong(ChangePasswordIds.confirmInput)).toBe(false);
  await save();
  await waitFor(() => expect(isWrong(ChangePasswordIds.newInput)).toBe(true));
  expect(isWrong(ChangePasswordIds.confirmInput)).toBe(true);

  await fireEventAsync.changeText(findField(ChangePasswordIds.confirmInput), 'Abcdefg1');
  await fireEventAsync.changeText(findField(ChangePasswordIds.newInput), 'Abcdefg1');
  await waitFor(() => expect(isWrong(ChangePasswordIds.newInput)).toBe(false));
  await waitFor(() => expect(isWrong(ChangePasswordIds.confirmInput)).toBe(false));
  expect(screen.queryByText(mismatch)).toBeNull();
  expect(change).not.toHaveBeenCalled();
});

test('a password that was changed closes the screen', async () => {
  await act(async () =>
    rootNavigationRef.reset({ index: 1, routes: [{ name: Screens.Profile }, { name: Screens.ChangePassword }] }),
  );
  change.mockResolvedValueOnce(undefined as never);
  await type('old', 'Abcdefg1', 'Abcdefg1');
  await save();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Profile));
});

test('who has no member number is told that it failed, and nothing is sent', async () => {
  await act(async () => logout());
  await type('old', 'Abcdefg1', 'Abcdefg1');
  await save();
  expect(await screen.findByText(failure)).toBeOnTheScreen();
  expect(change).not.toHaveBeenCalled();
});

test('the next member finds no passwords of the last one', async () => {
  await type('old', 'Abcdefg1', 'Abcdefg1');
  await act(async () => clearSession());
  await signInAs(company, 'pavel@guests.example');
  await waitFor(() => expect(screen.queryByDisplayValue(/./)).toBeNull());
});
