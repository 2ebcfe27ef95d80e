/*
 * Shows a list of stays in one of four states: loading, failed, empty or filled. The tab object
 * brings the state and the actions, and the caller brings the stays and how to draw one, so the
 * component needs no knowledge of a stay's shape. The kind of list picks the texts, the test ID
 * and whether a footer follows.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { ListCell } from '@/platform/listCell/ListCell';
import { swipedPage } from '@/platform/swipe/swipeStyles';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';

import { MissingStay } from './MissingStay';
import { StaysEmptyState } from './StaysEmptyState';
import type { StaysTab } from './useStaysTab';

/**
 * `emptyState` is the beginning of three keys, completed below with `.body`, `.cta` and
 * `.headline`. `missingStay` is the end of one: for `past` it becomes
 * 'account.membership.assistance.missingStay.pastStays'.
 */
const texts = {
  upcoming: { emptyState: 'stays.emptyState.upcoming', missingStay: 'upcomingStays' },
  past: { emptyState: 'stays.inStays.emptyState.past', missingStay: 'pastStays' },
  cancelled: { emptyState: 'stays.inStays.emptyState.canceled', missingStay: 'canceledStays' },
};

interface StaysListProps<Stay> {
  tab: StaysTab;
  stays: readonly Stay[];
  /**
   * May return an empty string; the list then makes up a key from the kind of list and the
   * position.
   */
  getConfirmationNumber: (stay: Stay) => string;
  renderStay: (stay: Stay) => ReactElement;
}

/** One of the lists of stays, or why there is none. */
export function StaysList<Stay>({ tab, stays, getConfirmationNumber, renderStay }: StaysListProps<Stay>) {
  const { t } = useLocale();
  const gutter = useGutter();
  const { emptyState, missingStay } = texts[tab.stayType];
  const missingStayKey = `account.membership.assistance.missingStay.${missingStay}`;
  // The order matters: loading and failure are ruled out before the length is looked at, or a list
  // that hasn't arrived would be shown as having no stays.
  if (tab.isLoading) return <FullscreenLoadingSpinner />;
  if (tab.hasFailed) return <LoadTrouble onRetry={tab.retry} title={t('stays.loadFailed')} />;
  if (stays.length === 0) {
    return (
      <StaysEmptyState
        body={t(`${emptyState}.body`)}
        ctaLabel={t(`${emptyState}.cta`)}
        headline={t(`${emptyState}.headline`)}
        onCallMemberServices={tab.handleCallMemberServicesPress}
        onCtaPress={tab.handleSearchHotelsPress}
        secondaryMessageKey={missingStayKey}
      />
    );
  }
  // A stay without a number at position 3 of the past list gets the key 'past-3'. The upcoming
  // list has no footer, so there the question about a missing stay appears only when the list is
  // empty.
  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={{ paddingHorizontal: theme.spacing.base + gutter, paddingVertical: theme.spacing.base }}
      data={stays}
      ItemSeparatorComponent={Gap}
      keyExtractor={(stay, index) => getConfirmationNumber(stay) || `${tab.stayType}-${index}`}
      ListFooterComponent={
        tab.stayType === 'upcoming' ? null : (
          <MissingStay missingStayKey={missingStayKey} onCallMemberServices={tab.handleCallMemberServicesPress} />
        )
      }
      overrideProps={SCROLLER}
      renderItem={({ item }) => renderStay(item)}
      testID={`${tab.stayType}-stays-list`}
    />
  );
}

/** The list's own `style` goes to the frame around what scrolls. */
const SCROLLER = { style: swipedPage };

/**
 * Kept outside the component so that its identity doesn't change from one render to the next.
 */
const Gap = () => <View style={{ height: theme.spacing.base }} />;
