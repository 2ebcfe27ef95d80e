/*
 * Offers the hotel brands from the search's filter content as checkboxes, each counted over the
 * given hotels by OptionsFilter. When the guest books with points, brands on the app config's
 * non-participating list are left out first.
 */
import type { SearchResultProperty } from '@/booking/search/types';
import { brandIdInList } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import type { FilterValue } from '../filters/useFilterValue';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';
import { OptionsFilter } from './OptionsFilter';

interface BrandsProps {
  properties: readonly SearchResultProperty[];
  filter: FilterValue<ReadonlySet<string>>;
}

/** With points, only the brands that take them. */
export function Brands({ properties, filter }: BrandsProps) {
  const { t } = useLocale();
  const { data } = useGetSearchFilters();
  const { zrNonParticipatingBrands } = useAppConfig();
  const bookWithPoints = useAppSelector(selectBookWithPoints);
  // OptionsFilter matches codes exactly, so the options and the hotels' brands are both put in
  // upper case; otherwise "ab" and "AB" would count as different brands and show 0. The chosen set
  // therefore holds upper-case codes too. A hotel with a missing or empty brand becomes an empty
  // array, which flatMap drops.
  const brands = (data?.['hotel-brands'] ?? [])
    .filter(({ value }) => !bookWithPoints || !brandIdInList(zrNonParticipatingBrands, value))
    .map(({ value, name }) => ({ value: value.toUpperCase(), name }));
  return (
    <OptionsFilter
      filter={filter}
      found={properties.flatMap(({ brand }) => brand?.toUpperCase() || [])}
      options={brands}
      title={t('book.filter.brandsFilter.title')}
    />
  );
}
