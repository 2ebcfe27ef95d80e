import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { HomepageAlertType } from '@/content/constants';
import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { defer } from '@/auth/testing/defer';
import { appStorage } from '@/store/appStorage';
import { queryClient } from '@/store/queryClient';
import { setApiClientsReady } from '@/store/slices/appSlice';
import { removeRemindMeLater } from '@/store/slices/alertsSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../../../../jest/answerRequests';

import { renderComponent } from '../../../../../jest/renderComponent';
import { DISMISSED_ALERTS_KEY } from './dismissedAlerts';
import { findCurrentAlert } from './findCurrentAlert';
import { HomeNotices } from './HomeNotices';
import { getHomepageAlertsQuery } from './useGetHomepageAlerts';

const mockOpenLink = jest.fn<Promise<boolean>, [string]>();
const mockDispatchEvent = jest.fn();
let mockIsFocused = true;
jest.mock('@/navigation/useSafeIsFocused', () => ({ useSafeIsFocused: () => mockIsFocused }));
jest.mock('@/auth/links/useOpenExternalLink', () => ({
  useOpenExternalLink: () => ({ openLink: mockOpenLink, isOpening: false }),
}));
jest.mock('@/analytics/useAnalytics', () => ({ useAnalytics: () => ({ dispatchEvent: mockDispatchEvent }) }));
jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));

const makeAlert = (id: string, end: string, alert: Partial<HomepageAlert> = {}): HomepageAlert => ({
  id,
  type: HomepageAlertType.GENERAL,
  title: `Alert ${id}`,
  message: `<p>About <b>${id}</b></p>`,
  isRichText: true,
  startDateTime: '2026-01-01T00:00:00.000Z',
  endDateTime: `${end}T00:00:00.000Z`,
  primaryCTA: { label: `More on ${id}`, url: `/about/${id}` },
  ...alert,
});
const outage = { type: HomepageAlertType.OUTAGE };

test.each<[string, HomepageAlert[], string[], string[], string | undefined]>([
  ['the one that ends first', [makeAlert('a', '2026-03-09'), makeAlert('b', '2026-03-08')], [], [], 'b'],
  ['the editors’ order, at equal ends', [makeAlert('a', '2026-03-09'), makeAlert('b', '2026-03-09')], [], [], 'a'],
  ['an outage before all', [makeAlert('a', '2026-03-08'), makeAlert('b', '2026-03-09', outage)], [], [], 'b'],
  ['until its last moment', [makeAlert('a', '2026-03-07')], [], [], 'a'],
  ['not yet', [makeAlert('a', '2026-03-09', { startDateTime: '2026-03-07T00:00:00.001Z' })], [], [], undefined],
  ['no longer', [makeAlert('a', '2026-03-06')], [], [], undefined],
  ['not what was dismissed', [makeAlert('a', '2026-03-08', outage), makeAlert('b', '2026-03-09')], ['a'], [], 'b'],
  ['no alert, but an outage that was put off', [makeAlert('a', '2026-03-08')], [], ['a'], undefined],
  ['an outage that was put off', [makeAlert('a', '2026-03-08', outage)], [], ['a'], 'a'],
])('shows %s', (_what, alerts, dismissedIds, putOffIds, id) => {
  expect(findCurrentAlert(alerts, { dismissedIds, putOffIds }, '2026-03-07T00:00:00.000Z')?.id).toBe(id);
});

const show = async (...alerts: HomepageAlert[]) => {
  answerRequests({});
  store.dispatch(setApiClientsReady(true));
  queryClient.setQueryData(getHomepageAlertsQuery('en-us').queryKey, { alerts });
  await renderComponent(
    <PortalProvider>
      <HomeNotices />
      <PortalHost name="app-overlay" />
    </PortalProvider>,
  );
};
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
const getDismissedIds = () => appStorage.getString(DISMISSED_ALERTS_KEY);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  appStorage.clearAll();
  for (const id of ['a', 'b']) store.dispatch(removeRemindMeLater(id));
  mockOpenLink.mockReset().mockResolvedValue(true);
  mockDispatchEvent.mockClear();
});

test('a link that takes its time dismisses the alert that it belongs to', async () => {
  const opening = defer<boolean>();
  mockOpenLink.mockReturnValue(opening.promise);
  await show(makeAlert('a', '2999-01-01'), makeAlert('b', '2999-01-02'));
  expect(screen.getByText('About a')).toBeOnTheScreen();
  await press('More on a');
  await press('Remind Me Later');
  expect(screen.getByText('About b')).toBeOnTheScreen();
  await act(async () => opening.resolve(true));
  expect(mockOpenLink.mock.calls).toEqual([['/about/a']]);
  expect(getDismissedIds()).toBe('["a"]');
  expect(screen.getByText('About b')).toBeOnTheScreen();
  expect(mockDispatchEvent).toHaveBeenCalledTimes(2);
});

test('elsewhere in the app only an outage interrupts', async () => {
  mockIsFocused = false;
  await show(makeAlert('a', '2999-01-01', outage), makeAlert('b', '2999-01-02'));
  await press('Close');
  expect(screen.queryByRole('header')).toBeNull();
  mockIsFocused = true;
});

test('an alert whose link does not open stays', async () => {
  mockOpenLink.mockResolvedValue(false);
  await show(makeAlert('a', '2999-01-01'));
  await press('More on a');
  expect(screen.getByText('About a')).toBeOnTheScreen();
  expect(getDismissedIds()).toBeUndefined();
});

test('an outage stays while the alerts are asked for anew, and is reported once', async () => {
  await show(makeAlert('a', '2999-01-01', outage));
  const refetch = queryClient.refetchQueries({ queryKey: getHomepageAlertsQuery('en-us').queryKey });
  expect(screen.getByText('Alert a')).toBeOnTheScreen();
  await act(async () => refetch); // fails: there are no alerts in the answer
  expect(screen.getByText('Alert a')).toBeOnTheScreen();
  expect(mockDispatchEvent).toHaveBeenCalledTimes(1);
});

test('closing works on a device whose store is full, or held something else', async () => {
  appStorage.set(DISMISSED_ALERTS_KEY, '{"a":');
  await show(makeAlert('a', '2999-01-01', outage), makeAlert('b', '2999-01-02'));
  await press('Close');
  expect(getDismissedIds()).toBe('["a"]');
  jest.spyOn(appStorage, 'set').mockImplementation(() => {
    throw new Error('full');
  });
  await press('Close alert');
  expect(screen.queryByRole('header')).toBeNull();
});
