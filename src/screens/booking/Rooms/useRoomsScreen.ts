/*
 * Brings together the hotel, the offered rooms, the guest's price mode and filters, and the
 * selection of a rate into one object for the screen. The guest's choices run on two tracks:
 * controls get the current values, while the list is built from copies that follow after a paint.
 * Rooms are loaded for the delayed mode, adapted when a stay is being changed, filtered, and then
 * reported.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { isPaidInPoints } from '@/booking/rates/rateCost';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAfterPaint } from '@/platform/afterPaint/useAfterPaint';

import { useSelectRate } from '../shared/selectRate/useSelectRate';
import { useHotelDetails } from './data/useHotelDetails';
import { useOfferedRooms } from './data/useOfferedRooms';
import { useOfferedStay } from './data/useOfferedStay';
import { useReportRefinement } from './events/useReportRefinement';
import { useReportRooms } from './events/useReportRooms';
import { filterRooms, type RoomFilter } from './filters/roomFilters';
import { usePriceMode } from './filters/usePriceMode';
import { useRoomFilters } from './filters/useRoomFilters';
import { useRoomsForChange } from './modifyStay/useRoomsForChange';

/** The rooms that the guest sees, and what a press does. */
export function useRoomsScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.Rooms>>();
  const isChangingStay = params?.fromModifyStay ?? false;
  // Undefined means a new booking. A change whose number is missing gives an empty string, so it
  // stays distinct from a new booking.
  const modifyStayConfirmationNumber = isChangingStay ? (params?.confirmationNumber ?? '') : undefined;
  const { isHotelLoading, hotelTrouble, retryHotel } = useHotelDetails();
  const { bookWithPoints, isZRParticipant, selectBookWithPoints } = usePriceMode(isChangingStay);
  const { chosenFilters, toggleFilter } = useRoomFilters();
  const { isSelecting, selectRate } = useSelectRate(modifyStayConfirmationNumber);

  // What was pressed answers at once, the rooms a moment later.
  const shown = {
    bookWithPoints: useAfterPaint(bookWithPoints),
    filters: useAfterPaint(chosenFilters),
    isSelecting: useAfterPaint(isSelecting),
  };
  const offered = useOfferedRooms(shown.bookWithPoints);
  const stay = useOfferedStay();
  const rooms = useRoomsForChange(offered.rooms, isChangingStay);
  // After the chosen filters, a room stays only if at least one rate is paid in the shown way:
  // with points chosen, a room with only money rates disappears. The delayed mode is used here
  // too, so that rooms and their rates switch together.
  const shownRooms = filterRooms(rooms, shown.filters).filter(({ rates }) =>
    rates.some((rate) => isPaidInPoints(rate) === shown.bookWithPoints),
  );
  // Rooms that pass by while the right ones load may have no rate of the wanted kind.
  const isLoading = offered.isLoading || isHotelLoading || (offered.isPassing && shownRooms.length === 0);

  const { priceDisplayType, resortFee, pricesFailed, hasCanadaCCRate } = offered;
  const report = useReportRefinement({ isChangingStay, priceDisplayType });
  // While rooms load, or after a failure, the list may be empty for reasons other than
  // availability; isReady is false then, so noRoomsAvailable does not count as an answer.
  useReportRooms({
    isReady: !isLoading && !hotelTrouble && !pricesFailed,
    isChangingStay,
    noRoomsAvailable: shownRooms.length === 0,
    priceDisplayType,
    resortFee,
    hasCanadaCCRate,
  });

  // The spread comes first so that the isLoading below, which also covers the hotel and passing
  // rooms, replaces the narrower one from offered.
  return {
    ...offered,
    isLoading,
    hotelTrouble,
    // The hotel goes first, and prices are tried again only if they had failed when this function
    // was created. If retryHotel rejects, the prices are not retried.
    retryHotel: async () => {
      await retryHotel();
      if (pricesFailed) await offered.retryPrices();
    },
    isChangingStay,
    isZRParticipant,
    hasRooms: shownRooms.length > 0,
    bookWithPoints,
    chosenFilters,
    // Reports what toggleFilter returns, because chosenFilters in this closure still holds the
    // filters from before the press.
    pressFilter: (filter: RoomFilter) => report(toggleFilter(filter), bookWithPoints),
    // A refused switch is not reported, and the caller learns of it from the result. The new value
    // is passed on directly, since bookWithPoints here is still the old one.
    selectBookWithPoints: (value: boolean): boolean => {
      const isAllowed = selectBookWithPoints(value);
      if (isAllowed) report(chosenFilters, value);
      return isAllowed;
    },
    list: {
      rooms: shownRooms,
      resortFee,
      isRateMissing: offered.isRateMissing,
      roomImages: offered.roomImages,
      isLoadingImage: offered.isLoadingRoomImages,
      bookWithPoints: shown.bookWithPoints,
      priceDisplayType,
      isZRParticipant,
      modifyStayConfirmationNumber,
      stay,
      onSelectRate: selectRate,
      disabled: shown.isSelecting || offered.isPassing,
    },
  };
}
