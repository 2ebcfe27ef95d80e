/*
 * Renders the whole developer menu and checks how its tools behave when something is missing,
 * unreadable or mistyped. The push token and the alert are mocked, so the tests decide the one and
 * can read the other.
 */
import { fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import * as appInfo from '@/platform/appInfo/appInfo';
import { getPushToken } from '@/platform/push/push';

import { renderScreen } from '../../../../jest/renderScreen';
import { EnvironmentScreen } from './EnvironmentScreen';

jest.mock('@/platform/push/push', () => ({ getPushToken: jest.fn() }));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const open = () => renderScreen(EnvironmentScreen, Screens.Profile, undefined, [Screens.WebView]);
/**
 * Waits for the button to appear before pressing it, so callers needn't know when a section has
 * finished loading.
 */
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.mocked(getPushToken).mockResolvedValue('token-1');
});

test('an identifier that can’t be read keeps no other from being shown', async () => {
  // One read throws and another below yields only a blank. Both must stay confined to their own
  // rows.
  jest.spyOn(appInfo, 'getDeviceId').mockImplementation(() => {
    throw new Error('Only Android knows it');
  });
  jest.spyOn(appInfo, 'getBuildNumber').mockReturnValue('5508');
  jest.spyOn(appInfo, 'getManufacturer').mockReturnValue(' ');
  await open();
  // The token arrives asynchronously, so this row is awaited first.
  expect(await screen.findByText('FCM Token:\ntoken-1')).toBeOnTheScreen();
  for (const row of [
    'Device ID:\nError',
    'Salesforce Device Identifier:\nUnavailable',
    'Build number: 5508',
    'Manufacturer: —',
  ]) {
    expect(screen.getByText(row)).toBeOnTheScreen();
  }
});

test('a tester is told what is wrong with a session id or a link', async () => {
  await open();
  // Nothing has been typed yet, so this is the empty-id case.
  await press('🔑 Connect to Assurance');
  expect(showAlert).toHaveBeenLastCalledWith('Session ID Missing', expect.any(String));
  await fireEventAsync.changeText(screen.getByPlaceholderText('SSO test URL'), 'http://zandoro.example');
  await press('🔗 Test SSO Link');
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('SSO Error', 'openExternalLink: invalid URL'));
  // The button has to be usable again after the error, so that the tester can correct the link and
  // retry.
  expect(await screen.findByRole('button', { name: '🔗 Test SSO Link' })).toBeEnabled();
});
