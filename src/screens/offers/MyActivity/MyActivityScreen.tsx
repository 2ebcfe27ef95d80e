/*
 * Shows the balance and filters above a list with one row for each day. The hook supplies the
 * rows, the load state and the props of the filter card, and this component only decides what to
 * show for them. Filters and balance sit in the list's header, so they stay usable while the rows
 * load, fail or are missing. Without a session the whole screen gives way to a notice.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { SessionEnded } from '@/components/NoConnection/SessionEnded';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { ListCell } from '@/platform/listCell/ListCell';

import { ActivityEmptyState } from './ActivityEmptyState';
import { ActivityFiltersCard } from './ActivityFiltersCard';
import { ActivityGroup } from './list/ActivityGroup';
import { DateLabel } from './list/DateLabel';
import { MissingPoints } from './MissingPoints';
import { PlanYourTripBar } from './PlanYourTripBar';
import { useMyActivityScreen } from './useMyActivityScreen';

/** The balance, and day by day what has changed it. */
export function MyActivityScreen() {
  const { t } = useLocale();
  const gutter = useGutter();
  const { isAuthenticated } = useAuthState();
  // Called before the check of the session, because hooks have to run in the same order on each
  // render.
  const { listItems, isLoading, isEmpty, hasFailed, retry, filters } = useMyActivityScreen();
  if (!isAuthenticated) {
    return (
      <View style={styles.screen}>
        <SessionEnded title={t('activity.title')} />
      </View>
    );
  }
  // Emptiness counts only once loading has ended without failure, or a slow or failed load would
  // pass for a member without activity. The one flag drives the empty state, the pinned bar and
  // the footer's padding, which must change together. Spinner and load trouble sit in the list's
  // empty component, so rows that are already there stay visible.
  const canPlan = isEmpty && !isLoading && !hasFailed;
  return (
    <View style={styles.screen}>
      <FlashList
        CellRendererComponent={ListCell}
        contentContainerStyle={{ paddingHorizontal: theme.spacing.base + gutter, paddingVertical: theme.spacing.base }}
        data={listItems}
        keyExtractor={({ date }) => date}
        ListEmptyComponent={
          <>
            {isLoading && <LoadingSpinner style={styles.spinner} variant="light" />}
            {hasFailed && <LoadTrouble onRetry={retry} title={t('activity.loadFailed')} />}
            {canPlan && <ActivityEmptyState />}
          </>
        }
        ListFooterComponent={isLoading ? null : <MissingPoints isAboveBar={canPlan} />}
        ListHeaderComponent={<ActivityFiltersCard {...filters} />}
        // Another filter brings another list, which begins below the filters.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item: { date, activities } }) => (
          <>
            <DateLabel date={date} />
            <ActivityGroup activities={activities} />
          </>
        )}
        showsVerticalScrollIndicator={false}
        testID="my-activity-list"
      />
      {canPlan && <PlanYourTripBar />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  spinner: { alignSelf: 'center', height: 24, marginTop: theme.spacing['2xl'], width: 24 },
});
