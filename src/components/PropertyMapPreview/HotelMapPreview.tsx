/*
 * Picks one of three results from the coordinates, the screen's focus and a one-way arrival flag:
 * nothing, an empty box, or the still map. The flag is set by the end of the navigation transition
 * or by a timer, whichever comes first, and stays set while this component is mounted. Losing
 * focus therefore swaps the map for the box, and coming back shows the map without a new wait.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { RouteParams } from '@/navigation/routeParams';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import type { Coordinate } from '@/platform/maps/types';

import { PROPERTY_MAP_PREVIEW_HEIGHT, PropertyMapPreview } from './PropertyMapPreview';

/**
 * Upper limit of the wait: where no transitionEnd arrives, the map still comes after half a
 * second.
 */
const LONGEST_TRANSITION_MS = 500;
const SPAN = { latitudeDelta: 0.0003, longitudeDelta: 0.01 };

interface HotelMapPreviewProps extends Coordinate {
  onPress: () => void;
}

/** Where the hotel is. A map is heavy: it comes when the page has arrived, and rests while other screens cover it. */
export function HotelMapPreview({ latitude, longitude, onPress }: HotelMapPreviewProps) {
  const isFocused = useSafeIsFocused();
  const hasArrived = useHasArrived();
  // Stands below both hooks, since hooks must run in the same order at each render.
  if (!latitude || !longitude) return null;
  // The box is as high as the map, so the content below keeps its place when the map comes or
  // goes.
  if (!hasArrived || !isFocused) return <View style={{ height: PROPERTY_MAP_PREVIEW_HEIGHT }} />;
  return <PropertyMapPreview onPress={onPress} region={{ latitude, longitude, ...SPAN }} />;
}

function useHasArrived(): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const arrive = () => setHasArrived(true);
    const timer = setTimeout(arrive, LONGEST_TRANSITION_MS);
    const stopListening = navigation.addListener('transitionEnd', arrive);
    // Drops both sources on unmount, so neither reports to a component that is gone.
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [navigation]);
  return hasArrived;
}
