import { CanadaCCOffer, createCanadaCCOfferImpressionDataEvent } from '@/analytics/events/cardOfferEvents';
import { createRoomsAndRatesAlertEvent } from '@/analytics/events/roomsEvents';
import { createNoResultsEvent } from '@/analytics/events/searchResultsEvents';
import { useReportOnce } from '@/analytics/useReportOnce';
import type { PriceDisplayType } from '@/booking/rates/priceDisplay';

import { useRoomsPageViewEvent, useRoomsPropertyInfoEvent } from './useRoomsPageEvents';

interface Rooms {
  /** The rooms have come, or it is known that there are none. */
  isReady: boolean;
  isChangingStay: boolean;
  noRoomsAvailable: boolean;
  priceDisplayType: PriceDisplayType;
  resortFee?: string;
  /** One of the rates is for the guest's Canadian credit card. */
  hasCanadaCCRate: boolean;
}

/** Tells once what the guest has been shown. */
export function useReportRooms({ resortFee, hasCanadaCCRate, isChangingStay, ...found }: Rooms) {
  const { isReady, noRoomsAvailable } = found;
  useRoomsPageViewEvent(found);
  useRoomsPropertyInfoEvent(found);
  useReportOnce(hasCanadaCCRate, () =>
    createCanadaCCOfferImpressionDataEvent(CanadaCCOffer.offerId, CanadaCCOffer.offerType),
  );
  useReportOnce(!noRoomsAvailable && Boolean(resortFee), () => createRoomsAndRatesAlertEvent(resortFee ?? ''));
  useReportOnce(isReady && noRoomsAvailable && !isChangingStay, createNoResultsEvent);
}
