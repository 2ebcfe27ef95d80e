import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';

import * as mapKey from './hasMapKey';
import { MapView } from './MapView';
import { Marker } from './Marker';

jest.mock('./hasMapKey', () => ({ __esModule: true, hasMapKey: false }));
const mockRedraw = jest.fn();
jest.mock('react-native-maps', () => {
  const { Component, createElement } = jest.requireActual<typeof import('react')>('react');
  class FakeMarker extends Component {
    redraw = mockRedraw;
    override render = () => createElement('Marker', this.props);
  }
  return { __esModule: true, default: 'Map', Marker: FakeMarker, PROVIDER_GOOGLE: 'google' };
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const hotel = { latitude: 28.5, longitude: -81.2 };
const region = { ...hotel, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const passSecond = () => act(async () => jest.advanceTimersByTime(1000));

test.each([
  [false, undefined, ['ready', 'loaded']],
  [true, 'google', ['ready']],
])('with a key: %p, the map comes from %p and says at first %j', async (hasMapKey, provider, said) => {
  jest.replaceProperty(mapKey, 'hasMapKey', hasMapKey);
  const heard: string[] = [];
  await renderAsync(
    <MapView
      initialRegion={region}
      onMapLoaded={() => heard.push('loaded')}
      onMapReady={() => heard.push('ready')}
      testID="map"
    />,
  );
  const map = screen.getByTestId('map');
  expect(map.props.provider).toBe(provider);
  await fireEventAsync(map, 'mapReady');
  expect(heard).toEqual(said);
});

test('the tip of a pin stands at its place on a map without anchors too', async () => {
  await renderAsync(<Marker accessibilityLabel="pin" anchor={{ x: 0.5, y: 1 }} coordinate={hotel} />);
  await fireEventAsync(screen.getByLabelText('pin'), 'layout', { nativeEvent: { layout: { width: 30, height: 40 } } });
  expect(screen.getByLabelText('pin').props.centerOffset).toEqual({ x: 0, y: -20 });
});

test('on Android a new price on a pin is drawn at once, and again with what comes late', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.useFakeTimers();
  const ref = createRef<object>();
  const { rerenderAsync } = await renderAsync(<Marker coordinate={hotel} look="$90" ref={ref} />);
  expect(ref.current).toHaveProperty('redraw'); // animations move the marker by its reference
  await passSecond();
  mockRedraw.mockClear();
  await rerenderAsync(<Marker coordinate={hotel} look="$95" />);
  expect(mockRedraw).toHaveBeenCalledTimes(1);
  await passSecond();
  expect(mockRedraw).toHaveBeenCalledTimes(2);
});
