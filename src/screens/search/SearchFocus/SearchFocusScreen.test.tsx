import { startCompany } from '../../../../jest/startCompany';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanupAsync, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { mockSignIn } from '@/auth/session/mockSignIn';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import * as location from '@/platform/location/location';
import * as speech from '@/platform/speech/speech';
import type { SpeechListener } from '@/platform/speech/speech';
import { queryClient } from '@/store/queryClient';
import { setUuid } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { SearchFocusScreen } from './SearchFocusScreen';
import { getSpeechLocale } from './useSpeechToText';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/location/location', () => ({
  isLocationSwitchedOn: jest.fn(async () => true),
  requestLocationPermission: jest.fn(async () => 'granted'),
  getCurrentPosition: jest.fn(async () => ({ latitude: 52.52, longitude: 13.4 })),
}));
jest.mock('@/platform/speech/speech', () => ({
  canRecognizeSpeech: () => true,
  requestSpeechPermission: jest.fn(async () => true),
  listenToSpeech: jest.fn(() => jest.fn()),
}));

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

const Stack = createNativeStackNavigator<RouteParams>();

const position = { latitude: 52.52, longitude: 13.4 };
const findPosition = jest.fn();

let company: Awaited<ReturnType<typeof startCompany>>;
beforeAll(async () => {
  company = await startCompany({ today: '2026-05-04' });
});
beforeEach(() => void jest.spyOn(console, 'info').mockImplementation());
afterEach(async () => {
  await cleanupAsync();
  queryClient.clear();
  jest.clearAllMocks();
});
afterAll(() => company.stop());

async function openSearch(params?: RouteParams[typeof Screens.SearchFocus]) {
  await renderAsync(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={rootNavigationRef}>
          <Stack.Navigator>
            <Stack.Screen name={Screens.Tabs}>{() => <Text>Tabs</Text>}</Stack.Screen>
            <Stack.Screen name={Screens.SearchWidget}>{() => <Text>Widget</Text>}</Stack.Screen>
            <Stack.Screen component={SearchFocusScreen} name={Screens.SearchFocus} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget));
  await act(async () => rootNavigationRef.navigate(Screens.SearchFocus, params));
}

const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText('Where to next? Input'), text));
// Not until all is done that the press sets off: that may take its time.
const press = (name: string | RegExp) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
const choose = async (name: string | RegExp) => {
  await screen.findByRole('button', { name });
  await press(name);
};
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
const getSearch = () => store.getState().booking;

test('a place is offered from the third letter on, for just what is typed, and leads to the Book tab', async () => {
  await openSearch();
  await type('or');
  expect(screen.queryAllByRole('header')).toEqual([]);
  await type('orl');
  await screen.findByText('Cities');
  await type('orla');
  expect(screen.queryByText('Cities')).toBeNull();
  await choose('Orlando, FL, USA');
  expect(getSearch()).toMatchObject({ destination: { mainText: 'Orlando' }, searchType: 'text' });
  expect(getRoutes()).toEqual([Screens.Tabs]);
});

test('only the text at which the guest pauses is asked for', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  const listAsked = () => ask.mock.calls.map(([address]) => new URL(address as string).searchParams.get('input'));
  await openSearch();
  for (const text of ['Lis', 'Lisb', 'Lisbo', 'Lisbon']) {
    // oxlint-disable-next-line no-await-in-loop
    await type(text);
  }
  await screen.findByRole('button', { name: 'Lisbon Falls, ME, USA' });
  expect(listAsked().filter(Boolean)).toEqual(['Lisbon', 'Lisbon', 'Lisbon']);
  ask.mockRestore();
});

test('a Chinese name is whole with two characters', async () => {
  await openSearch();
  await type('北');
  expect(screen.queryAllByRole('header')).toEqual([]);
  await type('北京');
  expect(await screen.findByRole('button', { name: 'Beijing, China' })).toBeOnTheScreen();
});

test('a screen that asked for a place gets the guest back', async () => {
  await openSearch({ resetToBookOnSelect: false });
  await type('Lisbon');
  await choose('Lisbon Falls, ME, USA');
  expect(getRoutes()).toEqual([Screens.Tabs, Screens.SearchWidget]);
});

test('no answer is told apart from no places, and may be asked for again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openSearch();
  await type('xqzw');
  await screen.findByText("We're sorry, your search returned 0 results.");
  await company.makeTrouble('/maps/api');
  await type('Berlin');
  await screen.findByText('Something went wrong. Please try again.');
  await company.makeTrouble('/maps/api', 'refused');
  await press('Retry');
  await screen.findByText('No connection');
  await company.endTrouble();
  await press('Retry');
  expect(await screen.findByRole('button', { name: 'Berlin, Germany' })).toBeOnTheScreen();
});

test('the current place is looked for once at a time, and counts until another one is chosen', async () => {
  await openSearch();
  await press('Current Location');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs]));
  const destination = { description: 'Berlin, Germany', ...position };
  expect(getSearch()).toMatchObject({ destination, usedCurrentLocationForSearch: true });

  await cleanupAsync();
  await openSearch();
  const findLater = new Promise<typeof position>((resolve) => findPosition.mockImplementation(() => resolve(position)));
  jest.mocked(location.getCurrentPosition).mockReturnValueOnce(findLater);
  await press('Current Location');
  expect(screen.getByRole('button', { name: 'Current Location' })).toBeDisabled();
  await type('Paris');
  await choose('Paris, France');
  await act(async () => findPosition());
  expect(getSearch()).toMatchObject({ destination: { mainText: 'Paris' }, usedCurrentLocationForSearch: false });
});

test.each([
  [
    'switched off',
    () => jest.mocked(location.isLocationSwitchedOn).mockResolvedValueOnce(false),
    'Please enable location services in your device settings to use current location.',
  ],
  [
    'refused',
    () => jest.mocked(location.requestLocationPermission).mockResolvedValueOnce('denied'),
    'To use current location, please enable location access in Settings.',
  ],
  [
    'unanswered',
    () => jest.mocked(location.requestLocationPermission).mockResolvedValueOnce('undetermined'),
    undefined,
  ],
  [
    'failing',
    () => jest.mocked(location.getCurrentPosition).mockRejectedValueOnce(new Error('No')),
    'Unable to get current location. Please try again.',
  ],
])('a position that is %s is told as such', async (_case, prepare, message) => {
  jest.spyOn(console, 'error').mockImplementation();
  prepare();
  await openSearch();
  await press('Current Location');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe(message);
  expect(screen.getByRole('button', { name: 'Current Location' })).toBeEnabled();
});

const say = async (text: string) => {
  const listener = jest.mocked(speech.listenToSpeech).mock.lastCall?.[1] as SpeechListener;
  await act(async () => listener.onText(text, true));
};

test.each([
  ['Orlando', 'voice', 'Voice'],
  ['Orland', 'text', 'Text'],
])('a spoken "Orlando" that now reads "%s" is chosen by %s', async (text, searchType, reported) => {
  await openSearch({ autoStartVoice: true });
  expect(speech.listenToSpeech).toHaveBeenCalledTimes(1);
  await say('');
  await say('Orlando');
  expect(getSearch().destination.description).toBe('Orlando');
  await type(text);
  await choose('Orlando, FL, USA');
  expect(getSearch()).toMatchObject({ destination: { secondaryText: 'FL, USA' }, searchType });
  expect(experiencePlatform.sendEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({
      searchSelection: { selection: 'Orlando, FL, USA', searchType: reported, searchInput: text },
    }),
  );
});

test('listening ends with a second press, and with the screen', async () => {
  const stop = jest.fn();
  jest.mocked(speech.listenToSpeech).mockReturnValue(stop);
  await openSearch();
  await press('Use voice to search');
  await press('Use voice to search');
  expect(stop).toHaveBeenCalledTimes(1);
  await say('Too late');
  expect(screen.queryByDisplayValue('Too late')).toBeNull();
  await press('Use voice to search');
  await act(async () => rootNavigationRef.goBack());
  expect(stop).toHaveBeenCalledTimes(2);
});

const refuse = () => act(async () => jest.mocked(speech.listenToSpeech).mock.lastCall?.[1].onError('not-allowed'));

test.each([
  ['when it is asked for', false, async () => undefined],
  ['by a browser, which asks as it begins to listen', true, refuse],
])('a microphone refused %s is said', async (_name, isAllowed, refuseLater) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(speech.requestSpeechPermission).mockResolvedValueOnce(isAllowed);
  await openSearch({ autoStartVoice: true });
  await refuseLater();
  expect(showAlert).toHaveBeenCalledWith('Microphone Permission Required', expect.anything(), expect.anything());
});

test.each([
  ['de-de', 'de-DE'],
  ['es-xl', 'es-ES'],
  ['fr-CA', 'fr-CA'],
  ['ja-jp', 'en-US'],
])('the app in %s listens in %s', (language, locale) => expect(getSpeechLocale(language)).toBe(locale));

test('a member takes up an earlier search, or goes to a hotel of the wishlist', async () => {
  store.dispatch(setUuid('device'));
  await mockSignIn('greta@guests.example');
  await openSearch();
  await screen.findByText('Wishlist');
  await choose(/^Orlando, FL, USA/);
  expect(getSearch()).toMatchObject({ destination: { placeId: 'town-4167147' }, adults: 2, children: 0 });
  expect(getRoutes()).toEqual([Screens.Tabs]);
});
