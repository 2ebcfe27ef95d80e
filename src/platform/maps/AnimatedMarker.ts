import Animated from 'react-native-reanimated';

import { Marker } from './Marker';

/** A marker whose coordinate can come from a running animation. */
export const AnimatedMarker = Animated.createAnimatedComponent(Marker);
