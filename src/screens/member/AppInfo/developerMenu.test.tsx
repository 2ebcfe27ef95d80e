import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { createHash } from 'node:crypto';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import * as buildExtras from '@/platform/appInfo/buildExtras';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { renderScreen } from '../../../../jest/renderScreen';
import { AppInfoIds } from './AppInfoIds';
import { AppInfoScreen } from './AppInfoScreen';

// A phone hashes with native code.
jest.mock('@/platform/random/random', () => ({
  ...jest.requireActual<object>('@/platform/random/random'),
  sha256: async (text: string) => mockHash(text),
}));
const mockHash = (text: string) => createHash('sha256').update(text).digest('hex');

const CODE = 'Lighthou5!';
const hash = mockHash(`salt${CODE}`);
const extras = jest.spyOn(buildExtras, 'getBuildExtras');
const clock = jest.spyOn(performance, 'now');
let now = 0;

const Screen = () => (
  <PortalProvider>
    <AppInfoScreen />
    <PortalHost name="app-overlay" />
  </PortalProvider>
);

async function tapVersion(times: number) {
  for (let tap = 0; tap < times; tap += 1) {
    // oxlint-disable-next-line no-await-in-loop
    await fireEventAsync.press(screen.getByTestId(AppInfoIds.versionText));
  }
}
const open = async (environment: string) => {
  await act(async () => store.dispatch(setEnvironment(environment)));
  await renderScreen(Screen, Screens.Profile, undefined, [Screens.Environment as never]);
};
const isMenuOpen = () => String(rootNavigationRef.getCurrentRoute()?.name) === Screens.Environment;
const getField = () => screen.getByPlaceholderText('Password');

async function submit(code: string) {
  await fireEventAsync.changeText(getField(), code);
  await fireEventAsync.press(screen.getByTestId(AppInfoIds.devMenuPasswordSubmit));
}

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  extras.mockReturnValue({ devMenuAccessCode: { salt: 'salt', hash } });
  now += 3_600_000; // whatever the last test has tried is forgiven
  clock.mockImplementation(() => now);
});

test('where no guests are served, the fifth tap opens the menu', async () => {
  await open('dev65');
  await tapVersion(4);
  expect(isMenuOpen()).toBe(false);
  await tapVersion(1);
  expect(isMenuOpen()).toBe(true);
});

test.each(['prod', 'prod1'])('%s asks for the code, to the letter', async (environment) => {
  await open(environment);
  await tapVersion(5);
  await submit(CODE.toLowerCase());
  expect(await screen.findByText('Incorrect password')).toBeOnTheScreen();
  await fireEventAsync.press(screen.getByTestId(AppInfoIds.devMenuPasswordCancel));
  await tapVersion(5);
  expect(getField()).toHaveProp('value', '');
  expect(screen.queryByText('Incorrect password')).not.toBeOnTheScreen();
  await submit(CODE);
  await waitFor(() => expect(isMenuOpen()).toBe(true));
});

test('after three wrong codes even the right one has to wait', async () => {
  await open('prod');
  await tapVersion(5);
  for (const code of ['', `${CODE} `, 'x']) {
    // oxlint-disable-next-line no-await-in-loop
    await submit(code);
  }
  expect(await screen.findByText(/Try again in 5 seconds/)).toBeOnTheScreen();
  now += 2000;
  await submit(CODE);
  expect(await screen.findByText(/Try again in 3 seconds/)).toBeOnTheScreen();
  now += 3000;
  await submit(CODE);
  await waitFor(() => expect(isMenuOpen()).toBe(true));
});

test.each([undefined, { salt: '', hash: mockHash('') }])(
  'a build without a code lets nobody in (%p)',
  async (devMenuAccessCode) => {
    extras.mockReturnValue({ devMenuAccessCode });
    await open('prod');
    await tapVersion(5);
    await submit('');
    expect(await screen.findByText('Incorrect password')).toBeOnTheScreen();
    expect(isMenuOpen()).toBe(false);
  },
);
