import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';

import { webPage } from '../../../../jest/FakeWebView';
import { setPageLanguage } from '../../locales/setPageLanguage';
import { companyMessaging } from './companyMessaging';

jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));

const stay = {
  hotelSlug: 'staging-zandoro-06929',
  confirmationNumber: '7',
  reservationIdentifier: { type: 'lastName', value: 'Björk & Söhne' },
} as const;

const say = (notice: object) =>
  act(async () => webPage.props.onMessage?.({ nativeEvent: { url: '', data: JSON.stringify(notice) } }));

const fail = () =>
  act(async () => {
    webPage.props.onHttpError?.({ nativeEvent: { url: '', statusCode: 503, description: '' } });
    webPage.props.onLoadEnd?.();
  });

test('the page of a stay tells the app what happens in it', async () => {
  setPageLanguage('de-DE');
  const [onDismiss, onComplete, onEvent] = [jest.fn(), jest.fn(), jest.fn()];
  const { CheckInFlowView } = companyMessaging;
  await renderAsync(<CheckInFlowView {...stay} onComplete={onComplete} onDismiss={onDismiss} onEvent={onEvent} />);
  const { source } = webPage.props;
  const { pathname, searchParams } = new URL('uri' in source ? source.uri : '');
  expect(pathname).toBe('/guest-messaging/views/check-in');
  expect(Object.fromEntries(searchParams)).toMatchObject({ lastName: 'Björk & Söhne', language: 'de-DE' });

  await say({ kind: 'event', name: 'idUploadSucceeded', data: {} });
  await say({ kind: 'complete' });
  expect(onEvent).toHaveBeenCalledWith('idUploadSucceeded', {});
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(onDismiss).not.toHaveBeenCalled();
  await say({ kind: 'dismiss' });
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a page that doesn’t come can be asked for again, or left', async () => {
  setPageLanguage('en-US');
  const onDismiss = jest.fn();
  const { ChatView } = companyMessaging;
  await renderAsync(<ChatView {...stay} onDismiss={onDismiss} />);
  await fail();
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(screen.queryByText('Try Again')).not.toBeOnTheScreen();
  await fail();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Close' })));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
