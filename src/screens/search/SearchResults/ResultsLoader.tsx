import { ListViewLoader } from '@/components/PropertyCard/ListViewLoader';

import { MapViewLoader } from './map/MapViewLoader';

/** Stands in for the view that will come. */
export const ResultsLoader = ({ isListView }: { isListView: boolean }) =>
  isListView ? <ListViewLoader /> : <MapViewLoader />;
