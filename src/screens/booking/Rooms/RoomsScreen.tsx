/*
 * Draws the room choice for the selected hotel. The header is there from the first render, and
 * OfferedRooms joins it once useBookingSeed reports that it is ready. OfferedRooms takes its data
 * and handlers from useRoomsScreen and shows hotel trouble, a spinner, a price failure or the
 * rooms themselves. In the last case a press on a chip goes back to that hook, and the list it
 * returns is drawn again from the top.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { HotelTrouble } from '@/screens/hotel/shared/HotelTrouble';

import { FilterChips } from './filters/FilterChips';
import type { RoomFilter } from './filters/roomFilters';
import { PriceHeader } from './header/PriceHeader';
import { RoomsHeader } from './header/RoomsHeader';
import { CurrentStayPanel } from './modifyStay/CurrentStayPanel';
import { ModifyStayEmptyState } from './modifyStay/ModifyStayEmptyState';
import { RoomsList } from './RoomsList';
import { useBookingSeed } from './useBookingSeed';
import { useRoomsScreen } from './useRoomsScreen';

/** The rooms of the chosen hotel, and what each costs. */
export function RoomsScreen() {
  const isReady = useBookingSeed();
  return (
    <View style={styles.screen}>
      <RoomsHeader />
      {isReady && <OfferedRooms />}
    </View>
  );
}

/**
 * Stands apart from RoomsScreen so that useRoomsScreen first runs when the seed is ready. Hooks
 * can't be called under a condition, but a component can be mounted under one.
 */
function OfferedRooms() {
  const { t } = useLocale();
  const listRef = useRef<FlashListRef<RoomTypeGroup>>(null);
  const screen = useRoomsScreen();
  const { list, isChangingStay } = screen;

  // The order of these three checks is a ranking: trouble with the hotel hides the spinner, and
  // the spinner hides a price failure.
  if (screen.hotelTrouble) {
    // Only 'failed' gets a retry handler; for any other trouble HotelTrouble receives undefined.
    return (
      <View style={styles.trouble}>
        <HotelTrouble onRetry={screen.hotelTrouble === 'failed' ? () => void screen.retryHotel() : undefined} />
      </View>
    );
  }
  if (screen.isLoading) {
    return (
      <View style={styles.rooms} testID="global-activity-indicator">
        <FullscreenLoadingSpinner />
      </View>
    );
  }
  if (screen.pricesFailed) {
    return (
      <TroubleMessage
        description={t('book.roomsAndRates.failed.description')}
        remedy={{ label: t('common.retry'), onPress: () => void screen.retryPrices() }}
        title={t('book.roomsAndRates.failed.title')}
      />
    );
  }
  // The list has other rooms after a press, so the old scroll offset would no longer fit them. The
  // ref is null while NoRooms stands in place of the list, hence the optional call.
  const pressFilter = (filter: RoomFilter) => {
    screen.pressFilter(filter);
    listRef.current?.scrollToOffset({ animated: false, offset: 0 });
  };
  // The words for a changed stay need both conditions: with one chip on, chosenFilters.length is
  // 1, so isForStay is false and the guest reads the general text. The chips stay above either
  // outcome, so a filter that leaves no rooms can be taken off again.
  return (
    <View style={styles.rooms}>
      {isChangingStay ? (
        <CurrentStayPanel roomImages={screen.roomImages} rooms={screen.rooms} />
      ) : (
        <PriceHeader
          bookWithPoints={screen.bookWithPoints}
          onSelectBookWithPoints={screen.selectBookWithPoints}
          showPointsTab={screen.isZRParticipant}
        />
      )}
      <FilterChips chosen={screen.chosenFilters} onPress={pressFilter} />
      {screen.hasRooms ? (
        <RoomsList {...list} ref={listRef} />
      ) : (
        <NoRooms isForStay={isChangingStay && screen.chosenFilters.length === 0} />
      )}
    </View>
  );
}

/** A stay that is being changed has its own words, unless the guest has only filtered too much. */
function NoRooms({ isForStay }: { isForStay: boolean }) {
  const { t } = useLocale();
  return (
    <ScrollView contentContainerStyle={styles.empty}>
      {isForStay ? (
        <ModifyStayEmptyState />
      ) : (
        <TroubleMessage
          description={t('book.roomsAndRates.emptyState.description')}
          title={t('book.roomsAndRates.emptyState.title')}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  rooms: { flex: 1 },
  trouble: { ...formColumn, padding: theme.spacing.md },
  empty: { flexGrow: 1 },
});
