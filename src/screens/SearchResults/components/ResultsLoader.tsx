/*
 * Draws the map or list placeholder according to isListView; the gutter hook runs before the early
 * return, since hooks must run on each render.
 */
import { View } from 'react-native';

import { ListViewLoader } from '@/components/PropertyCard/ListViewLoader';

import { MapViewLoader } from '../map/MapViewLoader';
import { useGutter } from './useGutter';

/** Stands in for the view that will come. */
export function ResultsLoader({ isListView }: { isListView: boolean }) {
  const gutter = useGutter();
  if (!isListView) return <MapViewLoader />;
  return (
    <View style={{ flex: 1, paddingHorizontal: gutter }}>
      <ListViewLoader />
    </View>
  );
}
