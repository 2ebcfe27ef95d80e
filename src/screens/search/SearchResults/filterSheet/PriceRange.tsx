/*
 * Lets the guest set a lowest and highest amount in money or points, by two text fields and a
 * slider that share one set of limits. The limits are worked out anew on each render from the
 * available prices and the chosen values, so nothing is stored here. Each change is written to the
 * filter's pending value, and the fields and slider follow from it on the next render. Typed
 * amounts are first cut to the limits; the slider's pass as they come.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { formatCurrency } from '@/content/money/formatCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { type PriceFilter, ViewByOptionEnum } from '../filters/options';
import type { PriceFilterValue } from '../filters/usePriceFilter';
import { AmountField } from './AmountField';
import { FilterIds } from './FilterIds';
import { isRange, type Limits, limitMax, limitMin } from './limits';
import { PriceRangeSlider } from './PriceRangeSlider';

export interface PriceRangeProps {
  viewMode: ViewByOptionEnum;
  filter: PriceFilterValue;
}

/** The lowest and highest price, typed or drawn. Nothing while no price is known: limits would be mere guesses. */
export function PriceRange({ viewMode, filter }: PriceRangeProps) {
  const { applied, pending, setPending, currencyCode } = filter;
  const isPoints = viewMode === ViewByOptionEnum.Points;
  const language = useAppSelector(selectLanguage);
  const [cheapest, dearest] = isPoints
    ? [filter.minAvailablePoints, filter.maxAvailablePoints]
    : [filter.minAvailablePrice, filter.maxAvailablePrice];
  // Limits chosen for other dates may lie where no price is any more: they can still be seen and changed.
  const chosen = [applied, pending].flatMap(({ minPrice, maxPrice, minPoints, maxPoints }) =>
    (isPoints ? [minPoints, maxPoints] : [minPrice, maxPrice]).filter((limit) => limit !== undefined),
  );
  // The ends take in both applied and pending limits. With prices from 89 to 302 and a chosen
  // maximum of 60, the range runs from 60 to 302; without this the chosen 60 would lie outside it.
  const lowest = Math.min(cheapest, ...chosen);
  const highest = Math.max(dearest, ...chosen);
  // An end that hasn't been chosen falls back to the end of the range, so untouched limits span
  // everything. The pending values count here, not the applied ones.
  const limits: Limits = {
    lowest,
    highest,
    min: (isPoints ? pending.minPoints : pending.minPrice) ?? lowest,
    max: (isPoints ? pending.maxPoints : pending.maxPrice) ?? highest,
  };
  /** In the hotels' own money, as on their cards. */
  const formatMoney = (amount: number) =>
    formatCurrency({ amount, currencyCode, minimumFractionDigits: 0, maximumFractionDigits: 0 });
  const formatPoints = (points: number) => formatPointsString(language, points);
  const formatValue = isPoints ? formatPoints : formatMoney;
  // Callers give the change in both units and only the one in view is merged. Setting a minimum of
  // 5000 in points writes minPoints and leaves minPrice as it was, so switching the view doesn't
  // lose the other limits.
  const set = (points: PriceFilter, money: PriceFilter) => setPending({ ...pending, ...(isPoints ? points : money) });
  const setMin = (min: number) => set({ minPoints: min }, { minPrice: min });
  const setMax = (max: number) => set({ maxPoints: max }, { maxPrice: max });
  // Both ends go in one update. Calling setMin and then setMax would spread the same pending value
  // of this render twice, and the second call would put the old minimum back.
  const setBoth = (min: number, max: number) =>
    set({ minPoints: min, maxPoints: max }, { minPrice: min, maxPrice: max });

  // A dearest price of 0 means that none is known. The test is on dearest and not on highest,
  // because a limit chosen earlier would lift highest above 0 and show a range without any prices.
  // It comes after the hooks, which have to run on every render.
  if (dearest === 0) return null;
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
