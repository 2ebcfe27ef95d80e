import { act, renderHookAsync } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { canOpenUrl, openUrl } from '@/platform/links/links';

import { Providers } from '../../../../../jest/renderComponent';
import type { StayHubPhase } from '../phase/types';
import { openUber } from './openUber';
import type { QuickActionHandlers } from './phasePresets';
import { useQuickActions } from './useQuickActions';

jest.mock('@/platform/links/links', () => ({ canOpenUrl: jest.fn(), hasStoreApp: true, openUrl: jest.fn() }));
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
  ['with the app', true, [], [app]],
  ['without it', false, [], [store]],
  ['without a store', false, [store], [store, page]],
  ['without anything', false, [store, 'https:'], [store, page]],
])('a guest %s gets a ride as far as the phone can', async (_name, hasApp, failing, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(canOpenUrl).mockResolvedValue(hasApp);
  jest.mocked(openUrl).mockReset();
  jest.mocked(openUrl).mockImplementation(async (url) => {
    if (failing.some((start) => url.startsWith(start))) throw new Error('Nothing opens this');
  });
  await openUber();
  expect(jest.mocked(openUrl).mock.calls.flat()).toEqual(expected);
});
