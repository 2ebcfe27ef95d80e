import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';

import * as mapKey from './hasMapKey';
import { MapView } from './MapView';
import { Marker } from './Marker';

jest.mock('./hasMapKey', () => ({ __esModule: true, hasMapKey: false }));
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: 'Map',
  Marker: 'Marker',
  PROVIDER_GOOGLE: 'google',
}));

afterEach(() => jest.restoreAllMocks());

const hotel = { latitude: 28.5, longitude: -81.2 };
const region = { ...hotel, latitudeDelta: 0.1, longitudeDelta: 0.1 };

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
