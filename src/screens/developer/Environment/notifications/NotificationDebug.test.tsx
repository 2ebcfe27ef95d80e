/*
 * Drives the push inspector through its own buttons and, for cases these don't produce, through
 * the store. It checks which pushes are kept, which one is shown, what gets copied and how the
 * last deep link is described.
 */
import { act, fireEventAsync, screen, within } from '@testing-library/react-native';

import { renderComponent } from '../../../../../jest/renderComponent';

import { TEST_IDS } from '@/components/testIds';
import { copyText } from '@/platform/clipboard/clipboard';
import {
  clearNotificationHistory,
  type DeepLinkOutcome,
  recordDeepLinkOutcome,
  recordNotificationHistory,
} from '@/store/slices/notificationSlice';
import { store } from '@/store/store';

import { NotificationDebug } from './NotificationDebug';

// Keeps the device clipboard out of it and records what would have been copied.
jest.mock('@/platform/clipboard/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));

const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));
const getPanel = () => screen.getByTestId(TEST_IDS.environment_screen_push_inspector_panel);

beforeEach(async () => {
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // The store is shared by the tests, so the history is emptied before the panel is rendered and
  // each test starts at "Last 0 of 5".
  store.dispatch(clearNotificationHistory());
  await renderComponent(<NotificationDebug />);
});

test('the last five pushes that were pressed can be read, until they are cleared', async () => {
  expect(getPanel()).toHaveTextContent(/Last 0 of 5 .*No push notifications received yet this session/);
  // Six pushes for five places: the SFMC one comes first and is therefore the one that drops out.
  for (const name of ['Tap: SFMC', ...Array.from({ length: 5 }, () => 'Tap: AJO (flag OFF)')]) {
    // oxlint-disable-next-line no-await-in-loop
    await press(name);
  }
  expect(getPanel()).toHaveTextContent(/Last 5 of 5 .*Title: AJO Test Notification.*❌ None found in payload/s);
  expect(getPanel()).not.toHaveTextContent(/SFMC/);

  // The oldest of the five. After one more push the list is SFMC followed by four AJO ones, so
  // this place still holds an AJO push.
  await fireEventAsync.press(screen.getByRole('radio', { name: '-4' }));
  await press('Tap: SFMC');
  expect(getPanel()).toHaveTextContent(/Title: AJO/); // the place stays chosen, not the push
  await press('Clear');
  await press('Tap: SFMC');
  // Clearing has to reset the chosen place as well, or the single new push would be looked for at
  // -4.
  expect(screen.getByRole('radio', { name: 'Latest' })).toBeChecked();
  expect(getPanel()).toHaveTextContent(/Last 1 of 5 .*\(tap\)Title: SFMC .*"sfmcCampaignId": "debug-sfmc"/s);
  // This payload holds no link, so there is nothing for the button to copy.
  expect(within(getPanel()).queryByText('Copy URL')).toBeNull();
});

test('a push that is pressed after a sign-out is shown, whatever was chosen before', async () => {
  for (const name of ['Tap: SFMC', 'Tap: SFMC']) {
    // oxlint-disable-next-line no-await-in-loop
    await press(name);
  }
  await fireEventAsync.press(screen.getByRole('radio', { name: '-1' }));
  // Cleared through the store and not with the panel's button, so the panel gets no press on which
  // to reset its choice. Place -1 no longer exists when the next push arrives, and that push must
  // be shown all the same.
  await act(async () => void store.dispatch(clearNotificationHistory()));
  await press('Tap: SFMC');
  expect(getPanel()).toHaveTextContent(/Last 1 of 5 .*Title: SFMC/s);
});

test('a push can be copied as a whole, and its link alone', async () => {
  const link = { extractedUrl: 'zandoro://hotels/87041', extractedUrlKey: '_od' };
  // Has neither title nor body, hence the "(none)" texts. "as const" keeps the source a literal
  // type, as the action requires.
  const entry = { id: 'a-1', timestamp: 1, source: 'cold-start-fallback', data: { _od: 'x' }, ...link } as const;
  await act(async () => void store.dispatch(recordNotificationHistory(entry)));
  expect(getPanel()).toHaveTextContent(/\(cold-start-fallback\)Title: \(none\)\s*Body: \(none\)/);
  expect(getPanel()).toHaveTextContent(/zandoro:\/\/hotels\/87041 \(key: _od\)/);
  await press('Copy URL');
  await press('Copy Payload');
  // Follows the order of the presses: the link was copied first, the payload second.
  const [[url], [payload]] = jest.mocked(copyText).mock.calls as [[string], [string]];
  // The payload is copied as JSON and must parse back to the whole entry, with its id, time and
  // source, not just its data.
  expect([url, JSON.parse(payload)]).toEqual(['zandoro://hotels/87041', entry]);
});

/**
 * Shared by two cases; the one that adds no fallback outcome has to read "unknown".
 */
const failed = { resolved: false, errors: [{ step: 'MatchPath', message: 'NO_MATCH' }] };

// The $ right after the link proves that no errors line follows when there are no errors.
test.each<[Partial<DeepLinkOutcome>, RegExp]>([
  [{ resolved: true, destinationType: 'home' }, /✅ Resolved → home\s+URL: zandoro:\/\/a$/],
  [
    { ...failed, fallbackOutcome: 'webview' },
    /❌ Fell back → webview\s+URL: zandoro:\/\/a\s+Errors: MatchPath: NO_MATCH$/,
  ],
  [failed, /❌ Fell back → unknown/],
])('of the last link, %j is told', async (outcome, text) => {
  // A complete outcome on which each case overrides only what it is about.
  const link = { timestamp: 1, url: 'zandoro://a', resolved: false, errors: [] };
  await act(async () => void store.dispatch(recordDeepLinkOutcome({ ...link, ...outcome })));
  expect(getPanel()).toHaveTextContent(text);
});
