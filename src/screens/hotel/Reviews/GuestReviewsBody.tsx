/*
 * Lays out guest reviews as a scrolling list with the children as its header, and loads further
 * pages on the way down. Each scroll event passes through follow, which may ask for the next page
 * and then hands the event on for reporting. A failed load with no reviews to show appears in the
 * list's empty slot and is retried with refetch; a failed further page appears in the footer and
 * is retried with fetchNextPage.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { TEST_IDS } from '@/components/testIds';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { useLocale } from '@/content/useLocale';
import { ListCell } from '@/platform/listCell/ListCell';

import { HotelNotice } from '../shared/HotelNotice';
import { useReportEndReached } from '../shared/useReportEndReached';
import { ReviewItem } from './review/ReviewItem';
import type { useGuestReviewsScreen } from './useGuestReviewsScreen';

/**
 * Taken from the hook's return type, so the caller can spread the hook's result in as it is.
 */
type GuestReviewsBodyProps = ReturnType<typeof useGuestReviewsScreen> & {
  /** Above the first review; scrolls with them. */
  children: ReactNode;
  /** Another order is another list. */
  listName: string;
};

/** The reviews one below the other. The next ones are asked for when the guest is half through. */
export function GuestReviewsBody({ children, listName, reviews, ...list }: GuestReviewsBodyProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  const reportScroll = useReportEndReached('reviews', 'Reviews', listName);

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    // Compares the lower edge of the visible part with half the content. With 4000 of content and
    // a window of 800, an offset of 1200 is enough: 1200 + 800 = 2000. Each new page makes the
    // content longer and moves the mark down.
    const isHalfThrough = contentOffset.y + layoutMeasurement.height >= contentSize.height / 2;
    // Scroll events come in quick succession, so a running request has to hold back the next.
    // After a failure scrolling asks no more, and the guest retries from the footer.
    if (isHalfThrough && list.hasNextPage && !list.isFetchingNextPage && !list.hasNextPageFailed) list.fetchNextPage();
    reportScroll(event);
  };
  // FlashList reuses its cells for other items. The key on ReviewItem makes React mount a new one
  // when the review changes, so that an unfolded text or a measured length doesn't pass to another
  // review.
  return (
    <View
      aria-label={t('book.reviews.accessibility.guestReviewsList', { count: reviews.length })}
      role="region"
      style={styles.screen}
      testID={TEST_IDS.reviews_screen_container}
    >
      <FlashList
        CellRendererComponent={ListCell}
        contentContainerStyle={{ paddingBottom: bottom + SPACE_BELOW, paddingHorizontal: theme.spacing.base + gutter }}
        data={reviews}
        ItemSeparatorComponent={ReviewSeparator}
        keyExtractor={(_review, index) => `review-${index}`}
        ListEmptyComponent={
          list.hasFailed ? <HotelNotice message={t('common.errorMessage')} onRetry={list.refetch} /> : null
        }
        ListFooterComponent={<End {...list} />}
        ListHeaderComponent={<View style={styles.header}>{children}</View>}
        onScroll={follow}
        renderItem={({ item }) => <ReviewItem key={item.reviewsSurveyId} review={item} />}
        scrollEventThrottle={16}
        testID={TEST_IDS.reviews_body_list_wrapper}
      />
    </View>
  );
}

const ReviewSeparator = () => (
  <View aria-hidden testID={TEST_IDS.review_separator}>
    <ZANDDivider marginVertical={theme.spacing.xl} />
  </View>
);

/**
 * Loading goes before failure, so the spinner takes the notice's place while a retry runs.
 */
function End({
  isFetchingNextPage,
  hasNextPageFailed,
  fetchNextPage,
}: Omit<GuestReviewsBodyProps, 'children' | 'listName' | 'reviews'>) {
  const { t } = useLocale();
  if (isFetchingNextPage) {
    return (
      <View
        accessibilityLabel={t('book.reviews.accessibility.loadingMoreReviews')}
        accessibilityRole="progressbar"
        style={styles.end}
        testID={TEST_IDS.reviews_body_loading_indicator}
      >
        <LoadingSpinner variant="light" />
      </View>
    );
  }
  return hasNextPageFailed ? <HotelNotice message={t('common.errorMessage')} onRetry={fetchNextPage} /> : null;
}

/**
 * Comes on top of the device's bottom inset, so the last review can be scrolled clear of the edge.
 */
const SPACE_BELOW = 100;

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  header: { gap: theme.spacing.xl, paddingBottom: theme.spacing.xl, paddingTop: theme.spacing.base },
  end: { alignItems: 'center', paddingTop: theme.spacing.xl },
});
