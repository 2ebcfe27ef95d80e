import { act, fireEvent, screen } from '@testing-library/react-native';

import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { webPage } from '../../../../../jest/FakeWebView';
import { makeLoadRequest } from '../../../../../jest/makeLoadRequest';
import { renderComponent } from '../../../../../jest/renderComponent';
import { wait } from '../../../../../jest/wait';
import { TravelBundleWidget } from './TravelBundleWidget';

const mockOpenLink = jest.fn();
jest.mock('@/platform/webView/WebView', () => ({
  WebView: jest.requireActual<typeof import('../../../../../jest/FakeWebView')>('../../../../../jest/FakeWebView')
    .FakeWebView,
}));
jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: mockOpenLink }) }));

const site = 'https://www.zandoro.example';
const results = `${site}/travel-packages/search/cars?request_source=zandoro_widget`;
const onSearchSubmit = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setEnvironment('prod'));
});
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const draw = (activeTab: 'cars' | 'cruises' = 'cars') => (
  <TravelBundleWidget activeTab={activeTab} isHidden={false} onSearchSubmit={onSearchSubmit} />
);
const say = (message: object, url = `${site}/`) =>
  act(async () => webPage.props.onMessage?.({ nativeEvent: { url, data: JSON.stringify(message) } }));
const endLoad = () => act(async () => webPage.props.onLoadEnd?.());
const leadOn = (url: string) =>
  act(async () => webPage.props.onShouldStartLoadWithRequest?.(makeLoadRequest('Android', url)));
const isLoading = () => screen.queryByTestId('travel-bundle-widget-loading') !== null;

test('is ready when the widget says so, or two seconds after its page has loaded', async () => {
  const { rerenderAsync } = await renderComponent(draw());
  await say({ type: 'widget-ready' }, 'https://other.example/');
  expect(isLoading()).toBe(true);
  await say({ type: 'widget-ready' });
  expect(isLoading()).toBe(false);

  await rerenderAsync(draw('cruises'));
  await endLoad();
  await wait(1900);
  expect(isLoading()).toBe(true);
  await wait(100);
  expect(isLoading()).toBe(false);
});

test('results open once, however often the widget tells of them', async () => {
  await renderComponent(draw());
  expect(await leadOn(results)).toBe(false);
  await say({ type: 'search-submitted', submitUrl: results });
  await wait(500);
  await leadOn(results);
  expect(mockOpenLink.mock.calls).toEqual([[results]]);
  expect(onSearchSubmit).toHaveBeenCalledTimes(2);
  await wait(500);
  await say({ type: 'search-submitted', submitUrl: results });
  expect(mockOpenLink).toHaveBeenCalledTimes(2);
});

test.each([
  ["a stranger's page", 'https://other.example/', results],
  ['the widget about a stranger', `${site}/`, 'https://other.example/'],
])('%s opens nothing', async (_sender, url, submitUrl) => {
  await renderComponent(draw());
  await say({ type: 'search-submitted', submitUrl }, url);
  expect(mockOpenLink).not.toHaveBeenCalled();
});

test('cruises go on in place, also after a failure, until another category is chosen', async () => {
  const { rerenderAsync } = await renderComponent(draw('cruises'));
  expect(await leadOn(`${site}/cruise/search?to=sea`)).toBe(false);
  const cruise = { uri: `${site}/cruise/search?to=sea&src=mobileApp` };
  expect(webPage.props.source).toMatchObject(cruise);
  expect(await leadOn(cruise.uri)).toBe(true);

  await act(async () => webPage.props.onError?.({ nativeEvent: { url: cruise.uri, description: '' } }));
  await say({ type: 'widget-ready' });
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(isLoading()).toBe(true);
  expect(webPage.props.source).toMatchObject(cruise);

  await rerenderAsync(draw());
  expect(webPage.props.source).toMatchObject({ html: expect.stringContaining('active-tab-item="cars"') });
});

test('the local hotel company has no such partner', async () => {
  store.dispatch(setEnvironment('local'));
  await renderComponent(draw());
  expect(screen.toJSON()).toBeNull();
});
