import type { PayloadAction } from '@reduxjs/toolkit';

import type { CurrentStay } from '../types/currentStay';
import type { AdditionalGuest, GuestInformation, PaymentMethodDisplay } from '../types/guest';
import type {
  AccessibleAmenity,
  HotelAmenity,
  OfferedStay,
  SelectedProperty,
  SelectedRate,
  SelectedRoom,
} from '../types/selection';
import { initialBookingState, type BookingState } from './bookingState';

/** A new room means a new booking: what the guest entered, chose and agreed to for the last one no longer counts. */
function selectRoom(state: BookingState, room: SelectedRoom) {
  state.selectedRoom = room;
  state.guestInformation = null;
  state.paymentMethodDisplay = null;
  state.corviaTermsAccepted = false;
  delete state.enrollInZandoroRewards;
}

/** The consent to a subscription's renewal holds for its own rate plan only. */
function selectRate(state: BookingState, rate: SelectedRate | null) {
  const isSamePlan = state.selectedRate?.ratePlanCode === rate?.ratePlanCode;
  state.selectedRate = rate;
  if (state.guestInformation && !isSamePlan) state.guestInformation.corviaAutoRenewalConsent = false;
}

function dropChoice(state: BookingState) {
  state.selectedRoom = null;
  state.selectedRate = null;
  state.choice = null;
}

/** The hotel, room and rate that were chosen, the guest, the payment shown, and the stay that is being changed. */
export const selectionReducers = {
  setSelectedProperty(state: BookingState, { payload }: PayloadAction<SelectedProperty | null>) {
    // What was applied on a hotel's calendar is no offer of another one.
    if (payload?.hotelCode !== state.selectedProperty?.hotelCode) state.propertyDates = null;
    state.selectedProperty = payload;
    state.hotelAmenities = [];
    state.accessibleAmenities = [];
  },
  setHotelAmenities(state: BookingState, { payload }: PayloadAction<HotelAmenity[]>) {
    state.hotelAmenities = payload;
  },
  setAccessibleAmenities(state: BookingState, { payload }: PayloadAction<AccessibleAmenity[]>) {
    state.accessibleAmenities = payload;
  },
  setSelectedRoom(state: BookingState, { payload }: PayloadAction<SelectedRoom>) {
    selectRoom(state, payload);
  },
  setSelectedRate(state: BookingState, { payload }: PayloadAction<SelectedRate | null>) {
    selectRate(state, payload);
  },
  /** The only way to a choice that can be ordered. Nothing later writes into it. */
  setSelectedRoomAndRate(
    state: BookingState,
    {
      payload: { room, rate, stay, currentStay = null },
    }: PayloadAction<{ room: SelectedRoom; rate: SelectedRate; stay: OfferedStay; currentStay?: CurrentStay | null }>,
  ) {
    selectRoom(state, room);
    selectRate(state, rate);
    const { hotelAmenities, accessibleAmenities } = state;
    state.choice = {
      ...stay,
      selectedRoom: room,
      selectedRate: rate,
      currentStay,
      hotelAmenities,
      accessibleAmenities,
    };
  },
  /** What is booked is chosen no longer. */
  endChoice: dropChoice,
  setAdditionalGuestsCount(state: BookingState, { payload }: PayloadAction<number>) {
    state.additionalGuestsCount = Math.min(Math.max(payload, 0), state.roomCount);
    while (state.additionalGuests.length < state.additionalGuestsCount) {
      state.additionalGuests.push({ firstName: '', lastName: '' });
    }
  },
  updateAdditionalGuest(
    state: BookingState,
    { payload: { index, firstName, lastName } }: PayloadAction<{ index: number } & Partial<AdditionalGuest>>,
  ) {
    const guest = state.additionalGuests[index];
    if (!guest) return;
    guest.firstName = firstName ?? guest.firstName;
    guest.lastName = lastName ?? guest.lastName;
  },
  updateGuestInformation(state: BookingState, { payload }: PayloadAction<GuestInformation>) {
    state.guestInformation = { ...state.guestInformation, ...payload };
  },
  updateGuestInformationField(
    state: BookingState,
    { payload: { field, value } }: PayloadAction<{ field: keyof GuestInformation; value: string | boolean }>,
  ) {
    state.guestInformation = { ...state.guestInformation, [field]: value };
  },
  clearGuestInformation(state: BookingState) {
    state.guestInformation = null;
  },
  setEnrollInZandoroRewards(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.enrollInZandoroRewards = payload;
  },
  setCorviaTermsAccepted(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.corviaTermsAccepted = payload;
  },
  setPaymentMethodDisplay(state: BookingState, { payload }: PayloadAction<PaymentMethodDisplay | null>) {
    state.paymentMethodDisplay = payload;
  },
  clearPaymentMethodDisplay(state: BookingState) {
    state.paymentMethodDisplay = null;
  },
  setCurrentStay(state: BookingState, { payload }: PayloadAction<CurrentStay>) {
    state.currentStay = payload;
  },
  clearCurrentStay(state: BookingState) {
    state.currentStay = null;
    if (state.choice?.currentStay) dropChoice(state);
  },
  setRetrievedRoomName(state: BookingState, { payload }: PayloadAction<string>) {
    state.retrievedRoomName = payload;
  },
  /**
   * Ends the change of a stay or an abandoned booking: only what is named here outlives it. The rest begins anew, or is
   * again what it was earlier.
   */
  discardBookingModificationState: (
    state: BookingState,
    { payload: earlier = initialBookingState }: PayloadAction<BookingState | undefined>,
  ): BookingState => ({
    ...earlier,
    searchType: state.searchType,
    usedCurrentLocationForSearch: state.usedCurrentLocationForSearch,
    pricingCalendarRatePlanCode: state.pricingCalendarRatePlanCode,
    enrollInZandoroRewards: state.enrollInZandoroRewards,
    corviaTermsAccepted: state.corviaTermsAccepted,
    currentStay: state.currentStay,
    retrievedRoomName: state.retrievedRoomName,
    fluentDismissedConfirmations: state.fluentDismissedConfirmations,
    fluentAdSuppressedByRoute: state.fluentAdSuppressedByRoute,
  }),
  markFluentAdDismissed(state: BookingState, { payload: confirmationNumber }: PayloadAction<string>) {
    if (!confirmationNumber || state.fluentDismissedConfirmations.includes(confirmationNumber)) return;
    state.fluentDismissedConfirmations.push(confirmationNumber);
  },
  setFluentAdSuppressedByRoute(state: BookingState, { payload }: PayloadAction<boolean>) {
    state.fluentAdSuppressedByRoute = payload;
  },
};
