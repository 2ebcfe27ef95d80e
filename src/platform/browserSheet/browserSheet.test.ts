import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserResultType,
} from 'expo-web-browser';

import { openBrowserSheet } from './browserSheet';

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual<object>('expo-web-browser'),
  dismissBrowser: jest.fn(),
  getCustomTabsSupportingBrowsersAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
}));
jest.mock('./findBrowser', () => jest.requireActual<object>('./findBrowser.android'));

test.each(['org.browser', undefined])('Android opens the page in the browser %p', async (preferredBrowserPackage) => {
  const found = { browserPackages: [], servicePackages: [], preferredBrowserPackage };
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValue(found);
  jest.mocked(openBrowserAsync).mockResolvedValue({ type: WebBrowserResultType.OPENED });
  await openBrowserSheet('https://zandoro.example/');
  expect(openBrowserAsync).toHaveBeenLastCalledWith(
    'https://zandoro.example/',
    expect.objectContaining({ browserPackage: preferredBrowserPackage }),
  );
});

test('a page that an iPhone has dropped keeps no later one from opening', async () => {
  let dropped: string | undefined = 'https://zandoro.example/first';
  const shown: string[] = [];
  jest.mocked(dismissBrowser).mockImplementation(async () => {
    dropped = undefined;
    return { type: WebBrowserResultType.DISMISS };
  });
  jest.mocked(openBrowserAsync).mockImplementation(async (url) => {
    if (dropped) return { type: WebBrowserResultType.LOCKED };
    shown.push(url);
    return { type: WebBrowserResultType.CANCEL };
  });
  for (const url of ['https://zandoro.example/second', 'https://zandoro.example/third']) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await openBrowserSheet(url);
  }
  expect(shown).toEqual(['https://zandoro.example/second', 'https://zandoro.example/third']);
});
