import { act, renderHookAsync } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { Providers } from '../../../../../jest/renderComponent';
import type { StayHubPhase } from '../phase/types';
import { openUber } from './openUber';
import type { QuickActionHandlers } from './phasePresets';
import { useQuickActions } from './useQuickActions';

jest.mock('@/platform/appInfo/appInfo', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/appInfo'),
  appPlatform: 'Android',
}));

const pressed = jest.fn<void, [string]>();
const handlers = new Proxy({} as QuickActionHandlers, { get: (_, name) => () => pressed(String(name)) });

const render = async (phase: StayHubPhase, offers = {}) =>
  (await renderHookAsync(() => useQuickActions(phase, handlers, offers), { wrapper: Providers })).result.current;

const inHouse = 'digital-tipping hotel-dining amenities transportation reservation';
const leaving = 'digital-tipping book-another-stay give-feedback transportation reservation';

test.each<[StayHubPhase, object, string]>([
  ['PRE_STAY_LOCKED', {}, 'digital-key* transportation reservation'],
  ['CHECK_IN_AVAILABLE', { hasDigitalKey: false }, 'transportation reservation'],
  ['CHECKED_IN', {}, inHouse],
  ['DIGITAL_KEY_INACTIVE', { hasDigitalKey: false }, inHouse],
  ['DIGITAL_KEY_ACTIVE', { hasTipping: false }, 'hotel-dining amenities transportation reservation'],
  ['CHECKOUT', {}, leaving],
  ['CHECKOUT_COMPLETE', {}, leaving],
])('in phase %s with %j a guest can choose among these', async (phase, offers, expected) => {
  const actions = await render(phase, offers);
  expect(actions.map(({ id, isLocked }) => id + (isLocked ? '*' : '')).join(' ')).toBe(expected);
});

test('a press is reported, and does what the tile says; so does a locked one', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  const [key] = await render('PRE_STAY_LOCKED');
  await act(async () => key?.onPress());
  expect(pressed.mock.calls).toEqual([['onDigitalKey']]);
  expect(sendEvent.mock.lastCall?.[0]).toMatchObject({
    cardClick: { headerText: 'In-Stay', cardText: 'Digital Key', cardUrl: 'app://in-stay/digital-key' },
  });
});

const [app, store, page] = [
  'uber://',
  'market://details?id=com.ubercab',
  'https://play.google.com/store/apps/details?id=com.ubercab',
];

test.each([
  ['with the app', [], [app]],
  ['without it', [app], [app, store]],
  ['without a store', [app, store], [app, store, page]],
  ['without anything', [app, store, page], [app, store, page]],
])('a guest %s gets a ride as far as the phone can', async (_name, failing, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false); // Android's answer for every app that it hides
  const open = jest.spyOn(Linking, 'openURL').mockReset();
  open.mockImplementation(async (url) => {
    if (failing.includes(url)) throw new Error('Nothing opens this');
  });
  await openUber();
  expect(open.mock.calls.flat()).toEqual(expected);
});
