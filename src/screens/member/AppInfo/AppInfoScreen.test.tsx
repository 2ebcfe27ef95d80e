import { fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import * as appInfo from '@/platform/appInfo/appInfo';
import * as buildExtras from '@/platform/appInfo/buildExtras';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import * as links from '@/platform/links/links';

import { renderScreen } from '../../../../jest/renderScreen';
import { AppInfoIds } from './AppInfoIds';
import { AppInfoScreen } from './AppInfoScreen';

jest.mock('@/platform/links/links', () => ({ hasStoreApp: true, openUrl: jest.fn() }));
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
jest.spyOn(buildExtras, 'getManifestVersion').mockReturnValue('6.0.0');
const getLastUpdateTime = jest.spyOn(appInfo, 'getLastUpdateTime');

const open = () => renderScreen(AppInfoScreen, Screens.Profile, undefined, [Screens.WebView]);
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const findSelections = () => sendEvent.mock.calls.flatMap(([data]) => data.subNavigationSelection ?? []);

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
});

test.each([
  [new Date(2026, 4, 4), /^App Version: 6.0.0Last Updated: May 4, 2026$/],
  [new Date(0), /^App Version: 6.0.0$/],
])('an app that was updated at %p says %p', async (time, texts) => {
  getLastUpdateTime.mockResolvedValue(time);
  await open();
  expect(screen.getByTestId(AppInfoIds.versionText)).toHaveTextContent(texts);
});

test('who can’t rate the app in the store’s own app does so on its page', async () => {
  getLastUpdateTime.mockRejectedValue(new Error('Unavailable'));
  jest.mocked(links.openUrl).mockRejectedValue(new Error('No such app'));
  await open();
  await press(AppInfoIds.rateTheAppButton);
  await waitFor(() => expect(links.openUrl).toHaveBeenCalledTimes(2));
  expect(jest.mocked(links.openUrl).mock.calls.flat()).toEqual([
    expect.stringMatching(/^(market|itms-apps):/),
    expect.stringMatching(/^https:/),
  ]);
  expect(findSelections()).toEqual([{ selectionVariant: 'App Info / Rate the App' }]);
});

test('the terms open in the app', async () => {
  getLastUpdateTime.mockRejectedValue(new Error('Unavailable'));
  await open();
  await press(AppInfoIds.programTermsButton);
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.WebView));
});
