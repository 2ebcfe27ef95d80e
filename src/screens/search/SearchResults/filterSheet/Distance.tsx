/*
 * Offers the search distances as radio buttons in the guest's unit. The distances come from the
 * search's filter content, or from a fixed list when that has none to offer. A choice goes into
 * the pending filter value only, and until there is one the radius that was searched with is
 * marked.
 */
import { propertySearchUtils } from '@/booking/search/propertySearchUtils';
import type { FilterOption } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { FALLBACK_DISTANCE_OPTIONS } from '../filters/options';
import type { ResultsFilters } from '../filters/useResultsFilters';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';
import { RadioButtonFilter } from './RadioButtonFilter';

/**
 * Takes the leading whole number of each value, so "10 km" would give 10, and drops values that
 * start with no number. Missing content, an empty list and a list without numbers all end in the
 * fallback, so the section isn't left without choices.
 */
function readDistances(options: readonly FilterOption[] = []): readonly number[] {
  const distances = options
    .map(({ value }) => Number.parseInt(value, 10))
    .filter((distance) => !Number.isNaN(distance));
  return distances.length > 0 ? distances : FALLBACK_DISTANCE_OPTIONS;
}

interface DistanceProps {
  filter: Pick<ResultsFilters['distance'], 'pending' | 'setPending'>;
  /** Counts as chosen until the guest chooses. */
  searchedRadius?: number;
}

export function Distance({ filter, searchedRadius }: DistanceProps) {
  const { t } = useLocale();
  const { data } = useGetSearchFilters();
  const { distanceUnit } = propertySearchUtils.getDistanceUnitAndRadius();
  // Any unit other than 'mile' is shown as kilometres.
  const unit = t(distanceUnit === 'mile' ? 'common.miles' : 'common.km');
  const items = readDistances(data?.['distance-options']).map((distance) => ({
    value: distance,
    label: String(distance),
    accessibilityLabel: t('book.filter.distanceFilter.accessibilityLabel', { distance, unit }),
  }));
  return (
    <RadioButtonFilter
      items={items}
      onSelect={(maxDistance) => filter.setPending({ maxDistance })}
      prefixText={unit}
      selected={filter.pending.maxDistance ?? searchedRadius}
      title={t('book.filter.distanceFilter.title')}
    />
  );
}
