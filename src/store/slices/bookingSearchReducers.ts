import type { PayloadAction } from '@reduxjs/toolkit';

import { SpecialRateType } from '@/content/constants';

import { SpecialRateNames } from '../types/rates';
import type { ChildAge, Destination, PropertyDates, SearchCriteria, SpecialRateChoice } from '../types/search';
import { toDay } from './bookingDates';
import type { BookingState } from './bookingState';

const MAX_CHILD_AGES = 8;

/** The pricing calendar has a label and a kind of its own, but shares the search's one `coupon`. */
type RateTarget = 'search' | 'pricingCalendar' | 'both';

type GivenCriteria = Omit<SearchCriteria, 'childrenAges'> & { childrenAges?: ChildAge[] | null };

const pickCriteria = (source: GivenCriteria): SearchCriteria => ({
  destination: source.destination,
  startDate: toDay(source.startDate),
  endDate: toDay(source.endDate),
  adults: source.adults,
  children: source.children,
  childrenAges: source.childrenAges ?? [],
  bringingPets: source.bringingPets,
  roomCount: source.roomCount,
  specialRate: source.specialRate,
  specialRateType: source.specialRateType,
  coupon: source.coupon,
  bookWithPoints: source.bookWithPoints,
});

/** What was searched for before the search was edited from a hotel's rooms. */
export const findSearch = (state: BookingState): SearchCriteria => state.roomsSearchEdit?.snapshot ?? state;

function setDate(state: BookingState, field: 'startDate' | 'endDate', date: string | null | undefined) {
  state[field] = toDay(date);
  if (state.propertyDates?.[field] !== state[field]) state.propertyDates = null;
}

function resizeAges(ages: ChildAge[], count: number) {
  while (ages.length < count) ages.push(null);
  ages.length = count;
}

/** What the guest searches for, and the dates and special rate of a hotel's pricing calendar. */
export const searchReducers = {
  setSearchCriteria(state: BookingState, { payload }: PayloadAction<GivenCriteria>) {
    Object.assign(state, pickCriteria(payload));
    state.propertyDates = null;
  },
  setDestination(state: BookingState, { payload }: PayloadAction<Destination>) {
    state.destination = payload;
  },
  /** For a place that is learned late: the search of a hotel's rooms, which names the hotel, may be open by then. */
  fillDestination(state: BookingState, { payload }: PayloadAction<Destination>) {
    findSearch(state).destination = payload;
  },
  setSearchType(state: BookingState, { payload }: PayloadAction<'text' | 'voice'>) {
    state.searchType = payload;
  },
  setUsedCurrentLocationForSearch(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.usedCurrentLocationForSearch = payload;
  },
  setStartDate(state: BookingState, { payload }: PayloadAction<string | null | undefined>) {
    setDate(state, 'startDate', payload);
  },
  setEndDate(state: BookingState, { payload }: PayloadAction<string | null | undefined>) {
    setDate(state, 'endDate', payload);
  },
  setAdults(state: BookingState, { payload }: PayloadAction<number>) {
    state.adults = payload;
  },
  setChildren(state: BookingState, { payload }: PayloadAction<number>) {
    state.children = payload;
    resizeAges(state.childrenAges, Math.min(Math.max(payload, 0), MAX_CHILD_AGES));
  },
  setChildAge(state: BookingState, { payload: { index, age } }: PayloadAction<{ index: number; age: ChildAge }>) {
    if (!Number.isInteger(index) || index < 0 || index >= MAX_CHILD_AGES) return;
    resizeAges(state.childrenAges, Math.max(state.childrenAges.length, index + 1));
    state.childrenAges[index] = age;
  },
  setRoomCount(state: BookingState, { payload }: PayloadAction<number>) {
    state.roomCount = payload;
    state.additionalGuestsCount = Math.min(state.additionalGuestsCount, payload);
    state.additionalGuests = state.additionalGuests.slice(0, Math.max(payload, 0));
  },
  setBringingPets(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.bringingPets = payload;
  },
  /** Label, kind and code come together, so that they never belong to two rates. */
  chooseSpecialRate(
    state: BookingState,
    { payload: { target, ...rate } }: PayloadAction<SpecialRateChoice & { target: RateTarget }>,
  ) {
    if (target !== 'pricingCalendar') {
      state.specialRate = rate.specialRate;
      state.specialRateType = rate.specialRateType;
    }
    if (target !== 'search') {
      state.pricingCalendarSpecialRate = rate.specialRate;
      state.pricingCalendarSpecialRateType = rate.specialRateType;
    }
    state.coupon = rate.coupon;
  },
  setSpecialRate(state: BookingState, { payload }: PayloadAction<string>) {
    state.specialRate = payload;
  },
  setSpecialRateType(state: BookingState, { payload }: PayloadAction<SpecialRateType>) {
    state.specialRateType = payload;
  },
  setCoupon(state: BookingState, { payload }: PayloadAction<string | null>) {
    state.coupon = payload;
  },
  applyProfileSpecialRate(state: BookingState, { payload: code }: PayloadAction<string>) {
    state.specialRateType = SpecialRateType.CORPORATE_CODE;
    state.specialRate = SpecialRateNames[SpecialRateType.CORPORATE_CODE];
    state.coupon = code;
    state.autoAppliedCorpCode = code;
  },
  /** The guest had chosen a rate before this code was known. It isn't applied afterwards, whatever is chosen next. */
  declineProfileSpecialRate(state: BookingState, { payload: code }: PayloadAction<string>) {
    state.autoAppliedCorpCode = code;
  },
  resetSpecialRate(state: BookingState) {
    state.specialRateType = SpecialRateType.STANDARD;
    state.specialRate = SpecialRateNames[SpecialRateType.STANDARD];
    state.coupon = null;
    state.autoAppliedCorpCode = null;
  },
  setBookWithPoints(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.bookWithPoints = payload;
  },
  setPricingCalendarSpecialRate(state: BookingState, { payload }: PayloadAction<string>) {
    state.pricingCalendarSpecialRate = payload;
  },
  setPricingCalendarSpecialRateType(state: BookingState, { payload }: PayloadAction<SpecialRateType>) {
    state.pricingCalendarSpecialRateType = payload;
  },
  setPricingCalendarRatePlanCode(state: BookingState, { payload }: PayloadAction<string | null>) {
    state.pricingCalendarRatePlanCode = payload;
  },
  applyProfilePricingCalendarSpecialRate(state: BookingState, { payload: code }: PayloadAction<string>) {
    state.pricingCalendarSpecialRateType = SpecialRateType.CORPORATE_CODE;
    state.pricingCalendarSpecialRate = SpecialRateNames[SpecialRateType.CORPORATE_CODE];
    state.coupon = code;
    state.autoAppliedPricingCalendarCorpCode = code;
  },
  declineProfilePricingCalendarSpecialRate(state: BookingState, { payload: code }: PayloadAction<string>) {
    state.autoAppliedPricingCalendarCorpCode = code;
  },
  resetPricingCalendarSpecialRate(state: BookingState) {
    state.pricingCalendarSpecialRateType = SpecialRateType.STANDARD;
    state.pricingCalendarSpecialRate = SpecialRateNames[SpecialRateType.STANDARD];
    state.coupon = null;
    state.autoAppliedPricingCalendarCorpCode = null;
  },
  setHotelCode(state: BookingState, { payload }: PayloadAction<string>) {
    state.hotelCode = payload;
  },
  setPropertyDates(state: BookingState, { payload }: PayloadAction<PropertyDates>) {
    state.propertyDates = payload;
  },
  clearPropertyDates(state: BookingState) {
    state.propertyDates = null;
  },
  beginRoomsSearchEdit(
    state: BookingState,
    { payload: { propertyDestinationDescription: name } }: PayloadAction<{ propertyDestinationDescription: string }>,
  ) {
    const { propertyDates } = state;
    state.roomsSearchEdit = {
      propertyDestinationDescription: name,
      snapshot: { ...pickCriteria(state), propertyDates },
    };
    state.destination = { description: name, mainText: name, secondaryText: '' };
    // The form shows, and keeps, the rate at which the guest sees the rooms.
    state.specialRate = propertyDates?.specialRate ?? state.specialRate;
    state.specialRateType = propertyDates?.specialRateType ?? state.specialRateType;
    state.coupon = propertyDates?.coupon ?? state.coupon;
  },
  cancelRoomsSearchEdit(state: BookingState) {
    if (!state.roomsSearchEdit) return;
    Object.assign(state, state.roomsSearchEdit.snapshot);
    state.roomsSearchEdit = null;
  },
  endRoomsSearchEdit(state: BookingState) {
    state.roomsSearchEdit = null;
  },
};
