import { ViewByOptionEnum } from '../filters/options';
import type { PriceFilterValue } from '../filters/usePriceFilter';
import { CheckboxList, toggle } from './CheckboxFilter';
import { PointRangeRow } from './PointRangeRow';
import { PriceRange, type PriceRangeProps } from './PriceRange';

function PointRanges({ filter }: { filter: PriceFilterValue }) {
  const { pending, setPending, rangeOptions } = filter;
  const selected = new Set(pending.ranges);
  const selectTier = (tier: number) => {
    const ranges = [...toggle(selected, tier)];
    // Limits set before the tiers were known would go on filtering unseen.
    const limits = { minPoints: undefined, maxPoints: undefined };
    setPending({ ...pending, ...limits, ranges: ranges.length > 0 ? ranges : undefined });
  };
  return (
    <CheckboxList
      RowLabel={PointRangeRow}
      items={rangeOptions.map(({ value, label, active }) => ({ value, label, disabled: !active }))}
      selected={selected}
      selectItem={selectTier}
    />
  );
}

/** Points are chosen by tier, or between limits as long as no tiers are known; money always between limits. */
export function PriceFilter({ viewMode, filter }: PriceRangeProps) {
  if (viewMode === ViewByOptionEnum.Points && filter.rangeOptions.length > 0) return <PointRanges filter={filter} />;
  return <PriceRange filter={filter} viewMode={viewMode} />;
}
