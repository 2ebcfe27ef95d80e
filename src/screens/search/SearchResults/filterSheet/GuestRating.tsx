import { useLocale } from '@/content/useLocale';

import { GuestRatingOptionEnum } from '../filters/options';
import type { FilterValue } from '../filters/useFilterValue';
import { FilterIds } from './FilterIds';
import { RadioButtonFilter } from './RadioButtonFilter';

export function GuestRating({ filter }: { filter: FilterValue<GuestRatingOptionEnum> }) {
  const { t } = useLocale();
  const items = [
    { value: GuestRatingOptionEnum.All, label: t('book.filter.guestRatingFilter.allRatings') },
    {
      value: GuestRatingOptionEnum.Five,
      rating: 5,
      label: t('book.filter.guestRatingFilter.fiveStars'),
      accessibilityLabel: t('book.filter.guestRatingFilter.fiveStarsAccessibility'),
    },
    { value: GuestRatingOptionEnum.Four, rating: 4, label: t('book.filter.guestRatingFilter.fourStarsAndUp') },
    { value: GuestRatingOptionEnum.Three, rating: 3, label: t('book.filter.guestRatingFilter.threeStarsAndUp') },
    { value: GuestRatingOptionEnum.Two, rating: 2, label: t('book.filter.guestRatingFilter.twoStarsAndUp') },
  ];
  return (
    <RadioButtonFilter
      accordionTestID={FilterIds.guestRatingFilterAccordion}
      items={items}
      onSelect={filter.setPending}
      optionTestID={FilterIds.guestRatingFilterOption}
      selected={filter.pending}
      title={t('book.filter.guestRatingFilter.title')}
    />
  );
}
