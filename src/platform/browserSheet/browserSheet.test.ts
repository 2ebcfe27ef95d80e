import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';

import { openBrowserSheet } from './browserSheet';

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
  WebBrowserPresentationStyle: { PAGE_SHEET: 'pageSheet' },
}));
jest.mock('./findBrowser', () => jest.requireActual<object>('./findBrowser.android'));

test.each(['org.browser', undefined])('Android opens the page in the browser %p', async (preferredBrowserPackage) => {
  const found = { browserPackages: [], servicePackages: [], preferredBrowserPackage };
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValue(found);
  await openBrowserSheet('https://zandoro.example/');
  expect(openBrowserAsync).toHaveBeenLastCalledWith(
    'https://zandoro.example/',
    expect.objectContaining({ browserPackage: preferredBrowserPackage }),
  );
});
