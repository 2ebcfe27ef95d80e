/*
 * Lays three small squares and the pin over the drawn ground, in a box of fixed size. The hook
 * owns the shared values and keeps them moving; this component turns those of the squares into a
 * style and hands those of the pin to MapMarker.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';

import { MapGround } from './MapGround';
import { MapMarker } from './MapMarker';
import { useWelcomeMap } from './useWelcomeMap';

const WIDTH = 225;
/**
 * About 189.9 points, so the ground fills its box without margins.
 */
const HEIGHT = (WIDTH * 195) / 231; // the drawing's own proportions
const PIN = { width: 28, height: 36 };

/** Centres, as shares of the map. */
const places = [
  { x: 0.7, y: 0.15, size: 14 },
  { x: 0.28, y: 0.47, size: 16 },
  { x: 0.65, y: 0.65, size: 34 },
];

/** A map on which a hotel is found. */
export function WelcomeMap() {
  const { marker, squares } = useWelcomeMap();
  // One style for all the squares: they fade, shrink and turn together, each around its own
  // centre.
  const turn = useAnimatedStyle(() => ({
    opacity: squares.opacity.get(),
    transform: [{ rotate: `${squares.rotation.get()}deg` }, { scale: squares.scale.get() }],
  }));
  // The sizes of the places serve as keys, so no two may be equal.
  return (
    <View style={styles.map}>
      <MapGround height={HEIGHT} width={WIDTH} />
      {places.map(({ x, y, size }) => (
        <Animated.View
          key={size}
          style={[
            styles.place,
            { height: size, left: WIDTH * x - size / 2, top: HEIGHT * y - size / 2, width: size },
            turn,
          ]}
        />
      ))}
      <MapMarker size={PIN} style={styles.marker} values={marker} />
    </View>
  );
}

/**
 * The marker is placed by the middle of its lower edge, at 53% of the width and 36% of the height:
 * left is 119.25 - 14 = 105.25, top about 68.4 - 36 = 32.4.
 */
const styles = StyleSheet.create({
  map: { alignSelf: 'center', height: HEIGHT, width: WIDTH },
  place: { backgroundColor: theme.onboarding.welcomeMapAccent, borderRadius: 2, position: 'absolute' },
  marker: { left: 0.53 * WIDTH - PIN.width / 2, position: 'absolute', top: 0.36 * HEIGHT - PIN.height },
});
