/*
 * Offers money and points as radio rows and opens the price filter under the chosen one. Both the
 * choice and the range work on pending values, so nothing here applies them. As the rows compare
 * themselves with the same pending value, exactly one range is drawn while that value is one of
 * the two options.
 */
import { View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { useLocale } from '@/content/useLocale';

import { type PriceFilter as PriceFilterRecord, ViewByOptionEnum } from '../filters/options';
import type { FilterValue } from '../filters/useFilterValue';
import { FilterIds } from './FilterIds';
import { FilterSection } from './FilterSection';
import { PriceFilter } from './PriceFilter';
import { RadioRow } from './RadioRow';

interface ViewByProps {
  filter: FilterValue<ViewByOptionEnum>;
  priceFilter: FilterValue<PriceFilterRecord>;
  properties: readonly SearchResultProperty[];
}

/**
 * The order here is the order on the sheet.
 */
const options = [
  { viewMode: ViewByOptionEnum.Price, key: 'book.filter.viewByFilter.price' },
  { viewMode: ViewByOptionEnum.Points, key: 'book.filter.viewByFilter.points' },
] as const;

/** Money or points, and below the chosen one its range. */
export function ViewBy({ filter, priceFilter, properties }: ViewByProps) {
  // Choosing another row only sets the view mode. The price filter's pending record isn't reset,
  // so limits set for money are still there when the guest returns from points.
  const { t } = useLocale();
  return (
    <FilterSection defaultExpanded testID={FilterIds.viewByFilterAccordion} title={t('book.filter.viewByFilter.title')}>
      {options.map(({ viewMode, key }) => (
        <View key={viewMode}>
          <RadioRow
            isSelected={filter.pending === viewMode}
            label={t(key)}
            onSelect={() => filter.setPending(viewMode)}
            radioTestID={`${FilterIds.viewByFilterOption}-${viewMode}`}
            testID={`${FilterIds.viewByOptionRow}-${viewMode}`}
          />
          {filter.pending === viewMode && (
            <View testID={viewMode === ViewByOptionEnum.Price ? FilterIds.viewByPriceContent : undefined}>
              <PriceFilter filter={priceFilter} properties={properties} viewMode={viewMode} />
            </View>
          )}
        </View>
      ))}
    </FilterSection>
  );
}
