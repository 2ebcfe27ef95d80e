/*
 * Lets the guest tick tiers of points, keeping the choice in the pending price filter until it is
 * applied elsewhere.
 */
import type { PriceFilter } from '../filters/options';
import type { PointRangeOption } from '../filters/priceLimits';
import type { FilterValue } from '../filters/useFilterValue';
import { CheckboxList } from './CheckboxFilter';
import { toggle } from './countOptions';
import { PointRangeRow } from './PointRangeRow';

interface PointRangesProps {
  tiers: readonly PointRangeOption[];
  filter: FilterValue<PriceFilter>;
}

export function PointRanges({ tiers, filter: { pending, setPending } }: PointRangesProps) {
  // Missing ranges give an empty set, so no tier is ticked.
  const selected = new Set(pending.ranges);
  const selectTier = (tier: number) => {
    const ranges = [...toggle(selected, tier)];
    // Limits set before the tiers were known would go on filtering unseen.
    const limits = { minPoints: undefined, maxPoints: undefined };
    // With tiers 2 and 3 ticked, pressing 3 leaves [2]; pressing 2 then stores undefined, not an
    // empty list. Money limits are kept.
    setPending({ ...pending, ...limits, ranges: ranges.length > 0 ? ranges : undefined });
  };
  return (
    <CheckboxList
      RowLabel={PointRangeRow}
      items={tiers.map(({ value, label, active }) => ({ value, label, disabled: !active }))}
      selected={selected}
      selectItem={selectTier}
    />
  );
}
