/*
 * Returns a function that reports the guest's filters and price mode to analytics, choosing the
 * event by whether a stay is being changed.
 */
import { createRoomRatesRefinementTypeEvent, createRoomsAndRatesRoomRatesEvent } from '@/analytics/events/roomsEvents';
import { toAnalyticsPriceDisplayType } from '@/analytics/events/toAnalyticsPriceDisplayType';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { useLocale } from '@/content/useLocale';

import { findChosen, type RoomFilterId } from '../filters/roomFilters';

interface Screen {
  isChangingStay: boolean;
  priceDisplayType: PriceDisplayType;
}

/** Tells how the guest has narrowed the rooms. */
export function useReportRefinement({ isChangingStay, priceDisplayType }: Screen) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  // Filters and mode come as arguments, so a caller can pass the values it has just set, which the
  // state of the current render doesn't hold yet.
  return (filters: readonly RoomFilterId[], bookWithPoints: boolean) => {
    // Labels follow the order of the chips, not that of the presses. Two of them are joined with a
    // semicolon and a space; with none the joined string is empty and '**' is sent.
    const labels = findChosen(filters).map(({ label }) => t(`book.roomsAndRates.${label}`));
    const createEvent = isChangingStay ? createRoomRatesRefinementTypeEvent : createRoomsAndRatesRoomRatesEvent;
    dispatchEvent(
      createEvent({
        roomsRatesRefinementType: labels.join('; ') || '**',
        ratesDisplayed: bookWithPoints ? 'Points' : 'Price',
        totalPriceDisplay: toAnalyticsPriceDisplayType(priceDisplayType),
      }),
    );
  };
}
