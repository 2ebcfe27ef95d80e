import { ListViewLoader } from '@/components/PropertyCard/ListViewLoader';

import { MapViewLoader } from '../map/MapViewLoader';

export const ResultsLoader = ({ isListView }: { isListView: boolean }) =>
  isListView ? <ListViewLoader /> : <MapViewLoader />;
