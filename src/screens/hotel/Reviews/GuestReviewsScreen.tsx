/*
 * Shows the reviews of the hotel in the route params, with its ratings and a sort control above
 * them. The chosen sort is the only state held here; it feeds useGuestReviewsScreen, whose result
 * is spread into GuestReviewsBody. While that hook is loading, a spinner replaces the whole page.
 * After a failure the body is rendered all the same, which keeps the sort control within reach.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { readNumber } from '@/booking/rates/readNumber';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { GuestReviewsBody } from './GuestReviewsBody';
import { GuestReviewOverviewCard } from './overview/GuestReviewOverviewCard';
import { GuestReviewsHeader } from './sort/GuestReviewsHeader';
import { isSameSort, newestFirst, type ReviewsSort } from './sort/sortOptions';
import { useGuestReviewsScreen } from './useGuestReviewsScreen';

const PAGE_SIZE = 20;

/** What guests say of one hotel. */
export function GuestReviewsScreen() {
  const { t } = useLocale();
  const { propertyId, brandId } = useRoute<RouteProp<RouteParams, typeof Screens.Reviews>>().params;
  // The page doesn't wait for this record, hence the optional access and the final 0 for the
  // count.
  const { hotel } = useHotelRecord(propertyId);
  const [sort, setSort] = useState<ReviewsSort>(newestFirst);
  const { sortKey, sortOrder } = sort;
  const list = useGuestReviewsScreen({ propertyId, brandId, pageSize: PAGE_SIZE, sortKey, sortOrder });

  // Setting an equal sort would ask for nothing new, so picking the current one again reloads the
  // list instead.
  const changeSort = (picked: ReviewsSort) => {
    // Another order is another list, which loads by itself.
    if (isSameSort(picked, sort)) list.refetch();
    else setSort(picked);
  };

  if (list.isLoading) {
    return (
      <View
        accessibilityLabel={t('book.reviews.accessibility.loadingGuestReviews')}
        accessibilityRole="progressbar"
        style={styles.loading}
        testID={TEST_IDS.reviews_screen_loading_container}
      >
        <FullscreenLoadingSpinner />
      </View>
    );
  }
  // The count that came with the reviews goes before the one in the hotel's record, even when it
  // is 0.
  return (
    <GuestReviewsBody {...list} listName={`${sortKey} ${sortOrder}`}>
      <GuestReviewOverviewCard rating={readNumber(hotel?.rating)} subRatings={hotel?.subRatings} />
      <GuestReviewsHeader
        onSortChange={changeSort}
        ratingCount={list.ratingCount ?? hotel?.ratingCount ?? 0}
        selectedSort={sort}
      />
    </GuestReviewsBody>
  );
}

const styles = StyleSheet.create({ loading: { backgroundColor: theme.color.background.default.lightest, flex: 1 } });
