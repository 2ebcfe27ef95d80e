import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { Text } from 'react-native';

import { defer } from '@/auth/testing/defer';
import { makeTokens, storeSession } from '@/auth/testing/tokens';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { EnvironmentScreen } from '@/screens/developer/Environment/EnvironmentScreen';
import { apiClient } from '@/services/http/registry';
import { setHotelCode } from '@/store/slices/bookingSlice';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { useApiClients } from './useApiClients';

const surfaces = {
  data: { mobileSurfaceIdList: { items: [{ _path: '/content/dam/ajo/cart/home/card', surfaceId: 'old' }] } },
};

/** Every answer names the host that gave it. While there is a gate, answers wait before it. */
let gate: Promise<void> | undefined;
axios.defaults.adapter = async (config) => {
  await gate;
  const data = config.url?.includes('surface') ? surfaces : config.baseURL;
  return { data, status: 200, statusText: 'OK', headers: {}, config };
};

const getHost = async () => (await apiClient.get<string>('/host')).data;

/** Stands for all screens that read something. */
function Host() {
  const { data } = useQuery({ queryKey: [QueryKeys.GET_HOTEL_BRANDS], queryFn: getHost });
  return <Text>{`Brands of ${data}`}</Text>;
}

function AccountTab() {
  return (
    <>
      <Host />
      <EnvironmentScreen />
    </>
  );
}
const StayTab = () => null;

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const TabNavigator = () => (
  <Tabs.Navigator>
    <Tabs.Screen component={StayTab} name={Screens.MyStays} />
    <Tabs.Screen component={AccountTab} name={Screens.Account} />
  </Tabs.Navigator>
);

function App() {
  if (!useApiClients()) return null;
  return (
    <NavigationContainer ref={rootNavigationRef}>
      <Root.Navigator>
        <Root.Screen component={TabNavigator} name={Screens.Tabs} />
      </Root.Navigator>
    </NavigationContainer>
  );
}

const choose = (environment: string) => fireEventAsync.press(screen.getByRole('radio', { name: environment }));
const isSignedIn = () => store.getState().auth.user !== null;

test('nothing of the old environment remains, whenever it was asked for', async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  await renderComponent(<App />);
  await act(async () => {
    rootNavigationRef.navigate(Screens.Tabs, { screen: Screens.MyStays, params: { confirmationNumber: '1' } } as never);
  });
  await act(async () => rootNavigationRef.navigate(Screens.Tabs, { screen: Screens.Account }));
  await screen.findByText('Brands of https://www.zandoro.example');
  storeSession(makeTokens('123456'));
  store.dispatch(setHotelCode('87041'));

  const release = defer();
  gate = release.promise;
  const late = contentService.getMobileSurfaceIds().catch(() => undefined);
  await choose('DEV65');
  expect(screen.getByRole('radio', { name: 'DEV65' })).toBeChecked();
  expect(screen.getByText('Brands of undefined')).toBeOnTheScreen();
  expect(isSignedIn()).toBe(false);

  await act(async () => {
    release.resolve();
    await late;
  });
  await screen.findByText('Brands of https://dev65.zandoro.example');
  expect(store.getState().booking.hotelCode).toBe('');
  expect(store.getState().surfaceId).toEqual({});
  expect(JSON.stringify(rootNavigationRef.getRootState())).not.toContain('confirmationNumber');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Account);

  await act(async () => storeSession(makeTokens('123456')));
  await choose('DEV65');
  await waitFor(() => expect(isSignedIn()).toBe(false));
});
