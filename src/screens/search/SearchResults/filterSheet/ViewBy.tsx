import { View } from 'react-native';

import { useLocale } from '@/content/useLocale';

import { ViewByOptionEnum } from '../filters/options';
import type { FilterValue } from '../filters/useFilterValue';
import type { PriceFilterValue } from '../filters/usePriceFilter';
import { FilterIds } from './FilterIds';
import { FilterSection } from './FilterSection';
import { PriceFilter } from './PriceFilter';
import { RadioRow } from '@/components/forms/choice/RadioRow';

interface ViewByProps {
  filter: FilterValue<ViewByOptionEnum>;
  priceFilter: PriceFilterValue;
}

const options = [
  { viewMode: ViewByOptionEnum.Price, key: 'book.filter.viewByFilter.price' },
  { viewMode: ViewByOptionEnum.Points, key: 'book.filter.viewByFilter.points' },
] as const;

/** Money or points, and below the chosen one its range. */
export function ViewBy({ filter, priceFilter }: ViewByProps) {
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
              <PriceFilter filter={priceFilter} viewMode={viewMode} />
            </View>
          )}
        </View>
      ))}
    </FilterSection>
  );
}
