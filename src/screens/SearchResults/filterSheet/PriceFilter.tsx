import { ViewByOptionEnum } from '../filters/options';
import { getPointRangeOptions } from '../filters/priceLimits';
import { useGetSearchFilters } from '../shared/useGetSearchFilters';
import { PointRanges } from './PointRanges';
import { PriceRange, type PriceRangeProps } from './PriceRange';

/** Points are chosen by tier, or between limits as long as no tiers are known; money always between limits. */
export function PriceFilter({ viewMode, properties, filter }: PriceRangeProps) {
  const { data } = useGetSearchFilters();
  const tiers = viewMode === ViewByOptionEnum.Points ? getPointRangeOptions(properties, data?.['points-tiers']) : [];
  if (tiers.length > 0) return <PointRanges filter={filter} tiers={tiers} />;
  return <PriceRange filter={filter} properties={properties} viewMode={viewMode} />;
}
