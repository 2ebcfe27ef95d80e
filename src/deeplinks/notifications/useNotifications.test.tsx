/*
 * Runs the hook in a rendered component against a mocked phone and a mocked reporting service,
 * with the real store, query cache and link bridge. Each test presses messages or sets a launch
 * message, then looks at the links that came out, the history and the reports. The hook's memory
 * of the last message lives in its module and isn't reset between tests, so each test has to begin
 * with an id that differs from the one read last.
 */
import { act, waitFor } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';

import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { getAppConfigQuery } from '@/content/appConfig/useGetAppConfig';
import type { PushMessage } from '@/platform/push/types';
import { queryClient } from '@/store/queryClient';
import { selectEnvironment, selectLanguage } from '@/store/slices/appSlice';
import { clearNotificationHistory, selectNotificationHistory } from '@/store/slices/notificationSlice';
import { store } from '@/store/store';

import { subscribeToPushDeepLinks } from '../entry/pushDeepLinkBridge';
import { useNotifications } from './useNotifications';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". The factories read these inside functions, because the constants aren't
 * set yet when the imports run.
 */
const mockPhone = { launch: null as PushMessage | null, press: (_message: PushMessage) => undefined as void };
const mockSendEvent = jest.fn<Promise<void>, [object]>();

jest.mock('@/platform/push/push', () => ({
  showPushesInFront: () => undefined,
  createPushChannel: async () => undefined,
  getLaunchMessage: () => mockPhone.launch,
  subscribeToTappedMessages: (onTap: typeof mockPhone.press) => {
    // Mounting the hook puts its own handler here, so `press` does nothing until the component has
    // been rendered.
    mockPhone.press = onTap;
    return () => undefined;
  },
}));
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: { sendEvent: (event: object) => mockSendEvent(event) },
}));

const opened: string[] = [];
// One subscription serves the whole file, so the list is emptied before each test.
subscribeToPushDeepLinks((url) => void opened.push(url));

const makeMessage = (id: string, data: Record<string, string> = {}): PushMessage => ({
  id,
  title: null,
  body: null,
  data: { url: `zandoro://${id}`, alert: 'News', ...data },
  payload: {},
});
const press = (message: PushMessage) => act(async () => mockPhone.press(message));

function Listener() {
  useNotifications();
  return null;
}

/**
 * Fills the query cache under the key for the store's current environment and language, which the
 * hook's config query reads. The flag is a text: only 'true' turns reports on.
 */
function tellJourneys(sendAdobeJourneyData: string) {
  const { queryKey } = getAppConfigQuery(selectEnvironment(store.getState()), selectLanguage(store.getState()));
  const featureFlags = { ...bundledAppConfig.featureFlags, sendAdobeJourneyData };
  queryClient.setQueryData(queryKey, { ...bundledAppConfig, featureFlags });
}

beforeEach(() => {
  for (const level of ['info', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  opened.length = 0;
  mockPhone.launch = null;
  mockSendEvent.mockReset();
  mockSendEvent.mockResolvedValue();
  store.dispatch(clearNotificationHistory());
});

test('a message that has started the app leads on once, though the phone reports it twice', async () => {
  mockPhone.launch = makeMessage('start');
  await renderComponent(<Listener />);
  // The launch message was read on mounting, so this press carries the id that is already
  // remembered and is dropped.
  await press(makeMessage('start'));
  expect(opened).toEqual(['zandoro://start']);
  expect(selectNotificationHistory(store.getState())).toEqual([
    expect.objectContaining({ source: 'cold-start-fallback', title: 'News', body: 'News', extractedUrlKey: 'url' }),
  ]);
});

test('only the same message twice in a row is one press, and a message without a name is always new', async () => {
  await renderComponent(<Listener />);
  for (const id of ['a', 'b', 'b', 'a', '', 'a', '', '']) {
    // oxlint-disable-next-line no-await-in-loop
    await press(makeMessage(id));
  }
  // Eight presses give seven links: only the second b is dropped. The last two both count, because
  // an empty id is never taken for a repeat.
  expect(opened.map((url) => url.slice('zandoro://'.length))).toEqual(['a', 'b', 'a', '', 'a', '', '']);
});

test.each([
  ['a journey’s message', { _xdm: '' }, 'true', 1],
  ['a journey’s message, where journeys want to know nothing,', { _xdm: '' }, 'false', 0],
  ['another message', {}, 'true', 0],
])('%s opens its link, and is reported as often as wanted', async (name, data, flag, reports) => {
  tellJourneys(flag);
  await renderComponent(<Listener />);
  await press(makeMessage(name, { _r: `id of ${name}`, ...data }));
  expect(opened).toHaveLength(1);
  // Splitting a text at n occurrences gives n + 1 pieces, so this counts how often the id was
  // sent.
  expect(JSON.stringify(mockSendEvent.mock.calls).split(`id of ${name}`)).toHaveLength(reports + 1);
});

test('a report that fails three times keeps nobody from the link', async () => {
  mockSendEvent.mockRejectedValue(new Error('offline'));
  tellJourneys('true');
  await renderComponent(<Listener />);
  await press(makeMessage('late', { _experience: '' }));
  expect(opened).toEqual(['zandoro://late']);
  // The retries wait 100 and 300 ms, so the link is out while the notification is still pending;
  // it is cleared once the third attempt has failed.
  expect(store.getState().notification.pendingNotification).toMatchObject({ messageId: 'late' });
  await waitFor(() => expect(store.getState().notification.pendingNotification).toBeNull());
  expect(mockSendEvent).toHaveBeenCalledTimes(3);
  expect(selectNotificationHistory(store.getState())).toHaveLength(1);
});
