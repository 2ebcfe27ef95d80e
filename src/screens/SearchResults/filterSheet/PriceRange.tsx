/*
 * Edits the lowest and highest amount, in money or points, through two fields and a slider. The
 * hotels give the outer limits, the pending filter gives the current ones, and each change is
 * written back to the pending filter. The next render derives fields and slider from it again, so
 * they stay in step without state of their own.
 */
import { StyleSheet, View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';
import { theme } from '@/components/theme/theme';
import { formatCurrency } from '@/content/money/formatCurrency';
import { formatZandoroPoints } from '@/content/money/formatZandoroPoints';

import { type PriceFilter, ViewByOptionEnum } from '../filters/options';
import { getPriceLimits } from '../filters/priceLimits';
import type { FilterValue } from '../filters/useFilterValue';
import { AmountField } from './AmountField';
import { FilterIds } from './FilterIds';
import { isRange, type Limits, limitMax, limitMin } from './limits';
import { PriceRangeSlider } from './PriceRangeSlider';

export interface PriceRangeProps {
  viewMode: ViewByOptionEnum;
  /** Their prices are the limits. */
  properties: readonly SearchResultProperty[];
  filter: FilterValue<PriceFilter>;
}

/** In the hotels' own money, as on their cards. */
function createFormat(properties: readonly SearchResultProperty[]): (amount: number) => string {
  // The first hotel that names a currency decides for all amounts; if none does, the code stays
  // undefined.
  const currencyCode = properties.find(({ roomRates }) => roomRates?.currencyCode)?.roomRates?.currencyCode;
  return (amount) => formatCurrency({ amount, currencyCode, minimumFractionDigits: 0, maximumFractionDigits: 0 });
}

/** The lowest and highest price, typed or drawn. */
export function PriceRange({ viewMode, properties, filter: { pending, setPending } }: PriceRangeProps) {
  const isPoints = viewMode === ViewByOptionEnum.Points;
  // Prices are rounded outwards, so 89.4 and 301.2 give 89 and 302, and no hotel falls outside.
  // Without any prices both ends are 0.
  const available = getPriceLimits(properties);
  const lowest = isPoints ? available.minAvailablePoints : available.minAvailablePrice;
  const highest = isPoints ? available.maxAvailablePoints : available.maxAvailablePrice;
  // An end that the guest hasn't set follows the hotels. The ?? keeps a chosen 0, which || would
  // replace.
  const limits: Limits = {
    lowest,
    highest,
    min: (isPoints ? pending.minPoints : pending.minPrice) ?? lowest,
    max: (isPoints ? pending.maxPoints : pending.maxPrice) ?? highest,
  };
  const formatValue = isPoints ? formatZandoroPoints : createFormat(properties);
  // Takes the change in both units and writes only the one in view, so limits chosen in the other
  // unit survive a switch.
  const set = (points: PriceFilter, money: PriceFilter) => setPending({ ...pending, ...(isPoints ? points : money) });
  const setMin = (min: number) => set({ minPoints: min }, { minPrice: min });
  const setMax = (max: number) => set({ maxPoints: max }, { maxPrice: max });
  // The slider needs both ends in one call: setMin followed by setMax would spread the same
  // pending record twice, and the second call would carry the old minimum.
  const setBoth = (min: number, max: number) =>
    set({ minPoints: min, maxPoints: max }, { minPrice: min, maxPrice: max });

  return (
    <View style={styles.range}>
      <View style={styles.fields}>
        <AmountField
          end="min"
          formatValue={formatValue}
          onChange={(value) => setMin(limitMin(value, limits))}
          testID={FilterIds.priceFilterMinValue}
          value={limits.min}
        />
        <AmountField
          end="max"
          formatValue={formatValue}
          onChange={(value) => setMax(limitMax(value, limits))}
          testID={FilterIds.priceFilterMaxValue}
          value={limits.max}
        />
      </View>
      {isRange(limits) && (
        <PriceRangeSlider formatValue={formatValue} limits={limits} onChange={setBoth} viewMode={viewMode} />
      )}
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  range: { gap: spacing.md, paddingBottom: spacing.sm },
  fields: { flexDirection: 'row', gap: spacing.md },
});
