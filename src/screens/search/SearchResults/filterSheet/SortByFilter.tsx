import { useLocale } from '@/content/useLocale';

import { SortOptionEnum } from '../filters/options';
import type { FilterValue } from '../filters/useFilterValue';
import { FilterIds } from './FilterIds';
import { RadioButtonFilter } from './RadioButtonFilter';

const options = [
  { value: SortOptionEnum.Distance, key: 'book.filter.sortByFilter.distance' },
  { value: SortOptionEnum.PriceLowHigh, key: 'book.filter.sortByFilter.priceLowHigh' },
  { value: SortOptionEnum.PriceHighLow, key: 'book.filter.sortByFilter.priceHighLow' },
  { value: SortOptionEnum.RatingHighLow, key: 'book.filter.sortByFilter.guestRatingHighLow' },
] as const;

export function SortByFilter({ filter }: { filter: FilterValue<SortOptionEnum> }) {
  const { t } = useLocale();
  return (
    <RadioButtonFilter
      accordionTestID={FilterIds.sortFilterAccordion}
      defaultExpanded
      items={options.map(({ value, key }) => ({ value, label: t(key) }))}
      onSelect={filter.setPending}
      optionTestID={FilterIds.sortFilterOption}
      selected={filter.pending}
      title={t('book.filter.sortByFilter.title')}
    />
  );
}
