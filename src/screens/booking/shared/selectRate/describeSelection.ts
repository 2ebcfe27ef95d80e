/*
 * Turns a chosen rate into the analytics event for a selection. Identity, name and brand come from
 * the hotel of the stay, and the address from a cached property search that knows the hotel, or
 * else from the hotel itself. Missing hotel, room and rate details are replaced by a shared
 * fallback.
 */
import {
  createRoomsAndRatesRoomRatesSelectionEvent,
  ROOM_RATES_SELECTION_FALLBACK as NONE,
} from '@/analytics/events/roomsEvents';
import { isPaidInPoints } from '@/booking/rates/rateCost';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import type { PropertySearchResponse } from '@/services/search/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import type { OfferedStay, RateWithPlan, SelectedProperty, SelectedRoom } from '@/store/types/selection';

/**
 * The hotel is read from the stay given here, not from the store, so the three parts must belong
 * to the same offer.
 */
export interface RateChoice {
  rate: RateWithPlan;
  room: SelectedRoom;
  /** What the rate was asked for. */
  stay: OfferedStay;
}

/**
 * Price and points exclude each other: the one that doesn't apply is null. A points rate without a
 * quantity is reported as 0 points, and a money rate without a currency code as USD.
 */
const describePrice = (rate: RateWithPlan, language: string) =>
  isPaidInPoints(rate)
    ? { price: null, points: formatPointsString(language, rate.redemptionQuantity ?? 0) }
    : { price: formatBookingCurrency(rate.averageAmountToDisplay, rate.currencyCode || 'USD'), points: null };

/** A hotel that was taken from a reservation doesn't tell where it is; its page has usually asked. */
const findPlace = (hotel: SelectedProperty | null) =>
  queryClient
    .getQueriesData<PropertySearchResponse>({ queryKey: [QueryKeys.GET_PROPERTY_SEARCH] })
    .flatMap(([, answer]) => answer?.properties ?? [])
    .find(({ propertyId }) => propertyId === hotel?.hotelCode) ?? hotel;

/** Tells which rate of which room was chosen, and where. */
export function createSelectionEvent({ rate, room, stay: { selectedProperty: hotel } }: RateChoice, language: string) {
  // This reads the query cache only and sends no request; searches still without an answer add
  // nothing. Once a cached property matches, its address alone counts, even where a field is
  // missing. Below, || replaces empty strings too, while ?? lets them through.
  const place = findPlace(hotel);
  return createRoomsAndRatesRoomRatesSelectionEvent({
    propertyId: hotel?.hotelCode || NONE,
    siteId: hotel?.hotelCode || NONE,
    tierBrandId: hotel?.brand || NONE,
    propertyName: hotel?.hotelName ?? NONE,
    propertyCity: place?.city ?? NONE,
    propertyState: place?.state ?? place?.stateCode ?? NONE,
    propertyCountry: place?.country ?? place?.countryCode ?? NONE,
    propertyPostal: place?.postalCode ?? NONE,
    propertyTierNumber: hotel?.tierNum ?? NONE,
    ...describePrice(rate, language),
    roomName: room.roomName || NONE,
    rateName: rate.ratePlan?.ratePlanName ?? NONE,
    ratePlan: rate.ratePlanCode || NONE,
  });
}
