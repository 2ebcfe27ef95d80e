/*
 * Offers the amenities from the search's filter content as checkboxes counted over the given
 * hotels. The hotels' codes are flattened into one list for OptionsFilter to count, and a hotel
 * without amenities adds nothing to it. Until the content is there the options are empty, so no
 * section is drawn.
 */
import type { SearchResultProperty } from '@/booking/search/types';
import { useLocale } from '@/content/useLocale';

import type { FilterValue } from '../filters/useFilterValue';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';
import { OptionsFilter } from './OptionsFilter';

interface AmenitiesProps {
  properties: readonly SearchResultProperty[];
  filter: FilterValue<ReadonlySet<string>>;
}

export function Amenities({ properties, filter }: AmenitiesProps) {
  const { t } = useLocale();
  const { data } = useGetSearchFilters();
  return (
    <OptionsFilter
      filter={filter}
      found={properties.flatMap(({ amenities }) => amenities ?? [])}
      options={data?.amenities ?? []}
      title={t('book.filter.amenitiesFilter.title')}
    />
  );
}
