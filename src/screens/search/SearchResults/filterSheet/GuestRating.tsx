/*
 * Offers a lowest guest rating as radio buttons, with stars before each choice but "all". The
 * given hotels only decide whether the section is shown; a choice goes straight into the pending
 * filter value and counts once it is applied.
 */
import type { SearchResultProperty } from '@/booking/search/types';
import { getRating } from '@/components/PropertyCard/cardTexts';
import { useLocale } from '@/content/useLocale';

import { GuestRatingOptionEnum } from '../filters/options';
import type { FilterValue } from '../filters/useFilterValue';
import { FilterIds } from './FilterIds';
import { RadioButtonFilter } from './RadioButtonFilter';

interface GuestRatingProps {
  properties: readonly SearchResultProperty[];
  filter: FilterValue<GuestRatingOptionEnum>;
}

/** Where no hotel is rated, any choice but "all" would leave none. */
export function GuestRating({ properties, filter }: GuestRatingProps) {
  const { t } = useLocale();
  // Stops at the first hotel for which getRating returns something truthy; with an empty list it
  // finds none, so nothing is drawn. Hiding the section doesn't touch the pending value.
  if (!properties.some(getRating)) return null;
  // The rating only sets the number of stars drawn, while the enum value is what gets stored.
  // "All" has no rating and so gets no stars.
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
